import { act, renderHook } from '@testing-library/react-native';
import { draftName } from './drafts';
import { type DraftRules, useDraft } from './useDraft';

/** A form as it opens, maybe before its account is known. */
const open = async (form: string, accountId?: string, rules?: DraftRules) => {
  const hook = await renderHook(({ id }: { id?: string }) => useDraft(draftName(form, id), rules), {
    initialProps: { id: accountId },
  });
  return {
    text: () => hook.result.current.changes,
    type: (typed: { [field: string]: string }) =>
      act(() => hook.result.current.type((now) => ({ ...now, ...typed }))),
    giveUp: () => act(() => hook.result.current.forget()),
    /** Gives the step with which the server answers. */
    send: async () => {
      let answer = (_isGranted: boolean) => {};
      const request = new Promise<void>((resolve, reject) => {
        answer = (isGranted) => (isGranted ? resolve() : reject());
      });
      let sent: Promise<unknown> | undefined;
      await act(() => {
        sent = hook.result.current.send(() => request).catch(() => {});
      });
      return (isGranted: boolean) =>
        act(async () => {
          answer(isGranted);
          await sent;
        });
    },
    arrive: (id: string) => hook.rerender({ id }),
    close: () => hook.unmount(),
  };
};

/** Types into a form, sends it, and closes it before the answer. */
const sendAndLeave = async (
  typed: { [field: string]: string },
  ...form: Parameters<typeof open>
) => {
  const { type, send, close } = await open(...form);
  await type(typed);
  const answer = await send();
  await close();
  return answer;
};

test('a form that is done with leaves what was typed into others, and into itself since', async () => {
  const notes = await open('notes', 'A');
  await notes.type({ partners: 'Ravi' });
  await notes.close();
  const answer = await sendAndLeave({ remarks: 'old' }, 'report', 'A');
  const again = await open('report', 'A');
  await again.type({ remarks: 'new' });
  // The answer to what the first one sent comes late.
  await answer(true);
  expect((await open('report', 'A')).text()).toEqual({ remarks: 'new' });
  await (await again.send())(true);
  expect((await open('report', 'A')).text()).toEqual({});
  expect((await open('notes', 'A')).text()).toEqual({ partners: 'Ravi' });
  expect((await open('notes', 'B')).text()).toEqual({});
});

test('what is typed before the account is known joins what was kept', async () => {
  const before = await open('question', 'A');
  await before.type({ name: 'Asha', query: 'old' });
  await before.close();
  const early = await open('question');
  await early.type({ query: 'new' });
  await early.arrive('A');
  expect(early.text()).toEqual({ name: 'Asha', query: 'new' });
  await early.close();
  expect((await open('question', 'A')).text()).toEqual({ name: 'Asha', query: 'new' });
});

test('a form opens with what was saved last, by whichever form, until that is answered', async () => {
  const details = { about: 'profile', fields: ['name', 'city'] };
  const shown = async () => {
    const { text, giveUp, close } = await open('details', 'A', details);
    const opened = text();
    await giveUp();
    await close();
    return opened;
  };
  const first = await sendAndLeave({ name: 'First', city: 'Pune' }, 'details', 'A', details);
  const second = await sendAndLeave({ name: 'Second', post: 'Owner' }, 'contact', 'A', {
    about: 'profile',
    fields: ['name', 'post'],
  });
  expect(await shown()).toEqual({ name: 'Second', city: 'Pune' });
  await first(false);
  await second(true);
  // Of the refused one, what nobody has saved since.
  expect(await shown()).toEqual({ city: 'Pune' });
  expect(await shown()).toEqual({});
});

test('a draft holds nothing but what was typed into it, and gives way to what is saved after it', async () => {
  const rules = { about: 'profile' };
  const first = await sendAndLeave({ name: 'First' }, 'details', 'A', rules);
  const contact = await open('contact', 'A', rules);
  expect(contact.text()).toEqual({ name: 'First' });
  await contact.type({ post: 'Owner', city: 'Pune' });
  await first(true);
  expect(contact.text()).toEqual({ post: 'Owner', city: 'Pune' });
  await contact.close();
  await (await sendAndLeave({ city: 'Goa' }, 'details', 'A', rules))(true);
  expect((await open('contact', 'A', rules)).text()).toEqual({ post: 'Owner' });
});

test('something new that is refused waits for an empty form, whatever was begun meanwhile', async () => {
  const form = ['new contact', 'A', { isNew: true }] as const;
  const answer = await sendAndLeave({ name: 'Zoya' }, ...form);
  const next = await open(...form);
  expect(next.text()).toEqual({});
  await next.type({ name: 'Ravi' });
  await answer(false);
  expect(next.text()).toEqual({ name: 'Ravi' });
  await next.giveUp();
  await next.close();
  expect((await open(...form)).text()).toEqual({ name: 'Zoya' });
});
