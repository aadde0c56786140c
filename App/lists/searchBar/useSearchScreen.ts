/*
 * Holds the state and the actions of a search form whose mode starts from the store's but is then
 * chosen in the form. Typing asks for suggestions with a delay, while a change of mode either asks
 * at once, drops them or opens a web page. A search shuts out later ones, leaves the screen and
 * then commits with the form's mode.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { Keyboard, type TextInput } from 'react-native';
import { useStore } from 'react-redux';
import LoginActions from '../../accounts/loginSlice';
import { getFeUrl } from '../../core/getFeUrl';
import type { AppState } from '../../core/store/AppState';
import { rootNavigation } from '../../navigation/rootNavigation';
import type { SearchItem } from '../../tenders/lists/searchTypes';
import {
  isGlobalTendersMode,
  isIndianTendersMode,
  type TenderMode,
} from '../../tenders/tenderModes';
import { afterKeyboard } from './afterKeyboard';
import { hasSuggestions, startMode } from './searchModes';
import { useAsked } from './useAsked';
import { useSearchBarState } from './useSearchBarState';

/** What the search screen does. It searches in the mode that is chosen in it. */
export const useSearchScreen = () => {
  const navigation = useNavigation();
  const { dispatch } = useStore<AppState>();
  const { tenderMode, getSuggestions, clearSuggestions, setSearchItem } = useSearchBarState();
  const input = useRef<TextInput>(null);
  const [mode, setMode] = useState(() => startMode(tenderMode));
  const isLeaving = useRef(false);

  const { asked, ask, askLater, cancel, forget } = useAsked(getSuggestions);

  // Suggestions live in the store, so what an earlier field left there has to go before this one
  // shows any.
  useEffect(() => {
    clearSuggestions();
    return () => {
      dispatch(LoginActions.resetSuggestions());
    };
  }, [dispatch, clearSuggestions]);

  useEffect(() => {
    if (!isGlobalTendersMode(mode)) input.current?.focus();
  }, [mode]);

  /** The list changes once this screen has gone. */
  const search = (item: SearchItem) => {
    // A ref changes at once, whereas state would still hold the old value for a second press
    // before the next render.
    if (isLeaving.current) return;
    isLeaving.current = true;
    cancel();
    Keyboard.dismiss();
    afterKeyboard(
      () => navigation.isFocused() && navigation.goBack(),
      () => setSearchItem(item, mode),
    );
  };

  const type = (text: string) => {
    if (!text) forget();
    if (hasSuggestions(mode)) askLater(text);
  };

  const chooseMode = (chosen: TenderMode, text: string) => {
    setMode(chosen);
    if (isGlobalTendersMode(chosen)) {
      const url = `${getFeUrl()}/global-tenders/all-tenders/active`;
      rootNavigation.navigate('StaticPage', { url, title: 'Global Tenders' });
      return;
    }
    if (isIndianTendersMode(chosen)) ask(text);
    else {
      // An ask still waiting from the typing would otherwise bring suggestions back into a mode
      // that has none.
      cancel();
      forget();
      clearSuggestions();
    }
  };

  return {
    input,
    mode,
    asked,
    search,
    type,
    chooseMode,
    goBack: () => navigation.goBack(),
  };
};
