import type { FilterKey } from '../filters/filterTypes';

/** The filters that the paths of lists name, by what the path calls them. */
export const PATH_FILTERS = {
  state: 'LOCATION_STRING',
  city: 'DISTRICT_LOCATION',
  authority: 'PURCHASER_NAME',
  category: 'CATEGORY',
  keyword: 'KEYWORD',
  country: 'COUNTRY',
  geoRegion: 'GEO_REGION',
  politicalRegion: 'POLITICAL_REGION',
  mfa: 'MFA',
  procurementSource: 'PROCUREMENT_SOURCE',
  procurementType: 'TYPE_OF_CONTRACT',
} as const satisfies { readonly [part: string]: FilterKey };
