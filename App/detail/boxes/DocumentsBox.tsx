/*
 * Hands the documents of a record to the shared list, with a title, a download option and a report
 * action that suit the page. Reporting goes through the login gate first and only then reaches the
 * store.
 */
import { checkAndInitiateLogin } from '../../accounts/loginGate';
import { SCREEN_NAMES } from '../../core/Constants';
import { appStore } from '../../core/store/processSlots';
import { Documents } from '../../documents/Documents';
import ReportMissingActions from '../../support/reports/reportMissingSlice';
import { getFollowId } from '../../tenders/records/recordHelpers';
import { isResultsMode, TENDER_ENTITY } from '../../tenders/tenderModes';
import type { BoxProps } from '../frame/boxProps';
import { HideDetailField } from '../frame/HideDetailField';

/** The documents of a tender or contract; those of a result are about the award of its contract. */
export const DocumentsBox = ({
  record,
  tenderMode,
  tenderIndex,
  access,
  hasFloatingBar,
}: BoxProps) => {
  if (access === 'walled') return <HideDetailField title="Documents" />;
  // Decides both the title and the page name, so that results differ from tenders in one place.
  const isResult = isResultsMode(tenderMode);
  const page = isResult ? SCREEN_NAMES.TENDER_RESULT_DETAIL : SCREEN_NAMES.TENDER_DETAIL;
  const screen = TENDER_ENTITY()[tenderMode].screenPrefix + page;
  // The dispatch sits in the callback, so no report is begun until the gate lets the user through.
  // The screen name goes to the gate along with it.
  const report = () =>
    checkAndInitiateLogin(
      () =>
        appStore().dispatch(ReportMissingActions.describeMissingDocument({ record, tenderMode })),
      { screen },
    );
  // Download all is offered here only when the page has no floating bar.
  return (
    <Documents
      docs={record.documents}
      hasDownloadAll={!hasFloatingBar}
      // What has no id can't be named in a report.
      onReportMissing={getFollowId(record, tenderMode) ? report : undefined}
      tenderIndex={tenderIndex}
      tenderMode={tenderMode}
      tenderSummary={record}
      title={isResult ? 'AOC Documents' : 'Documents'}
    />
  );
};
