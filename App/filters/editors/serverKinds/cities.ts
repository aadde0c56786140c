import { listOf, mapTo, text } from '../../../core/shapes';
import { isRecord, ownValue, type TextMap } from '../../../core/textMap';
import type { FilterEntry } from '../../../tenders/filters/filterTypes';
import type { Choice } from '../../../ui/choices/ChoiceRow';
import { type Chosen, isChosen } from '../../../ui/choices/tickRules';
import { chosenOf } from '../changeValues';

const citiesByState = mapTo(listOf(text));

/** The cities of the states that are chosen in the filter of zones; of all states where none is. */
export const getCities = (filters: TextMap<FilterEntry | undefined>): readonly string[] => {
  const zones = ownValue(filters, 'ZONE_LOCATION');
  const table = citiesByState(zones?.data?.stateCitiesMap) ?? {};
  const parents = isRecord(zones?.unProcessedValue) ? zones.unProcessedValue : {};
  const states = [...chosenOf(zones)].filter((name) => !Object.hasOwn(parents, name));
  const lists = states.length
    ? states.map((state) => ownValue(table, state) ?? [])
    : Object.values(table);
  return [...new Set(lists.flat())];
};

/** What is chosen stands first and always; the others as far as they hold the text. */
export const cityChoices = (
  chosen: Chosen,
  cities: readonly string[],
  query: string,
): readonly Choice[] => {
  const wanted = query.trim().toLowerCase();
  const others = cities.filter(
    (city) => !isChosen(chosen, city) && city.toLowerCase().includes(wanted),
  );
  return [...chosen, ...others].map((name) => ({ name }));
};
