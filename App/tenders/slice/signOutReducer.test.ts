/*
 * Runs the whole reducer through loaded lists, a sign-out and a late answer, then looks in the
 * final state for a marker that was planted in the account's data.
 */
import actions, { reducer } from './tendersSlice';
import { INITIAL_STATE } from './tendersState';

type Action = Parameters<typeof reducer>[1];

test('signing out leaves nothing of the account, and takes no late answer for it', () => {
  const secret = 'of the account';
  const content = [{ tenderId: '1', saved: true, userNote: { text: secret } }];
  const own = { number: 0, tenderMode: 'MANAGE_CONTRACTS' } as const;
  const late = { number: 0, tenderMode: 'ALL_TENDERS' } as const;
  // The last answer names the same search object as tendersAsked, yet must find its question
  // forgotten, since the sign-out came between them.
  const steps: Action[] = [
    actions.tendersSuccess('active', { number: 0 }, { content }),
    actions.tendersSuccess('viewed', { number: 0 }, { content }),
    actions.tendersSuccess('active', own, { content: [{ contractorName: secret }] }),
    actions.submitContact({ contractId: secret }),
    actions.tendersAsked('saved', late),
    { type: 'LOGOUT_SUCCESS' },
    actions.tendersSuccess('saved', late, { content }),
  ];
  const detail = { 1: { userNote: { text: secret } } };
  const state = steps.reduce(reducer, {
    ...INITIAL_STATE,
    detail,
    coveredLists: [{ home: 'below', before: { ...INITIAL_STATE, detail }, isSignedIn: true }],
    calledUsers: [{ contactName: secret }],
    interestedUsers: [{ contactName: secret }],
  });
  // Searching the serialized state also covers nested copies, such as the earlier state kept under
  // coveredLists.
  expect(JSON.stringify(state)).not.toContain(secret);
  expect(state.tenders.ALL_TENDERS).toMatchObject({ active: [{ tenderId: '1' }] });
  expect(state.tenders.ALL_TENDERS?.saved).toBeUndefined();
});
