/*
 * Puts showFile and showSentFile through the iOS paths and checks where each file ends, in the
 * share sheet or in the preview overlay. The store and shareFile are mocks, so nothing opens, and
 * the calls they got are all that is compared.
 */
import * as device from '../platform/device/deviceInfo';
import * as share from '../platform/services/share';
import type { WantedFile } from './downloads/downloadsSlice';
import { showFile, showSentFile } from './showFile';

const mockDispatch = jest.fn();
jest.mock('../core/store/processSlots', () => ({ appStore: () => ({ dispatch: mockDispatch }) }));

const record = { tenderId: 't1' };
const wanted: WantedFile = { record, tenderMode: 'ALL_TENDERS', tenderIndex: 0, screenName: '' };
const LINK = 'https://files.example/a?signature=1';
const document = { ombrelDocumentId: 'd1' };

const show = (part: Partial<WantedFile>) => (path: string) =>
  showFile({ ...wanted, ...part }, path, LINK);

// A drawing ends in the sheet though it is a single document, since its extension decides; the
// upper case of Site.DWG shows that case doesn't count.
test.each<[string, string, (path: string) => Promise<void>, 'shared' | 'previewed']>([
  ['an archive', 'NIT7', show({}), 'shared'],
  ['a document to share', 'Notice.pdf', show({ document, isShared: true }), 'shared'],
  ['a document to read', 'Notice.pdf', show({ document }), 'previewed'],
  ['a drawing', 'Site.DWG', show({ document }), 'shared'],
  ['a document of a message', 'Notice.pdf', (path) => showSentFile(path, LINK), 'previewed'],
  ['an archive of a message', 'Notices.rar', (path) => showSentFile(path, LINK), 'shared'],
])('what an iPhone does with %s', async (_, path, act, end) => {
  jest.spyOn(device, 'isIos').mockReturnValue(true);
  const shareFile = jest.spyOn(share, 'shareFile').mockClear().mockResolvedValue();
  mockDispatch.mockClear();
  await act(path);
  const [shared] = shareFile.mock.lastCall ?? [];
  const previewed = mockDispatch.mock.lastCall?.[0].filePreviewUrl;
  // toEqual skips undefined properties, so naming one exit also demands that the other stayed
  // undefined.
  expect({ shared, previewed }).toEqual(end === 'shared' ? { shared: path } : { previewed: LINK });
});
