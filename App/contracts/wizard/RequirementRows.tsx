/*
 * Draws the requirement rows of a contract for the current kind, with the fields that `FIELDS`
 * gives it. `LISTS` tells how the choices of a kind are fetched and whether the store holds them;
 * until it does, a spinner or a failure line with a retry stands in for the rows. The values
 * belong to the form state: a change goes out with the row's place and the field, and comes back
 * through `state`. Adding and removing go through `useRowChange`, which moves the focus after the
 * new number of rows is drawn.
 */
import { type Ref, useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { getIsLoggedIn } from '../../accounts/session/sessionSelectors';
import { decoded } from '../../core/decoded';
import type { AppState } from '../../core/store/AppState';
import type { Focusable } from '../../platform/input/takeFocus';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import type { ContractRequirement } from '../../tenders/records/recordParts';
import { TextLink } from '../../ui/buttons/TextLink';
import { CustomSelect } from '../../ui/form/CustomSelect';
import { CustomTextBox } from '../../ui/form/CustomTextBox';
import { FailureLine } from '../../ui/states/FailureLine';
import { Spinner } from '../../ui/states/Spinner';
import { Text } from '../../ui/text/Text';
import type { RequirementField, RequirementKey } from '../contractRequirements';
import ContractActions, { type ContractState } from '../contractSlice';
import { kindOf } from './detailForm';
import { RupeeBox } from './RupeeBox';
import type { DetailFormState } from './useDetailForm';

/** How the lists of each kind are fetched, and how far that is. */
const LISTS = {
  labour: {
    fetch: ContractActions.fetchLabourSkills,
    // Any defined `skills` counts as there, even with empty lists inside. The other two kinds go
    // by length instead.
    isThere: ({ labourSkills }: ContractState) => labourSkills.skills !== undefined,
    isLoading: ({ fetchingLabourSkills }: ContractState) => fetchingLabourSkills,
  },
  material: {
    fetch: ContractActions.fetchMaterialInfo,
    // An empty array looks the same as one never fetched, so a fetch that brings no materials ends
    // at the failure line.
    isThere: ({ materialInfo }: ContractState) => materialInfo.length > 0,
    isLoading: ({ fetchingMaterialInfo }: ContractState) => fetchingMaterialInfo,
  },
  services: {
    fetch: ContractActions.fetchServiceCategories,
    isThere: ({ serviceCategories }: ContractState) => serviceCategories.length > 0,
    isLoading: ({ fetchingServiceCategories }: ContractState) => fetchingServiceCategories,
  },
};

/**
 * Drops the gaps, so a name followed by undefined gives a list of one. The default covers skills
 * that aren't loaded, where the optional chain yields undefined.
 */
const names = (texts: readonly (string | undefined)[] = []): readonly string[] =>
  texts.filter((text) => text !== undefined);

type Options = (state: ContractState, row: ContractRequirement) => readonly string[];

/** What a row chooses from; some choices depend on another one. */
const OPTIONS: { readonly [Field in RequirementField]?: Options } = {
  labourSkill: ({ labourSkills }) => names(labourSkills.skills?.first.map(({ value }) => value)),
  expectedLabour: ({ labourSkills }) =>
    names(labourSkills.skills?.second.map(({ value }) => value)),
  serviceCategory: ({ serviceCategories }) => names(serviceCategories.map((one) => one.category)),
  // Offers the subcategories of the category in the same row; when no entry matches, there is
  // nothing to choose from.
  serviceNeeded: ({ serviceCategories }, { serviceCategory }) =>
    serviceCategories.find(({ category }) => category === serviceCategory)?.subcategories ?? [],
  name: ({ materialInfo }) => names(materialInfo.map((one) => one.name)),
  // Units belong to a material, found by the name in the same row, so another material brings
  // other units.
  unit: ({ materialInfo }, row) => materialInfo.find(({ name }) => name === row.name)?.units ?? [],
};

interface Field {
  /**
   * Serves as the key into the row, into its errors and into `OPTIONS`.
   */
  readonly field: RequirementField;
  readonly label: string;
  readonly placeholder: string;
}

/**
 * Fields are drawn in this order. The first of each kind needs an entry in `OPTIONS`, because only
 * a select is given the row's ref; with a text box in front, a new row would get no focus.
 */
const FIELDS: { readonly [Key in RequirementKey]: readonly Field[] } = {
  labour: [
    {
      field: 'labourSkill',
      label: 'Skill needed',
      placeholder: 'Select skill needed',
    },
    {
      field: 'expectedLabour',
      label: 'No. of labourers needed',
      placeholder: 'Select no. of workers',
    },
  ],
  material: [
    { field: 'name', label: 'Material needed', placeholder: 'Select Material' },
    { field: 'brand', label: 'Brand', placeholder: 'Enter Brand' },
    { field: 'quantity', label: 'Quantity', placeholder: 'Enter Quantity' },
    { field: 'unit', label: 'Unit', placeholder: 'Select Unit' },
    { field: 'rate', label: 'Rate (per unit)', placeholder: 'Enter Rate' },
  ],
  services: [
    {
      field: 'serviceCategory',
      label: 'Service Category',
      placeholder: 'Select Category',
    },
    {
      field: 'serviceNeeded',
      label: 'Service Needed',
      placeholder: 'Select Service',
    },
  ],
};

interface RowProps {
  readonly state: DetailFormState;
  readonly row: ContractRequirement;
  /**
   * Counted from zero; `errors.rows` and `changeRow` use the same index.
   */
  readonly place: number;
  /** Leads to its first field, a choice in each kind. */
  readonly ref: Ref<Focusable>;
}

const Row = ({ state, row, place, ref }: RowProps) => {
  const lists = useSelector(({ contract }: AppState) => contract);
  const { form, errors } = state;
  return FIELDS[form.kind].map(({ field, ...texts }, index) => {
    // Boxes work with text, so numbers are converted. Only null and undefined turn into an empty
    // box: a quantity of 0 is shown as "0".
    const value = String(row[field] ?? '');
    const error = errors.rows[place]?.[field];
    const props = {
      value,
      ...texts,
      mandatory: field !== 'brand',
      error,
      hasError: error !== undefined,
      editable: !state.isBusy,
      onChange: (changed: string) => state.changeRow(place, field, changed),
    };
    // `brand`, `quantity` and `rate` have no entry here and fall through to the text boxes below.
    // An empty array still counts as options, so a select without choices stays a select.
    const options = OPTIONS[field]?.(lists, row);
    if (options) {
      // The contract may hold a choice that its list has lost.
      const all = value && !options.includes(value) ? [...options, value] : options;
      // The label is decoded for reading, but the value stays the raw name, since that is what the
      // row holds and what `OPTIONS` compares.
      const choices = all.map((name) => ({ value: name, label: decoded(name) }));
      return (
        <CustomSelect
          {...props}
          choices={choices}
          key={field}
          ref={index === 0 ? ref : undefined}
        />
      );
    }
    if (field === 'rate') return <RupeeBox {...props} key={field} />;
    return (
      <CustomTextBox
        {...props}
        inputMode={field === 'quantity' ? 'numeric' : undefined}
        key={field}
      />
    );
  });
};

/** The focus goes to a row that is added, or to the one that takes the place of a removed row. */
const useRowChange = ({ form, addRow, removeRow }: DetailFormState) => {
  // Holds the first field of each row by its place. A removed row leaves null behind, as React
  // calls its ref with null.
  const rows = useRef(new Map<number, Focusable | null>());
  // The place that should get the focus after the next change of length; undefined when no move is
  // due, as on the first draw.
  const next = useRef<number>(undefined);
  const { length } = form.contractRequirements;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the row has been drawn by then
  useEffect(() => {
    // Refs are attached before effects run, so a row that was just added is already in the map.
    if (next.current !== undefined) rows.current.get(next.current)?.focus();
    next.current = undefined;
  }, [length]);
  return {
    // Gives a new function on each call, so React may clear and set the same place again on a
    // redraw; the entry is settled before the effect reads it.
    keep: (place: number) => (row: Focusable | null) => void rows.current.set(place, row),
    add: () => {
      // The length before adding is the index of the new row: with two rows, the third stands at
      // place 2.
      next.current = length;
      addRow();
    },
    remove: (place: number) => {
      // The last place after a removal is `length - 2`. Of three rows, removing place 2 leads to
      // place 1, and removing place 0 leads to the row that moves up to 0. It can't fall below
      // zero, because "Remove" is shown only with more than one row.
      next.current = Math.min(place, length - 2);
      removeRow(place);
    },
  };
};

const Rows = ({ state }: { readonly state: DetailFormState }) => {
  const { kind, contractRequirements: rows } = state.form;
  const { keep, add, remove } = useRowChange(state);
  const { displayName } = kindOf(kind);
  // The kind is part of the key, so switching kinds mounts new rows instead of reusing boxes that
  // belong to other fields.
  return rows.map((row, place) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: rows have nothing else, and keep no state
    <View key={`${kind} ${place}`}>
      {place > 0 && (
        <Text role="heading" style={styles.heading}>
          {displayName} Requirement ({place + 1})
        </Text>
      )}
      <Row place={place} ref={keep(place)} row={row} state={state} />
      <View style={styles.actions}>
        {rows.length > 1 && <TextLink onPress={() => remove(place)} text="Remove" />}
        {place === rows.length - 1 && <TextLink onPress={add} text={`Add More ${displayName}`} />}
      </View>
    </View>
  ));
};

/** What the contract needs, row by row, once there is something to choose from. */
export const RequirementRows = ({ state }: { readonly state: DetailFormState }) => {
  const dispatch = useDispatch();
  const { kind } = state.form;
  const { fetch, isThere, isLoading } = LISTS[kind];
  const isReady = useSelector(({ contract }: AppState) => isThere(contract));
  const isWaiting = useSelector(({ contract }: AppState) => isLoading(contract));
  // The step asks for new lists when it opens, and after that for those that it lacks.
  const isOpened = useRef(false);
  // An effect event sees the latest `isReady` and `fetch` without making the effect depend on
  // them. The first call fetches even if the lists are there; later, a switch to a kind whose
  // lists are in the store fetches nothing.
  const ask = useEffectEvent(() => {
    if (!isOpened.current || !isReady) dispatch(fetch());
    isOpened.current = true;
  });
  // The request goes out in a layout effect, before the screen is painted. With neither lists nor
  // a running request, a later one could let the failure line flash first.
  const isSignedIn = useSelector(getIsLoggedIn);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another kind has others, and they go with a session
  useLayoutEffect(() => ask(), [kind, isSignedIn]);
  // Checked before `isWaiting`, so rows whose lists are already there stay on screen while these
  // are fetched anew.
  if (!isReady) {
    return isWaiting ? (
      <Spinner />
    ) : (
      <FailureLine message="The choices could not be loaded." onRetry={() => dispatch(fetch())} />
    );
  }
  return <Rows state={state} />;
};

const styles = StyleSheet.create({
  heading: {
    ...Fonts.make({ weight: 'SemiBold', size: 14 }),
    marginBottom: Metrics.baseMargin,
    color: Colors.darkSlateBlue,
  },
  actions: { flexDirection: 'row', justifyContent: 'flex-end', gap: Metrics.doubleBaseMargin },
});
