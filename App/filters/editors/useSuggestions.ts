import { useCallback, useEffect, useMemo, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import type { AppState } from '../../core/store/AppState';
import { ownValue } from '../../core/textMap';
import type { FilterKey } from '../../tenders/filters/filterTypes';
import { chosenValues } from '../../tenders/filters/filterValues';
import { hasSubItems } from '../../tenders/lists/suggestionPages';
import { getFilters, tenderModeSelector } from '../../tenders/slice/tendersSelectors';
import TendersActions from '../../tenders/slice/tendersSlice';
import { INDIAN_MODES } from '../../tenders/tenderModes';
import { useLater } from '../../ui/useLater';
import { type Question, suggestionView } from './suggestionView';

const PAGE_SIZE = 50;
/** Categories that lie in one another come in larger pages, for there are fewer rows of them. */
const CATEGORY_PAGE_SIZE = 100;

const START: Question = { query: '', startsWith: '' };

/** Authorities in India are suggested with regard to those that are chosen already. */
const alreadyChosen = (state: AppState, name: FilterKey): object => {
  if (name !== 'PURCHASER_NAME' || !state.login.isIndianUser) return {};
  if (!INDIAN_MODES.includes(tenderModeSelector(state))) return {};
  const keysOf = (key: FilterKey) => chosenValues(getFilters(state)[key]);
  return {
    extraPayload: {
      PURCHASER: keysOf('PURCHASER_NAME'),
      PURCHASER_OWNERSHIP: keysOf('PURCHASER_OWNERSHIP'),
    },
  };
};

/**
 * The values that the server suggests for a filter, by typed text or by first letter. Pages are
 * kept in the store, so that a text that was typed before has its list at once.
 */
export const useSuggestions = (name: FilterKey) => {
  const { dispatch, getState } = useStore<AppState>();
  const [question, setQuestion] = useState(START);
  const [asked, setAsked] = useState({ ...START, pageNumber: 0 });
  const { later, cancel } = useLater();
  const tenderMode = useSelector(({ tenders }: AppState) => tenders.tenderMode);
  const pages = useSelector(({ tenders }: AppState) => tenders.suggestions[name]);
  const error = useSelector(({ tenders }: AppState) => tenders.errorSuggestions[name]);
  const isAsked = asked.query === question.query && asked.startsWith === question.startsWith;
  const failure = isAsked ? error : '';
  const view = useMemo(
    () => suggestionView(pages, tenderMode, question, failure),
    [pages, tenderMode, question, failure],
  );

  const send = useCallback(
    (next: typeof asked) => {
      setAsked(next);
      const state = getState();
      const isNested = hasSubItems(name, state.tenders.tenderMode);
      dispatch(
        TendersActions.fetchSuggestions(name, {
          ...next,
          pageSize: isNested ? CATEGORY_PAGE_SIZE : PAGE_SIZE,
          ...(next.pageNumber > 0 && { isNextLoad: true }),
          ...alreadyChosen(state, name),
        }),
      );
    },
    [dispatch, getState, name],
  );
  const ask = useCallback((next: Question) => send({ ...next, pageNumber: 0 }), [send]);

  return {
    ...question,
    ...view,
    ask,
    /** A typed text is asked for once the typing pauses. */
    type: useCallback(
      (query: string) => {
        const next = { query, startsWith: '' };
        setQuestion(next);
        later(() => ask(next));
      },
      [ask, later],
    ),
    pickLetter: useCallback(
      (startsWith: string) => {
        cancel();
        const next = { query: '', startsWith };
        setQuestion(next);
        ask(next);
      },
      [ask, cancel],
    ),
    /** Does nothing while a page is on its way. */
    askNext: useCallback(() => {
      const { suggestions, fetchingSuggestions } = getState().tenders;
      const page = ownValue(suggestions[name]?.byQuery, question.query);
      const isOnItsWay =
        fetchingSuggestions[name] || (isAsked && asked.pageNumber !== page?.number);
      if (page && !isOnItsWay) send({ ...question, pageNumber: page.number + 1 });
    }, [getState, name, question, send, isAsked, asked]),
    retry: useCallback(() => send(asked), [asked, send]),
  };
};

/** Asks for the first suggestions as soon as an editor opens. */
export const useFirstQuestion = (ask: (question: Question) => void): void => {
  useEffect(() => ask(START), [ask]);
};
