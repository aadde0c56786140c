/*
 * Draws the first reward event that the account qualifies for, or nothing.
 */
import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import type { TenderMode } from '../../tenders/tenderModes';
import { Banner } from './Banner';
import { chooseRewardEvent, offeredEvents } from './rewardEvents';

/** Offers the next rewarded step. */
export const RewardBanner = ({ tenderMode }: { readonly tenderMode: TenderMode }) => {
  const events = useSelector(offeredEvents);
  const info = useMemo(() => chooseRewardEvent(events), [events]);
  // A step of another type gets a new key and so starts without the former answer or error.
  return info ? <Banner info={info} key={info.rewardEventType} tenderMode={tenderMode} /> : null;
};
