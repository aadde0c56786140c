import { EVENT_TYPES } from '../../analytics/analyticsEvents';
import { recordEvent } from '../../analytics/recordEvent';
import { getSubScreenName } from '../../analytics/screenNames';
import { appStore } from '../../core/store/processSlots';
import type { RootParams } from '../../navigation/routes';
import { archivedYearSelector } from '../../tenders/slice/tendersSelectors';

export const recordMissing = (
  flowAction: 'Initiated' | 'Reported',
  { clickedPosition = 0, screenName }: RootParams['ReportMissing'],
): void => {
  const state = appStore().getState();
  void recordEvent(EVENT_TYPES.TENDER_REPORTED, {
    'Flow action': flowAction,
    Position: clickedPosition,
    Screen: screenName ?? null,
    'Sub screen': getSubScreenName(archivedYearSelector(state), state),
  });
};
