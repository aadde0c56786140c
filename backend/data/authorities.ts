/*
 * Picks a plausible public or private buyer for a made-up notice, given the field of work and the
 * place. Two tables, one for India and one for other countries, list the candidates by field; a
 * random pick takes one and the place completes its name. Indian entries are functions that build
 * the whole authority, with ownership and group, while foreign ones are plain names that
 * foreignAuthority extends. Both tables must cover the same fields, which the compiler checks.
 */
import type { ForeignCountry, IndianState } from './places';
import type { Random } from './random';

/** What an authority looks after; a notice names the fields that would publish it. */
export type Field =
  | 'roads'
  | 'buildings'
  | 'city'
  | 'water'
  | 'power'
  | 'rail'
  | 'defence'
  | 'health'
  | 'education'
  | 'energy'
  | 'forest'
  | 'police'
  | 'industry';

/**
 * Who publishes a notice. Ownership and group are set for Indian authorities only, so code that
 * reads them must cope with their absence.
 */
export interface Authority {
  readonly name: string;
  readonly ownership?: string;
  readonly group?: string;
}

/**
 * An authority that is still waiting for its place.
 */
type Indian = (place: { city: string; state: IndianState }) => Authority;

/**
 * Fixes the ownership and group first and takes the place later, so a table entry can be written
 * once and used for any city. The name callback receives plain strings: the state is reduced to
 * its name, and the railway comes from the state as well. An entry may use one of them or none, as
 * national bodies do.
 */
const indian =
  (
    ownership: string,
    group: string,
    name: (place: { city: string; state: string; railway: string }) => string,
  ): Indian =>
  ({ city, state }) => ({
    name: name({ city, state: state.name, railway: state.railway }),
    ownership,
    group,
  });

const STATE = 'STATE_GOVERNMENT';
const CENTRE = 'CENTRAL_GOVERNMENT';
const PUBLIC_SECTOR = 'PUBLIC_SECTOR_UNDERTAKINGS';
const PRIVATE = 'PRIVATE_SECTOR';

/**
 * Shared by roads, city and water, so a city's corporation has the same name and group in
 * whichever field it turns up.
 */
const MUNICIPAL = indian(
  STATE,
  'Urban Local Bodies',
  ({ city }) => `${city} Municipal Corporation`,
);

/**
 * The type asks for a list under every field and at least one entry in it, so a pick can't come up
 * empty. Adding a field without candidates fails to compile, here and in FOREIGN. Where there is a
 * single entry, as for rail, the place alone decides the name.
 */
const INDIAN: { readonly [F in Field]: readonly [Indian, ...Indian[]] } = {
  roads: [
    indian(STATE, 'Roads and Buildings', ({ state }) => `Public Works Department, ${state}`),
    indian(CENTRE, 'National Highways', () => 'National Highways Authority of India'),
    MUNICIPAL,
  ],
  buildings: [
    indian(CENTRE, 'Roads and Buildings', () => 'Central Public Works Department'),
    indian(STATE, 'Roads and Buildings', ({ state }) => `Public Works Department, ${state}`),
    indian(STATE, 'Housing', ({ state }) => `${state} Housing Board`),
  ],
  city: [
    MUNICIPAL,
    indian(STATE, 'Urban Local Bodies', ({ city }) => `${city} Smart City Limited`),
    indian(STATE, 'Urban Local Bodies', ({ city }) => `${city} Development Authority`),
  ],
  water: [
    indian(STATE, 'Water Supply', ({ state }) => `Public Health Engineering Department ${state}`),
    indian(STATE, 'Irrigation', ({ state }) => `Water Resources Department ${state}`),
    MUNICIPAL,
  ],
  power: [
    indian(STATE, 'Power Utilities', ({ state }) => `${state} State Electricity Board`),
    indian(PUBLIC_SECTOR, 'Power Utilities', () => 'Power Grid Corporation of India Limited'),
    indian(PUBLIC_SECTOR, 'Power Utilities', () => 'NTPC Limited'),
  ],
  rail: [indian(CENTRE, 'Railways', ({ railway }) => railway)],
  defence: [
    indian(CENTRE, 'Defence', () => 'Military Engineer Services'),
    indian(CENTRE, 'Defence', () => 'Border Roads Organisation'),
  ],
  health: [
    indian(STATE, 'Health', ({ state }) => `Directorate of Health Services ${state}`),
    indian(STATE, 'Health', ({ city }) => `Government Medical College ${city}`),
  ],
  education: [
    indian(STATE, 'Education', ({ city }) => `Government Polytechnic ${city}`),
    indian(CENTRE, 'Education', ({ city }) => `Kendriya Vidyalaya ${city}`),
  ],
  energy: [
    indian(PUBLIC_SECTOR, 'Oil and Gas', () => 'Indian Oil Corporation Limited'),
    indian(PUBLIC_SECTOR, 'Oil and Gas', () => 'GAIL India Limited'),
  ],
  forest: [indian(STATE, 'Forest and Agriculture', ({ state }) => `Forest Department ${state}`)],
  police: [indian(STATE, 'Home and Police', ({ state }) => `Police Headquarters ${state}`)],
  industry: [
    indian(PUBLIC_SECTOR, 'Heavy Industry', () => 'Bharat Heavy Electricals Limited'),
    indian(PUBLIC_SECTOR, 'Heavy Industry', () => 'Steel Authority of India Limited'),
    indian(PRIVATE, 'Private Companies', ({ city }) => `${city} Spinning Mills Private Limited`),
    indian(PRIVATE, 'Private Companies', ({ city }) => `${city} Cements Private Limited`),
  ],
};

/**
 * Draws once from the candidates of the field, then fills in the place. For "city" in Pune this
 * may give "Pune Municipal Corporation" or "Pune Development Authority".
 */
export const indianAuthority = (
  random: Random,
  field: Field,
  place: { city: string; state: IndianState },
): Authority => random.pick(INDIAN[field])(place);

/**
 * Names without a country. Apart from "City Council", they are completed with the name of the
 * country, so they must read well with it at the end.
 */
const FOREIGN: { readonly [F in Field]: readonly [string, ...string[]] } = {
  roads: ['National Roads Authority', 'Ministry of Transport'],
  buildings: ['Ministry of Public Works', 'Ministry of Housing'],
  city: ['City Council'],
  water: ['National Water Authority', 'Ministry of Water Resources'],
  power: ['National Electricity Company', 'Rural Electrification Agency'],
  rail: ['National Railways'],
  defence: ['Ministry of Defence'],
  health: ['Ministry of Health', 'Central Medical Stores'],
  education: ['Ministry of Education'],
  energy: ['National Petroleum Company'],
  forest: ['Ministry of Agriculture'],
  police: ['Ministry of Interior'],
  industry: ['Ministry of Industry', 'Port Authority'],
};

export const foreignAuthority = (
  random: Random,
  field: Field,
  place: { city: string; country: ForeignCountry },
): Authority => {
  const name = random.pick(FOREIGN[field]);
  // A council belongs to its city and goes after it, while the others go before the country:
  // Nairobi gives "Nairobi City Council", and a health ministry there "Ministry of Health Kenya".
  // The comparison is with the exact text in the table, so the two must be changed together.
  return {
    name: name === 'City Council' ? `${place.city} ${name}` : `${name} ${place.country.name}`,
  };
};
