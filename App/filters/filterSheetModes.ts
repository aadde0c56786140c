/** The sheet's mode in which it saves what the list is filtered by. */
export const SAVED_FILTERS_MODE = 'SAVED_FILTERS';
/** The one in which it shows the filters that are saved, the preferences among them. */
export const OWN_FILTERS_MODE = 'OWN_FILTERS';
