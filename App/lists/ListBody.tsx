import { memo, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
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

const Body = ({ view, ...list }: Props) =>
  view.show === 'rows' ? (
    <ListRows {...list} view={view} />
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

const styles = StyleSheet.create({ body: { flex: 1, backgroundColor: 'rgb(244, 246, 249)' } });
