/*
 * Feeds a text field with suggested names of authorities or countries. A table of sources holds
 * the actions and selectors of each kind, and the hook works with that common shape alone. Typing
 * sets the query and, after a delay, dispatches a search; the answer comes back through the store,
 * where names are looked up by the present query, so one that belongs to an earlier text isn't
 * offered.
 */
import { useState } from 'react';
import { shallowEqual, useDispatch, useSelector } from 'react-redux';
import { choices } from '../../core/shapes';
import type { AppState } from '../../core/store/AppState';
import { ownValue } from '../../core/textMap';
import { useLater } from '../../ui/useLater';
import ReportMissingActions, { type ReportMissingState } from './reportMissingSlice';

interface Source {
  readonly search: (query: string) => { readonly type: string };
  readonly clear: () => { readonly type: string };
  readonly isLoading: (state: ReportMissingState) => boolean;
  readonly found: (state: ReportMissingState, query: string) => readonly string[];
}

/**
 * The satisfies check holds each source to Source yet keeps the literal keys, from which the
 * hook's kind parameter takes its type.
 */
const sources = {
  authority: {
    search: ReportMissingActions.fetchAuthoritySuggestions,
    clear: ReportMissingActions.clearSuggestions,
    isLoading: ({ isFetching }) => isFetching,
    // A purchaser without a name becomes an empty array, which flatMap drops.
    found: ({ suggestions }, query) =>
      choices((ownValue(suggestions, query) ?? []).flatMap(({ name }) => name || [])) ?? [],
  },
  country: {
    search: ReportMissingActions.fetchCountrySuggestions,
    clear: ReportMissingActions.clearCountrySuggestions,
    isLoading: ({ isCountryFetching }) => isCountryFetching,
    found: ({ countrySuggestions }, query) => ownValue(countrySuggestions, query) ?? [],
  },
} satisfies { readonly [name: string]: Source };

/** The names that a field offers for what is typed into it, until one is picked. */
export const useNameSearch = (kind: keyof typeof sources, delayMs: number) => {
  const { search, clear, isLoading, found }: Source = sources[kind];
  const dispatch = useDispatch();
  const { later, cancel } = useLater(delayMs);
  const [query, setQuery] = useState('');
  const [isOpen, setIsOpen] = useState(false);
  // The selector can return a new array at each run, such as the empty one of a closed field;
  // shallowEqual compares the names themselves and spares a render.
  const names = useSelector(
    ({ reportMissing }: AppState) => (isOpen ? found(reportMissing, query) : []),
    shallowEqual,
  );
  const ask = (text: string): void => {
    const wanted = text.trim();
    // Lookup uses lower case while the search keeps the typed case: ' Delhi ' dispatches 'Delhi'
    // and is found under 'delhi'.
    setQuery(wanted.toLowerCase());
    setIsOpen(wanted !== '');
    if (wanted) later(() => dispatch(search(wanted)));
    else cancel();
  };
  return {
    names,
    isLoading: useSelector(({ reportMissing }: AppState) => isLoading(reportMissing)) && isOpen,
    ask,
    /** The user is back in the field. */
    reopen: (): void => ask(query),
    /** The user is elsewhere; a late answer opens nothing there. */
    close: (): void => {
      // Without this a field that is already closed would dispatch clear again. The query itself
      // stays, which lets reopen ask for it anew.
      if (!isOpen) return;
      cancel();
      setIsOpen(false);
      dispatch(clear());
    },
    /** The question is settled. */
    forget: (): void => ask(''),
  };
};

export type NameSearch = ReturnType<typeof useNameSearch>;
