/*
 * Shows the inbox to a user whom the account wrapper lets through. The inbox hook supplies the
 * messages and a view state, and that state decides between rows, a failure, an empty message and
 * a spinner. Presses come back from the rows: viewing follows the message's target, while a
 * download is dispatched to the store, and the hook's list of running downloads marks the row as
 * busy.
 */
import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { type ListRenderItemInfo, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { WithAccount } from '../../accounts/WithAccount';
import { navigateToUrlIfExist } from '../../links/navigateToUrl';
import { FailedView } from '../../lists/FailedView';
import { ListMessage } from '../../lists/ListMessage';
import { RecordList } from '../../lists/RecordList';
import { rootNavigation } from '../../navigation/rootNavigation';
import { isIos } from '../../platform/device/deviceInfo';
import { reportError } from '../../platform/services/crashReporting';
import { showRateDialog } from '../../support/rating/ratings';
import { Metrics } from '../../Themes/Metrics';
import { Icon } from '../../ui/Icon';
import { Spinner } from '../../ui/states/Spinner';
import { recordListDownload } from '../notificationDocument';
import type { NotificationItem } from '../notificationItem';
import NotificationsActions from '../notificationsSlice';
import { NotificationRow } from './NotificationRow';
import { targetOf } from './notificationTarget';
import { useInbox } from './useInbox';

/**
 * Rows are keyed by place, so two equal messages can't clash. The key "0" belongs to whichever
 * message stands first, not to a certain one.
 */
const placeOf = (_: NotificationItem, index: number): string => String(index);

const navigateFromNotification = (item: NotificationItem): void => {
  const url = targetOf(item, isIos());
  // A message without a target leads back out of the inbox to the screen below, if there is one.
  if (url === undefined) rootNavigation.goBack();
  else navigateToUrlIfExist({ url, isFromOutside: true });
};

/**
 * Mounted only when the account wrapper calls its child function, so none of these hooks, nor the
 * rating dialog, runs before that.
 */
const Inbox = () => {
  const dispatch = useDispatch();
  const { isFocused } = useNavigation();
  const { items, view, downloading, refresh, fetchNext } = useInbox();

  useEffect(() => {
    // The function itself is passed, not its result, so the focus can be checked at the moment it
    // matters. A failure is only reported and leaves the inbox usable.
    showRateDialog('DAILY_NOTIFICATIONS_CLICKED', isFocused).catch(reportError);
  }, [isFocused]);

  // Depends on dispatch alone and so keeps its identity, which lets memoized rows skip drawing.
  // The start is recorded before the request goes out, and both carry the row's place.
  const download = useCallback(
    ({ meta, dateCreated }: NotificationItem, index: number) => {
      recordListDownload('Initiated', { dateCreated, index });
      dispatch(
        NotificationsActions.getNotificationDocumentLink(
          meta?.downloadData ?? '',
          dateCreated,
          index,
        ),
      );
    },
    [dispatch],
  );
  // A change in the running downloads makes a new function, which gives the rows their new busy
  // flag. Rows are matched by their download data, so two messages with the same data are busy
  // together.
  const renderItem = useCallback(
    ({ item, index }: ListRenderItemInfo<NotificationItem>) => (
      <NotificationRow
        index={index}
        isDownloading={downloading.includes(item.meta?.downloadData ?? '')}
        item={item}
        onDownload={download}
        onView={navigateFromNotification}
      />
    ),
    [downloading, download],
  );

  switch (view.show) {
    case 'rows':
      return (
        <RecordList
          keyOf={placeOf}
          onFetchNext={fetchNext}
          onRefresh={refresh}
          onRetry={refresh}
          renderItem={renderItem}
          rows={items}
          view={view}
        />
      );
    case 'failed':
      return <FailedView message={view.message} onRetry={refresh} />;
    case 'empty':
      return (
        <ListMessage
          picture={<Icon height={85} name="NotificationsEmpty" width={100} />}
          title="No notification found."
        />
      );
    // Any other state counts as loading and shows the spinner.
    default:
      return (
        <View style={styles.loading}>
          <Spinner />
        </View>
      );
  }
};

/** What the backend has told the user, the newest first. */
export const Notifications = () => (
  <WithAccount style={styles.needed}>{() => <Inbox />}</WithAccount>
);

/**
 * The loading view takes the full height so that its spinner stands in the middle.
 */
const styles = StyleSheet.create({
  loading: { flex: 1, justifyContent: 'center' },
  needed: { padding: Metrics.doubleBasePadding },
});
