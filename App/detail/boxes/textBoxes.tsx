/*
 * Shows two long texts of a record in the same kind of box. The description follows the page's
 * access and is skipped when it repeats the summary.
 */
import type { BoxProps } from '../frame/boxProps';
import { DetailTextBox } from './DetailTextBox';

/** Many sources repeat the summary as the description. */
const isSummaryAgain = ({
  tenderDescription,
  translatedTenderDescription,
  tenderDetails,
  translatedTenderDetails,
}: BoxProps['record']): boolean =>
  tenderDescription === tenderDetails ||
  (Boolean(translatedTenderDescription) && translatedTenderDescription === translatedTenderDetails);

/**
 * Two missing originals are equal and so hide the box, whereas translations count only when there
 * is one to compare.
 */
export const Description = ({ record, access }: BoxProps) =>
  isSummaryAgain(record) ? null : (
    <DetailTextBox
      access={access}
      isTeaser
      text={record.tenderDetails}
      title="Description"
      translatedText={record.translatedTenderDetails}
    />
  );

/** Open to everybody. */
export const EvaluationCriteria = ({ record }: BoxProps) => (
  <DetailTextBox access="full" text={record.evaluationCriteria} title="Evaluation Criteria" />
);
