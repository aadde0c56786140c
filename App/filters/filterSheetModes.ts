/** The sheet's mode in which it saves what the list is filtered by. */
export const SAVED_FILTERS_MODE = 'SAVED_FILTERS';
