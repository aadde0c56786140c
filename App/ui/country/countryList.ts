import { type Country, diallingCode } from '../../core/contact/country';

export type CountryEntry =
  | { readonly header: string; readonly country?: undefined }
  | { readonly header?: undefined; readonly country: Country };

/** The list lacks countries from which nobody can sign in with a number; who is in one finds it first. */
export const withOwn = (countries: readonly Country[], own: Country): readonly Country[] =>
  !own.name || countries.some(({ name }) => name?.toUpperCase() === own.name?.toUpperCase())
    ? countries
    : [{ tag: 'OTHER', ...own }, ...countries];

const SECTIONS = [
  { tag: 'POPULAR', header: 'Popular Countries' },
  { tag: 'OTHER', header: 'Other Countries' },
] as const;

const matches = ({ displayName = '', countryCode }: Country, text: string): boolean =>
  displayName.toLowerCase().includes(text.toLowerCase()) ||
  diallingCode(countryCode).includes(text);

/** The countries whose name or dialling code holds the text, each section under its header. */
export const countryList = (countries: readonly Country[], text: string): readonly CountryEntry[] =>
  SECTIONS.flatMap(({ tag, header }) => {
    const found = countries.filter((country) => country.tag === tag && matches(country, text));
    return found.length ? [{ header }, ...found.map((country) => ({ country }))] : [];
  });
