import { memo, type ReactNode, useEffect, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { shallowEqual } from 'react-redux';
import MiscActions from '../core/MiscSlice';
import { appStore } from '../core/store/processSlots';
import { ACTION_FOOT_HEIGHT } from '../ui/ActionFoot';
import { EmptyList } from './EmptyList';
import { ListRows } from './ListRows';
import { fetchFirstPage } from './listFetching';
import type { ListProps } from './listProps';
import type { TenderListView } from './tenderListView';
import { WithoutRows } from './WithoutRows';

interface Props extends ListProps {
  readonly view: TenderListView;
}

/**
 * Ends where the keyboard begins, but only for a field between the rows: a search would lay all of them
 * out anew.
 */
const TypingRoom = ({ children }: { readonly children: ReactNode }) => {
  const [isTypedIn, setIsTypedIn] = useState(false);
  const { top } = useSafeAreaInsets();
  return (
    <KeyboardAvoidingView
      behavior="padding"
      enabled={isTypedIn}
      keyboardVerticalOffset={top}
      onBlur={() => setIsTypedIn(false)}
      onFocus={() => setIsTypedIn(true)}
      style={styles.rows}
    >
      {children}
    </KeyboardAvoidingView>
  );
};

const Body = ({ view, ...list }: Props) =>
  view.show === 'rows' ? (
    <TypingRoom>
      <ListRows {...list} view={view} />
    </TypingRoom>
  ) : (
    <WithoutRows
      empty={<EmptyList tenderMode={list.tenderMode} />}
      kind={list.kind}
      onRetry={fetchFirstPage}
      view={view}
    />
  );

/** Draws a list, or what stands in its place. A list that isn't on screen is never drawn again. */
export const ListBody = memo(
  (props: Props) => {
    const hasRows = props.view.show === 'rows';
    useEffect(() => {
      // Without rows there is nothing to scroll, which would bring the bars back.
      if (!hasRows) appStore().dispatch(MiscActions.setHeaderVisibility(true));
    }, [hasRows]);
    return (
      <View
        style={[
          styles.body,
          !hasRows && { paddingTop: props.topInset, paddingBottom: ACTION_FOOT_HEIGHT },
        ]}
      >
        <Body {...props} />
      </View>
    );
  },
  (before, after) => !after.isCurrent || shallowEqual(before, after),
);

const styles = StyleSheet.create({
  body: { flex: 1, backgroundColor: 'rgb(244, 246, 249)' },
  rows: { flex: 1 },
});
