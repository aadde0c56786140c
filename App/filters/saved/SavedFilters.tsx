/*
 * Shows the saved filters of the current tender mode, either to save into or to choose from.
 * `Content` asks for them and passes on the last ones it got; until there are some, it shows a
 * spinner, or a failure that can be retried. The outer component supplies the mode and closes the
 * screen when the user is not logged in.
 */
import { useEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { getIsLoggedIn } from '../../accounts/session/sessionSelectors';
import { useRequest } from '../../core/useRequest';
import { Colors } from '../../Themes/Colors';
import { columns } from '../../Themes/columns';
import { tenderModeSelector } from '../../tenders/slice/tendersSelectors';
import type { TenderMode } from '../../tenders/tenderModes';
import { SheetHeader } from '../../ui/sheets/SheetHeader';
import { FailureLine } from '../../ui/states/FailureLine';
import { Spinner } from '../../ui/states/Spinner';
import { BrowseFilters } from './BrowseFilters';
import { SaveFilters } from './SaveFilters';
import SaveFilterActions from './saveFilterSlice';
import { savedFiltersSelector } from './useSavedFilters';

interface Props {
  /** Saves what the list is filtered by; else a saved filter is chosen for the list. */
  readonly isSaveFilter: boolean;
  readonly closeSaveFilter: () => void;
}

const Content = ({
  isSaveFilter,
  closeSaveFilter,
  tenderMode,
}: Props & { readonly tenderMode: TenderMode }) => {
  const known = useSelector(savedFiltersSelector);
  // Filters that the store holds already show at once. The update during render below stops by
  // itself, as `saved` then equals `known`.
  const [saved, setSaved] = useState(known);
  // While they are fetched anew, the user goes on with those that are there.
  if (known && known !== saved) setSaved(known);
  const { state, ask } = useRequest(() => SaveFilterActions.fetchSavedFilters(tenderMode));
  if (saved) {
    // Within this block `View` is the chosen screen and hides the one of React Native.
    const View = isSaveFilter ? SaveFilters : BrowseFilters;
    return <View onClose={closeSaveFilter} saved={saved} tenderMode={tenderMode} />;
  }
  return (
    <>
      <SheetHeader
        onClose={closeSaveFilter}
        title={isSaveFilter ? 'Save Filters' : 'Saved Filters'}
      />
      {state === 'failed' ? (
        <FailureLine message="Your saved filters could not be loaded." onRetry={ask} />
      ) : (
        <Spinner style={styles.waiting} />
      )}
    </>
  );
};

/** The screen of the user's saved filters for the tender mode. */
export const SavedFilters = ({ closeSaveFilter, isSaveFilter }: Props) => {
  const tenderMode = useSelector(tenderModeSelector);
  const isLoggedIn = useSelector(getIsLoggedIn);
  const close = () => {
    Keyboard.dismiss();
    closeSaveFilter();
  };
  // Depends on the prop and not on `close`, which is a new function on every render and would run
  // the effect each time.
  useEffect(() => {
    // They went with the session.
    if (!isLoggedIn) closeSaveFilter();
  }, [isLoggedIn, closeSaveFilter]);
  // The key mounts a new `Content` for another mode; otherwise its state could go on showing the
  // filters of the mode before.
  return (
    <View style={[columns.list, styles.panel]}>
      <Content
        closeSaveFilter={close}
        isSaveFilter={isSaveFilter}
        key={tenderMode}
        tenderMode={tenderMode}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  panel: { flex: 1, backgroundColor: Colors.white },
  waiting: { marginTop: 40 },
});
