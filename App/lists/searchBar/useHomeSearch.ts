import { useFocusEffect, useNavigation, useRoute } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import LoginActions from '../../accounts/loginSlice';
import MiscActions from '../../core/MiscSlice';
import type { AppState } from '../../core/store/AppState';
import { afterInteractions } from '../../platform/input/afterInteractions';
import { onBackKey } from '../../platform/input/backKey';
import { leadFocus } from '../../platform/input/leadFocus';
import { onCloseOverlays } from '../../platform/layers/layers';
import type { SearchItem } from '../../tenders/lists/searchTypes';
import { isGlobalTendersMode } from '../../tenders/tenderModes';
import { afterKeyboard } from './afterKeyboard';
import { searchRows } from './searchRows';
import { useAsked } from './useAsked';
import { useRowKeys } from './useRowKeys';
import { useSearchBarState } from './useSearchBarState';

/** Names the part of this home screen that shows what was found. Another one may lie under it. */
export const useListsId = (): string => `lists of ${useRoute().key}`;

/** Words are left out of a search with a filter. */
const REFUSED = 'Use Advanced search filter';

const nothing = (): void => {};

/** A search typed before the box was drawn anew no longer shows anywhere, so it ends. */
const useFreshStart = (search: (item: SearchItem) => void): void => {
  const { dispatch, getState } = useStore<AppState>();
  useEffect(() => {
    const { login, tenders } = getState();
    if (login.currentSearchQuery) {
      afterInteractions(() => {
        // Somebody may have searched since.
        if (getState().tenders.searchItem === tenders.searchItem) search({ searchString: '' });
      });
    }
    return () => {
      afterInteractions(() => dispatch(LoginActions.resetSuggestions()));
    };
  }, [dispatch, getState, search]);
};

const isHeaderShown = ({ misc }: AppState): boolean => misc.headerVisibility;

/**
 * The home screen's header makes room for an open search box, also when a list brings it back
 * meanwhile, and returns afterwards.
 */
const useRoom = (isOpen: boolean): void => {
  const { dispatch } = useStore<AppState>();
  const isInTheWay = useSelector(isHeaderShown) && isOpen;
  const hasHiddenHeader = useRef(false);
  useEffect(() => {
    if (!isInTheWay) return;
    hasHiddenHeader.current = true;
    dispatch(MiscActions.setHeaderVisibility(false));
  }, [isInTheWay, dispatch]);
  useEffect(() => {
    if (!isOpen) return;
    return () => {
      if (hasHiddenHeader.current) dispatch(MiscActions.setHeaderVisibility(true));
      hasHiddenHeader.current = false;
    };
  }, [isOpen, dispatch]);
};

/** What the search box of the home screen does. It searches in the mode on screen. */
export const useHomeSearch = () => {
  const navigation = useNavigation();
  const listsId = useListsId();
  const { getState } = useStore<AppState>();
  const { getSuggestions, setSearchItem } = useSearchBarState();
  const input = useRef<TextInput>(null);
  const [isOpen, setIsOpen] = useState(false);
  const [error, setError] = useState('');
  const [sought, setSought] = useState<SearchItem>();

  const { asked, ask, askLater, cancel, forget } = useAsked(getSuggestions);

  const close = useCallback(() => {
    cancel();
    input.current?.blur();
    setError('');
    setIsOpen(false);
  }, [cancel]);

  const search = useCallback(
    (item: SearchItem) => {
      close();
      leadFocus(listsId);
      setSought(item);
      afterKeyboard(nothing, () => {
        setSearchItem(item);
        setSought(undefined);
      });
    },
    [close, listsId, setSearchItem],
  );
  const pick = useCallback(
    (item: SearchItem) => search({ ...item, query: item.searchString }),
    [search],
  );

  const { active, leaveRows, onKeyPress } = useRowKeys({
    rows: () => (isOpen ? searchRows(getState().login, asked).items : []),
    onPick: pick,
    onEscape: close,
    onTab: close,
  });

  const open = () => {
    // While another screen comes up, the field can still be reached.
    if (isOpen || !navigation.isFocused()) return;
    setIsOpen(true);
    leaveRows();
    ask('');
  };

  const type = (text: string): boolean => {
    leaveRows();
    if (text.startsWith('-')) {
      setError(REFUSED);
      return false;
    }
    setError('');
    if (!text) forget();
    if (!isGlobalTendersMode(getState().tenders.tenderMode)) askLater(text);
    return true;
  };

  // Left open under another screen, the box would take that screen's back key.
  useFocusEffect(useCallback(() => close, [close]));
  useFreshStart(setSearchItem);
  useRoom(isOpen);
  useEffect(() => (isOpen ? onCloseOverlays(close) : undefined), [isOpen, close]);
  useEffect(() => {
    if (!isOpen) return;
    return onBackKey(() => {
      close();
      return true;
    });
  }, [isOpen, close]);

  return {
    input,
    isOpen,
    sought,
    asked,
    error,
    active,
    open,
    close,
    type,
    search,
    pick,
    onKeyPress,
  };
};
