/*
 * Keeps the offer pop-up and the record of which banners were clicked. Showing stores the offer
 * and raises the flag in one step; hiding lowers only the flag. The handler keys are the creators'
 * names in upper snake case, so the two must be renamed together.
 */
import { type ActionsOf, createActions, createReducer } from '../store/slices';
import type { TextMap } from '../textMap';

export type BannerType = 'FINANCE' | 'MATERIAL' | 'JV_PARTNER';

/** What the account was offered and has answered. */
interface BannersState {
  readonly popUpInfo?: TextMap<unknown> | null;
  readonly showLoyaltiPopup: boolean;
  readonly isBannerTypeClicked: { readonly [Type in BannerType]: boolean };
}

export const INITIAL_STATE: BannersState = {
  popUpInfo: null,
  showLoyaltiPopup: false,
  isBannerTypeClicked: { FINANCE: false, MATERIAL: false, JV_PARTNER: false },
};

export const { creators, types } = createActions('misc', {
  showLoyaltiPopupInfo: (popUpInfo: BannersState['popUpInfo']) => ({ popUpInfo }),
  hideLoyaltiPopupInfo: () => ({}),
  setIsBannerTypeClicked: (bannerType: BannerType, value: boolean) => ({ bannerType, value }),
});

export const reducer = createReducer<BannersState, ActionsOf<typeof creators>>(
  INITIAL_STATE,
  {
    SHOW_LOYALTI_POPUP_INFO: (state, { popUpInfo }) => ({
      ...state,
      showLoyaltiPopup: true,
      popUpInfo,
    }),
    // popUpInfo stays behind, so showLoyaltiPopup alone tells whether the pop-up is open.
    HIDE_LOYALTI_POPUP_INFO: (state) => ({ ...state, showLoyaltiPopup: false }),
    // The inner map is copied too: a click on FINANCE leaves MATERIAL and JV_PARTNER as they were.
    SET_IS_BANNER_TYPE_CLICKED: (state, { bannerType, value }) => ({
      ...state,
      isBannerTypeClicked: { ...state.isBannerTypeClicked, [bannerType]: value },
    }),
  },
  { onSignOut: 'reset' },
);
