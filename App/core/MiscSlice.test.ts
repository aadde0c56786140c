/*
 * Runs the joined reducer of MiscSlice through short series of actions and looks at the state that
 * comes out. No store is needed, since the reducer takes a state and an action and returns the
 * next state. The cases cover payloads that must go, answers that must replace older ones, and
 * neighbours that must stay.
 */
import type { UnknownAction } from 'redux';
import Misc, { INITIAL_STATE, type MiscState, reducer } from './MiscSlice';

/**
 * Applies the actions from left to right, starting at INITIAL_STATE; with none it returns that
 * state itself.
 */
const after = (...actions: UnknownAction[]): MiscState =>
  actions.reduce((state: MiscState, action) => reducer(state, action), INITIAL_STATE);

test('closing a modal leaves its payload absent until the next opening', () => {
  const open = after(Misc.setEditProfileModalOpen(true, 'add_new'));
  expect(open).toMatchObject({ editProfileModalOpen: true, editProfileMode: 'add_new' });
  const closed = reducer(open, Misc.setEditProfileModalOpen(false));
  expect(closed.editProfileModalOpen).toBe(false);
  expect(closed.editProfileMode).toBeUndefined();
  expect(after(Misc.openStatusModal({ title: 'Thanks' }), Misc.closeStatusModal())).toMatchObject({
    statusObject: {},
    statusModalOpen: false,
  });
});

test('a GST check drops the old result and the old message at once', () => {
  const failed = after(
    Misc.verifyGst('1'),
    Misc.verifyGstFailure('GST does not look valid', false),
  );
  // Starts from the failed state, so there is an old message for the second check to drop.
  const asking = reducer(failed, Misc.verifyGst('2'));
  expect(asking).toMatchObject({
    gstDetail: {},
    isVerifyingGst: true,
    isVerifyingGstError: null,
  });
  const gstDetail = { gstBasic: { city: 'Pune' } };
  expect(reducer(asking, Misc.verifyGstSuccess(gstDetail, true))).toMatchObject({
    gstDetail,
    isVerifyingGst: false,
    isGstValid: true,
    isVerifyingGstError: null,
  });
});

test('entries and banner answers of one kind leave the others alone', () => {
  const roads = [{ name: 'Roads' }];
  const state = after(
    Misc.setPopularFilterEntries(roads, 'CATEGORY'),
    Misc.setPopularFilterEntries([], 'COUNTRY'),
    Misc.setIsBannerTypeClicked('MATERIAL', true),
    Misc.setIosFestivePromotionStatus(),
  );
  // The empty list is kept as an entry of its own and doesn't disturb CATEGORY.
  expect(state.popularFilterEntries).toEqual({ CATEGORY: roads, COUNTRY: [] });
  expect(state.isBannerTypeClicked).toEqual({ FINANCE: false, MATERIAL: true, JV_PARTNER: false });
  expect(state.iosFestivePromotionStatus).toBe(false);
});

test('the same visibility again keeps the state, so scrolling redraws nothing', () => {
  // toBe asks for the very same object; an equal copy would fail, and would look like a change to
  // whoever compares by reference.
  expect(after(Misc.setHeaderVisibility(true))).toBe(INITIAL_STATE);
});
