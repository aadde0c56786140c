/*
 * Checks that mounted cards answer the app-wide DOWNLOAD_ALL event for their own record only, and
 * stop answering once unmounted. The request is replaced by a spy, so its calls tell which card
 * reacted.
 */
import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { Store } from 'redux';
import { processSlots } from '../../core/store/processSlots';
import { appEventEmitter, DOWNLOAD_EVENTS } from '../../documents/appEventEmitter';
import * as requests from '../../documents/downloads/requestDownload';
import { launch } from '../../root/launchForTest';
import { CardDownload } from './CardDownload';

jest.useFakeTimers();

test('a card downloads the documents of its record when any part of the app asks for them', async () => {
  await launch({});
  const request = jest.spyOn(requests, 'requestDownloadWithEmail').mockReturnValue();
  const listen = jest.spyOn(appEventEmitter, 'addListener');
  const cards = (text: string) => (
    <Provider store={processSlots.store as Store}>
      {['t1', 't2'].map((tenderId, index) => (
        <CardDownload
          index={index}
          item={{ tenderId, documentCount: 1 }}
          key={tenderId}
          screenName="list"
          tenderMode="ALL_TENDERS"
          text={text}
        />
      ))}
    </Provider>
  );
  const { rerender, unmount } = render(cards('Download'));
  // New text renders both cards again; the count must stay at two listeners, one for each card.
  rerender(cards('Get'));
  expect(listen.mock.calls.filter(([name]) => name === DOWNLOAD_EVENTS.DOWNLOAD_ALL)).toHaveLength(
    2,
  );
  const ask = (itemId?: string) =>
    act(() => appEventEmitter.emit(DOWNLOAD_EVENTS.DOWNLOAD_ALL, { itemId }));
  // Only t2 has a card. Neither t3 nor an event without an id may match, which leaves one request,
  // from index 1.
  ask('t2');
  ask('t3');
  ask();
  expect(request.mock.calls).toMatchObject([[{ record: { tenderId: 't2' }, tenderIndex: 1 }]]);
  unmount();
  // The first card would have matched t1.
  ask('t1');
  expect(request).toHaveBeenCalledTimes(1);
});
