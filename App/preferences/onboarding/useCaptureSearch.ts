/*
 * Holds the text of one capture field and turns the suggestions in the store into rows for it.
 * Typing changes `text` at once, while a delayed `ask` notes the wanted text in `asked` and
 * requests it; the answer is then looked up by kind and `asked`. The three can be out of step for
 * a while, and the returned flags tell whether they agree.
 */
import { useCallback, useMemo, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import LoginActions from '../../accounts/loginSlice';
import type { CaptureKind } from '../../core/misc/onboardingCapture';
import { ENGLISH_LANGUAGE_REGEX } from '../../core/regexPatterns';
import type { AppState } from '../../core/store/AppState';
import { ownValue } from '../../core/textMap';
import { FiltersMap } from '../../tenders/filters/captureFilters';
import { useLater } from '../../ui/useLater';
import { type Entries, entriesOf, pickable, recentEntries } from './captureEntries';

export type EmptyState =
  | 'loading'
  | 'failed'
  | 'Type to Search'
  | 'Please Search in English'
  | 'No Matching Results Found';

/** What stands in place of the suggestions when there are none. */
const emptyState = (text: string, isWaiting: boolean, hasFailed: boolean): EmptyState => {
  // The order matters: a hint about the text itself comes before the state of any request, so text
  // in another script never shows as loading.
  if (!text) return 'Type to Search';
  // Commas stand between keywords.
  if (!ENGLISH_LANGUAGE_REGEX.test(text.replaceAll(',', ' '))) return 'Please Search in English';
  if (isWaiting) return 'loading';
  return hasFailed ? 'failed' : 'No Matching Results Found';
};

/**
 * The text of a search field in an onboarding step, and what it offers: the server's suggestions or,
 * without any, earlier searches. What an older text gave stays until the next answer.
 */
export const useCaptureSearch = (kind: CaptureKind, picked: Entries, start: string) => {
  const dispatch = useDispatch();
  const { name } = kind;
  const [text, setText] = useState(start);
  // Undefined until the first request, so a fresh field can't count as failed.
  const [asked, setAsked] = useState<string>();
  const { later } = useLater();
  const isFetching = useSelector(({ login }: AppState) => login.isFetchingSuggestions);
  const preference = useSelector(({ login }: AppState) => login.preference);
  const answer = useSelector(({ login }: AppState) =>
    asked === undefined
      ? undefined
      : ownValue(ownValue(login.filterCaptureSearchSuggestions, name), asked),
  );
  const [last, setLast] = useState(answer);
  // Setting state while rendering makes React render again at once; the comparison with `last`
  // ends the loop.
  if (answer && answer !== last) setLast(answer);
  const hasFailed = asked !== undefined && !answer && !isFetching;

  const rows = useMemo(() => {
    const recent = recentEntries({ name }, preference);
    // After a failure the older suggestions are dropped as well, which lets the recent searches
    // take their place.
    const found = hasFailed ? [] : entriesOf(answer ?? last);
    const isFound = found.length > 0;
    return {
      items: pickable({ name }, isFound ? found : recent, picked),
      isFound,
      title: recent.length === 0 ? '' : isFound ? 'Suggestions' : 'Recent Searches',
    };
  }, [name, preference, hasFailed, answer, last, picked]);

  const ask = useCallback(
    (wanted: string) => {
      setAsked(wanted);
      dispatch(LoginActions.getFilterCaptureSuggestions(wanted, name, FiltersMap[name].apiKey));
    },
    [dispatch, name],
  );
  return {
    text,
    items: rows.items,
    isAnswer: rows.isFound && answer !== undefined && text === asked,
    title: isFetching ? '' : rows.title,
    whenEmpty: emptyState(text, isFetching || text !== asked, hasFailed),
    /** Asks once the typing pauses. */
    type: (typed: string): void => {
      setText(typed);
      later(() => ask(typed));
    },
    ask: () => ask(text),
    // Only the text goes: `asked` stays, and with it the suggestions last found.
    clear: () => setText(''),
  };
};
