/*
 * Reports a step of a download to analytics as one event, with the tender's details and either the
 * document's id and name or the mark for all of them.
 */
import { getTenderInfo } from '../../analytics/itemInfo';
import { recordEvent } from '../../analytics/recordEvent';
import { getFileName } from '../documentFiles';
import { ALL_DOCUMENTS, type WantedFile } from './downloadsSlice';

type FlowAction =
  'Initiated' | 'Initiated All' | 'Notified' | 'Previewed' | 'Downloaded' | 'Downloaded All';

export const recordDownload = (
  flowAction: FlowAction,
  { record, document, tenderMode, tenderIndex }: WantedFile,
): void => {
  // A tenderIndex of 0 is sent as position 1.
  void recordEvent('DOCUMENT_DOWNLOAD', {
    ...getTenderInfo(record, tenderMode),
    'Flow action': flowAction,
    'Document id': document ? document.ombrelDocumentId : ALL_DOCUMENTS,
    'Document name': document ? getFileName(document) : ALL_DOCUMENTS,
    Position: tenderIndex + 1,
  });
};
