/*
 * Maps the name of a list card to the component that draws it and to the condition under which it
 * has something to show. The hook at the end runs these conditions against the store and returns
 * the names that pass as a set, so a list can leave out cards that would be empty. A card without
 * a condition passes every time.
 */
import { type ComponentType, useMemo } from 'react';
import { shallowEqual, useSelector } from 'react-redux';
import type { ListKind } from '../../core/listKinds';
import type { AppState } from '../../core/store/AppState';
import { getFestiveBannerImages, LongBanner } from '../../detail/banners/LongBanner';
import { isPreferenceWanted } from '../../filters/saved/savePreference';
import { DebugConfig } from '../../platform/device/DebugConfig';
import { isListNarrowed } from '../../tenders/slice/tendersSelectors';
import type { TenderMode } from '../../tenders/tenderModes';
import { isFormSent } from '../banners/leadBanners';
import { MaterialQuotesBanner } from '../banners/MaterialQuotesBanner';
import { RequestFreeDemoBanner } from '../banners/RequestFreeDemoBanner';
import { RewardBanner } from '../banners/RewardBanner';
import { chooseRewardEvent, offeredEvents } from '../banners/rewardEvents';
import type { ListCard } from '../listCards';
import { ClearAllCard } from './ClearAllCard';
import type { ListCardProps } from './listCardProps';
import { ReportMissingCard } from './ReportMissingCard';
import { SaveFilterCard } from './SaveFilterCard';

interface CardView {
  /** Gives what draws it, whose code first runs then. */
  readonly view: () => ComponentType<ListCardProps>;
  /** Whether it has something to show right now; else it takes no place in a list. */
  readonly isAvailable?: (state: AppState, tenderMode: TenderMode, kind: ListKind) => boolean;
}

/** The cards that can be drawn. One that is missing here takes no place either. */
export const listCardViews: { readonly [Card in ListCard]?: CardView } = {
  saveFilter: { view: () => SaveFilterCard, isAvailable: isPreferenceWanted },
  requestDemo: {
    // Gone once the demo request form counts as sent.
    view: () => RequestFreeDemoBanner,
    isAvailable: (state) => !isFormSent(state, 'DEMO_REQUEST'),
  },
  longBanner: {
    // No images and an empty array both come out as false: a length of 0 is falsy, and so is the
    // undefined of a missing array.
    view: () => LongBanner,
    isAvailable: ({ misc }, tenderMode) =>
      Boolean(getFestiveBannerImages(misc, tenderMode)?.length),
  },
  materialQuotes: {
    // Either a sent form or an earlier tap on the banner is enough to take it away.
    view: () => MaterialQuotesBanner,
    isAvailable: (state) =>
      !isFormSent(state, 'MATERIAL') && !state.misc.isBannerTypeClicked.MATERIAL,
  },
  reward: {
    // The debug flag is tested first, so with the flag off no reward event is looked for.
    view: () => RewardBanner,
    isAvailable: (state) =>
      DebugConfig.showRewardInfo && chooseRewardEvent(offeredEvents(state)) !== undefined,
  },
  reportMissing: { view: () => ReportMissingCard },
  clearAll: {
    // Needs an entry of exactly true for the mode, so a mode without an entry gets no card. A
    // narrowed list gets none either.
    view: () => ClearAllCard,
    // It would also delete what a filter hides, or what stands in another list.
    isAvailable: (state, tenderMode, tenderType) =>
      state.tenders.isClearable[tenderMode] === true &&
      !isListNarrowed(state, { tenderMode, tenderType }),
  },
};

/**
 * Object.keys gives plain strings; this check narrows them to card names without a cast.
 */
const isListCard = (name: string): name is ListCard => Object.hasOwn(listCardViews, name);
const NAMES = Object.keys(listCardViews).filter(isListCard);

/**
 * Subscribes the calling component to the store, but renders it again only when the outcome for
 * some card changes.
 */
export const useAvailableCards = (
  tenderMode: TenderMode,
  kind: ListKind,
): ReadonlySet<ListCard> => {
  // The filter makes a new array on every run, so the default comparison by reference would render
  // after every action. With shallowEqual an array of the same names counts as unchanged, which
  // also keeps the memoized set below the same object.
  const available = useSelector(
    (state: AppState) =>
      NAMES.filter((name) => listCardViews[name]?.isAvailable?.(state, tenderMode, kind) ?? true),
    shallowEqual,
  );
  return useMemo(() => new Set(available), [available]);
};
