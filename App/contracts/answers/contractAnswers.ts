import { shallowEqual, useSelector } from 'react-redux';
import { getAccountId } from '../../accounts/session/sessionSelectors';
import type { AppState } from '../../core/store/AppState';
import { ownValue } from '../../core/textMap';
import type { ListRecord } from '../../tenders/records/listRecords';

/** What has passed between the user and the owner of a contract. */
interface ContractAnswers {
  readonly isOwn: boolean;
  readonly isInterested: boolean;
  /** The owner takes calls, and the user hasn't asked for one yet. */
  readonly canCall: boolean;
}

export const contractAnswers = (
  state: AppState,
  { contractId = '', accountId, interested, contactEnabled }: ListRecord,
): ContractAnswers => {
  const { interestedContract, contactedContract, detail } = state.tenders;
  // Its row may be that of a visitor.
  const record: ListRecord | undefined = ownValue(detail, contractId);
  const isOwn = accountId !== undefined && String(accountId) === getAccountId(state);
  return {
    isOwn,
    isInterested: Boolean(
      interested || record?.interested || ownValue(interestedContract, contractId),
    ),
    canCall: Boolean(
      contactEnabled &&
        record?.contactEnabled !== false &&
        !isOwn &&
        !ownValue(contactedContract, contractId),
    ),
  };
};

export const useContractAnswers = (record: ListRecord): ContractAnswers =>
  useSelector((state: AppState) => contractAnswers(state, record), shallowEqual);
