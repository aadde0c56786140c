import { checkAndInitiateLogin } from '../../accounts/loginGate';
import { SCREEN_NAMES } from '../../core/Constants';
import MiscActions from '../../core/MiscSlice';
import { appStore } from '../../core/processSlots';
import type { ListRecord } from '../../search/records';
import { TENDER_ENTITY, type TenderMode } from '../../search/tenderModes';
import TendersActions from '../../search/tendersSlice';

/** Where an action on a record was asked for. */
export interface ItemPlace {
  readonly item: ListRecord;
  readonly tenderMode: TenderMode;
  /** The record's place in its list, from 0. */
  readonly index: number;
  /** The name of the screen in analytics. */
  readonly screenName: string;
}

export const listingScreen = (tenderMode: TenderMode): string =>
  TENDER_ENTITY()[tenderMode].screenPrefix + SCREEN_NAMES.TENDER_LIST;

/** The account's own mark outweighs what the record says; it is newer. */
export const isSaved = (accountMark?: boolean | null, recordMark?: boolean): boolean =>
  accountMark ?? Boolean(recordMark);

/** A signed-out user signs in first; `source` tells what made them. */
const withAccount = (source: string, screen: string, action: () => void): void => {
  appStore().dispatch(MiscActions.setRegistrationCtValue(source));
  checkAndInitiateLogin(action, { screen });
};

export const follow = (
  { item, tenderMode, index, screenName }: ItemPlace,
  isFollowed: boolean,
): void =>
  withAccount('Follow_tender', screenName, () => {
    appStore().dispatch(
      TendersActions.tendersToggleSaved(item, isFollowed, screenName, index, tenderMode),
    );
  });
