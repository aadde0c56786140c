/*
 * Draws one field of the company form, choosing the kind of box by the field's name. The form's
 * state gives each box its value, error and change handler, and the name tables give the choices
 * of most lists. Values are plain texts throughout, so a box for several choices splits the text
 * on the way in and joins it on the way out.
 */
import { TURNOVER_VALUES } from '../../core/Constants';
import { CustomSelect } from '../../ui/form/CustomSelect';
import { CustomTextBox } from '../../ui/form/CustomTextBox';
import { joinChoices, splitChoices } from '../../ui/form/choiceTexts';
import { GstTextBox } from '../../ui/form/GstTextBox';
import { MultiSelectBox } from '../../ui/form/MultiSelectBox';
import type { NamedChoice } from '../profileTypes';
import type { useNameTables } from '../useNameTables';
import { type CompanyField, isNeeded } from './companyFields';
import type { CompanyFormState } from './useCompanyForm';

/**
 * The mapped type demands an entry for each company field, so a new field won't compile until it
 * has its texts here.
 */
const TEXTS: { readonly [Name in CompanyField]: readonly [label: string, placeholder: string] } = {
  gstNumber: ['Company GST', 'Enter GST Number'],
  companyType: ['Company Type', 'Select Company type'],
  companyName: ['Company Name', 'Enter company name'],
  yearOfEstablishment: ['Year of Establishment', 'Enter year of establishment'],
  turnover: ['Turnover', 'Enter Turnover'],
  businessTypes: ['Business Types', 'Select Business Types'],
  operatingLocations: ['Operating Locations', 'Select Operating Locations'],
  operatingCountries: ['Operating Countries', 'Enter Operating Countries'],
  website: ['Website Link (eg: www.example.com)', 'Enter website'],
};

const FIRST_YEAR = 1900;
/**
 * Both ends are included, hence the + 1: in 2024 the length is 125, from '1900' to '2024'. The
 * current year is read at each call, so the list grows without a restart.
 */
const years = (): readonly string[] =>
  Array.from({ length: new Date().getFullYear() - FIRST_YEAR + 1 }, (_, index) =>
    String(FIRST_YEAR + index),
  );

/** The profile may hold a choice that its list has lost. */
const choicesOf = (names: readonly string[], chosen: string) =>
  (!chosen || names.includes(chosen) ? names : [...names, chosen]).map((name) => ({
    value: name,
    label: name,
  }));

interface Props {
  readonly name: CompanyField;
  readonly form: CompanyFormState;
  readonly tables: ReturnType<typeof useNameTables>;
}

/** One field of the company's details. */
export const CompanyBox = ({ name, form, tables }: Props) => {
  const { info, isIndianUser, fields, registry } = form;
  const [label, placeholder] = TEXTS[name];
  // This depends on the profile's info, not on the text in the box, so clearing a box doesn't make
  // its field optional.
  const mandatory = isNeeded(info, name);
  const field = { ...fields.field(name), label, placeholder, mandatory };
  const { value } = field;
  // A single choice can be cleared only where the profile doesn't demand a value.
  const choice = { ...field, canBeEmpty: !mandatory };

  // The user sees the display name, but the name is what goes into the value. An entry without a
  // name gives an empty array, which flatMap drops.
  const several = (table: readonly NamedChoice[]) => (
    <MultiSelectBox
      {...field}
      choices={table.flatMap((entry) =>
        entry.name ? { name: entry.name, label: entry.displayName } : [],
      )}
      isLoading={tables.isLoading}
      onRetry={tables.ask}
      onChange={(chosen) => field.onChange(joinChoices(chosen))}
      value={splitChoices(value)}
    />
  );
  switch (name) {
    case 'gstNumber': {
      const { state, error: unfound } = registry.outcomeOf(value);
      // The form's own error comes first; what the registry says about the number shows only when
      // there is none.
      const error = field.error ?? unfound;
      return (
        <GstTextBox
          {...field}
          error={error}
          gstState={state}
          hasError={error !== undefined}
          onChange={form.typeGst}
        />
      );
    }
    case 'companyType':
      return <CustomSelect {...choice} choices={choicesOf(tables.companyTypes, value)} />;
    case 'yearOfEstablishment':
      return <CustomSelect {...choice} choices={choicesOf(years(), value)} icon="CalendarIcon" />;
    // The bands at home and abroad are separate sets, and the icon follows the same flag so that
    // the currency fits the bands.
    case 'turnover':
      return (
        <CustomSelect
          {...choice}
          choices={Object.values(TURNOVER_VALUES)
            .filter((band) => band.indianUser === isIndianUser)
            .map((band) => ({ value: band.name, label: band.displayName }))}
          icon={isIndianUser ? 'Rupee' : 'Dollar'}
        />
      );
    case 'businessTypes':
      return several(tables.businessTypes);
    case 'operatingLocations':
      return several(tables.states);
    case 'operatingCountries':
      return several(tables.countries);
    case 'website':
      return <CustomTextBox {...field} autoCapitalize="none" inputMode="url" />;
    case 'companyName':
      return <CustomTextBox {...field} />;
  }
};
