import { Documents } from '../../documents/Documents';
import { isResultsMode } from '../../search/tenderModes';
import type { BoxProps } from '../frame/boxProps';
import { HideDetailField } from '../frame/HideDetailField';

/** The documents of a tender or contract; those of a result are about the award of its contract. */
export const DocumentsBox = ({ record, tenderMode, tenderIndex, access }: BoxProps) =>
  access === 'walled' ? (
    <HideDetailField title="Documents" />
  ) : (
    <Documents
      docs={record.documents}
      tenderIndex={tenderIndex}
      tenderMode={tenderMode}
      tenderSummary={record}
      title={isResultsMode(tenderMode) ? 'AOC Documents' : 'Documents'}
    />
  );
