/** The sections of the onboarding step that asks for the filters of a first search. */
export const FiltersMap = {
  KEYWORD: {
    name: 'KEYWORD',
    displayName: 'keywords',
    plural: 'Keywords',
    apiKey: 'KEYWORDS',
    iconName: 'SetKeywords',
    searchString: 'Search Keywords',
    filterKey: 'KEYWORD',
  },
  GEOGRAPHY: {
    name: 'GEOGRAPHY',
    displayName: 'geographies',
    plural: 'Geographies',
    apiKey: 'GEOGRAPHY',
    iconName: 'SetGeographies',
    searchString: 'Search Geographies',
    filterKey: 'GEO_REGION',
  },
  AUTHORITY: {
    name: 'AUTHORITY',
    displayName: 'authority',
    plural: 'Authorities',
    apiKey: 'PURCHASER',
    iconName: 'SetAuthorities',
    searchString: 'Search your Authority',
    filterKey: 'PURCHASER_NAME',
  },
  LOCATION: {
    name: 'LOCATION',
    displayName: 'location',
    plural: 'Locations',
    apiKey: 'STATE',
    iconName: 'SetLocation',
    searchString: 'Search States',
    filterKey: 'LOCATION_STRING',
  },
} as const;

/** The onboarding step that asks for one of these alone. */
export const FilterDetailMap = {
  KEYWORD: {
    name: 'KEYWORD',
    displayName: 'Keywords',
    plural: 'Keywords',
    apiKey: 'KEYWORDS',
    footerText: 'Save the Keywords',
  },
  GEOGRAPHY: {
    name: 'GEOGRAPHY',
    displayName: 'Geography',
    plural: 'Geographies',
    apiKey: 'GEOGRAPHY',
    footerText: 'Save Geographies',
  },
} as const;
