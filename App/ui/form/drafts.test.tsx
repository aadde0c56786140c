/*
 * Runs forms against the real reducer and plays the server by hand, to check what becomes of typed
 * texts when forms wait, close, are sent or are refused. The texts live in a module and not in the
 * store, so they outlast each start; tests therefore use different accounts to stay apart. A test
 * opens forms, types, sends, and then gives the answer when it wants to.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import LoginActions from '../../accounts/loginSlice';
import { processSlots } from '../../core/store/processSlots';
import { rootReducer } from '../../root/store';
import { type DraftRules, useDraft } from './useDraft';

/** The store of a phone on which somebody is signed in, or nobody yet. */
const start = (accountId?: string) => {
  const store = createStore(rootReducer);
  // The drafts find out through this slot whose they are, so the latest start decides that for the
  // whole process.
  processSlots.store = store;
  const arrive = (id: string) =>
    act(() => void store.dispatch(LoginActions.setAccount({ accountId: id })));
  if (accountId) arrive(accountId);
  const wrapper = ({ children }: { readonly children: ReactNode }) => (
    <Provider store={store}>{children}</Provider>
  );
  /** A form as it opens. */
  const open = (name: string, rules?: DraftRules) => {
    // Each call is a form of its own, even under a name that is already open.
    const { result, unmount } = renderHook(() => useDraft({ name, ...rules }), { wrapper });
    return {
      shows: () => (result.current.isWaiting ? 'it waits' : result.current.changes),
      says: () => result.current.error,
      type: (typed: { [field: string]: string }) =>
        act(() => result.current.type((now) => ({ ...now, ...typed }))),
      lookUp: (found: { [field: string]: string }) =>
        act(() => result.current.fill((now) => ({ ...now, ...found }))),
      giveUp: () => act(() => result.current.forget()),
      /** Gives the step with which the server answers. */
      send: async (fields?: readonly string[]) => {
        // The promise puts the real function here as soon as it is made, so the answer can be
        // given long after the sending.
        let answer = (_refusal?: string) => {};
        const request = new Promise<void>((resolve, reject) => {
          answer = (refusal) => (refusal ? reject(refusal) : resolve());
        });
        await act(async () => void result.current.submit(() => request, undefined, fields));
        // Without a refusal the request succeeds. Sending takes one await and answering another,
        // so (await form.send())() does both in a row.
        return (refusal?: string) => act(async () => answer(refusal));
      },
      close: () => unmount(),
    };
  };
  return { arrive, open };
};

/**
 * Forms with these rules change the same subject, so a save of one holds up the others. Their
 * drafts go when they close, unless they are being sent.
 */
const PROFILE = { about: 'profile', endsWithForm: true };

test('a form waits while another saves about the same, and opens with what is stored then', async () => {
  const { open } = start('A');
  const details = open('details', PROFILE);
  details.type({ name: 'Asha' });
  const answer = await details.send();
  expect(details.shows()).toEqual({ name: 'Asha' });
  details.close();
  // The second details form waits too: a save is told apart by the form that sent it, not by the
  // name. The notes are about something else and open at once.
  const [again, contact, notes] = [
    open('details', PROFILE),
    open('contact', PROFILE),
    open('notes'),
  ];
  expect([again.shows(), contact.shows(), notes.shows()]).toEqual(['it waits', 'it waits', {}]);
  // A user who doesn't want to wait gives nothing up by that.
  again.close();
  await answer();
  expect(contact.shows()).toEqual({});
  // The answer clears the sent draft although its form has closed.
  expect(open('details', PROFILE).shows()).toEqual({});
});

test('what is refused stands in the next form, with the reason, until its user gives it up', async () => {
  const { open } = start('B');
  const first = open('contact', PROFILE);
  first.type({ name: 'Zoya' });
  await (await first.send())('Not now');
  first.type({ post: 'Owner' });
  const answer = await first.send();
  // While the draft is on its way, neither giving up nor typing changes it. What is looked up is
  // held back and joins after the refusal, which is why the city appears only in the next form.
  first.giveUp();
  first.type({ post: 'Nobody' });
  first.lookUp({ city: 'Pune' });
  expect(first.shows()).toEqual({ name: 'Zoya', post: 'Owner' });
  first.close();
  const next = open('contact', PROFILE);
  await answer('Not today');
  expect(next.shows()).toEqual({ name: 'Zoya', post: 'Owner', city: 'Pune' });
  expect(next.says()).toBe('Not today');
  next.close();
  // Nothing is being sent any more, so closing has dropped the draft.
  expect(open('contact', PROFILE).shows()).toEqual({});
});

test('what is saved takes the place of what was typed before it, in whichever form', async () => {
  const { open } = start('C');
  // Without endsWithForm the draft outlives its form.
  const kept = open('details', { about: 'profile' });
  kept.type({ name: 'Old', city: 'Pune' });
  kept.close();
  const contact = open('contact', PROFILE);
  contact.type({ name: 'New' });
  await (await contact.send())();
  // The form goes on showing what it saved, though its draft is gone; what is looked up afterwards
  // is not kept.
  expect(contact.shows()).toEqual({ name: 'New' });
  contact.lookUp({ name: 'Late' });
  contact.close();
  expect(open('contact', PROFILE).shows()).toEqual({});
  // Only the saved field goes from the other draft: name is dropped and city stays.
  expect(open('details', PROFILE).shows()).toEqual({ city: 'Pune' });
});

test('what is sent takes the place of older texts in other forms, as it may be saved without an answer', async () => {
  const { open } = start('G');
  const kept = open('details', { about: 'profile' });
  kept.type({ name: 'Old', city: 'Pune' });
  kept.close();
  const contact = open('contact', PROFILE);
  contact.type({ name: 'New' });
  // Even a refused sending has already taken name out of the details draft, while the contact
  // draft keeps its own.
  await (await contact.send())('No answer');
  expect(contact.shows()).toEqual({ name: 'New' });
  expect(open('details', PROFILE).shows()).toEqual({ city: 'Pune' });
});

test('a save of one field leaves what was typed into the others', async () => {
  const filters = start('F').open('filters', { stays: true });
  filters.type({ coast: 'South', roads: 'Streets' });
  // Only coast is named as sent, so roads stays a draft.
  await (await filters.send(['coast']))();
  expect(filters.shows()).toEqual({ roads: 'Streets' });
});

test('what is typed before the account is known joins what was kept, for nobody else', () => {
  const before = start('D').open('question');
  before.type({ name: 'Asha', query: 'old' });
  before.close();
  const { open, arrive } = start();
  const early = open('question');
  early.type({ query: 'new' });
  // Both drafts are joined field by field: name comes from the kept one, and the newer query wins
  // over the old.
  arrive('D');
  expect(early.shows()).toEqual({ name: 'Asha', query: 'new' });
  early.close();
  expect(open('question').shows()).toEqual({ name: 'Asha', query: 'new' });
  expect(start('E').open('question').shows()).toEqual({});
});
