import * as device from '../platform/device/deviceInfo';
import * as share from '../platform/services/share';
import type { WantedFile } from './downloads/downloadsSlice';
import { showFile } from './showFile';

const mockDispatch = jest.fn();
jest.mock('../core/store/processSlots', () => ({ appStore: () => ({ dispatch: mockDispatch }) }));

const record = { tenderId: 't1' };
const wanted: WantedFile = { record, tenderMode: 'ALL_TENDERS', tenderIndex: 0, screenName: '' };
const document = { ombrelDocumentId: 'd1' };

test.each<[string, Partial<WantedFile>, string[]]>([
  ['an archive', {}, ['application/zip']],
  ['a document to share', { document, isShared: true }, ['application/zip']],
  ['a document to read', { document }, []],
])('what an iPhone does with %s', async (_, part, types) => {
  jest.spyOn(device, 'isIos').mockReturnValue(true);
  const shareFile = jest.spyOn(share, 'shareFile').mockClear().mockResolvedValue();
  await showFile({ ...wanted, ...part }, '/Files/NIT7.zip', 'https://files.example/all.zip');
  expect(shareFile.mock.calls).toEqual(types.map((type) => ['/Files/NIT7.zip', type]));
});
