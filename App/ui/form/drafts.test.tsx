import { act, renderHook } from '@testing-library/react-native';
import { type DraftRules, draftName, useDraft } from './drafts';

/** A form as it opens, maybe before its account is known. */
const open = async (form: string, accountId?: string, rules?: DraftRules) => {
  const hook = await renderHook(({ id }: { id?: string }) => useDraft(draftName(form, id), rules), {
    initialProps: { id: accountId },
  });
  return {
    text: () => hook.result.current.typed,
    type: (typed: { [field: string]: string }) =>
      act(() => hook.result.current.type((now) => ({ ...now, ...typed }))),
    giveUp: () => hook.result.current.forget(),
    /** Gives the step with which the server answers. */
    send: () => {
      let answer = (_isGranted: boolean) => {};
      const request = new Promise<void>((resolve, reject) => {
        answer = (isGranted) => (isGranted ? resolve() : reject());
      });
      const sent = hook.result.current.send(() => request).catch(() => {});
      return (isGranted: boolean) => {
        answer(isGranted);
        return sent;
      };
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
  const answer = send();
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
  await again.send()(true);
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
    giveUp();
    await close();
    return text();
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

test('something new that is refused waits for an empty form, whatever was begun meanwhile', async () => {
  const form = ['new contact', 'A', { isNew: true }] as const;
  const answer = await sendAndLeave({ name: 'Zoya' }, ...form);
  const next = await open(...form);
  expect(next.text()).toEqual({});
  await next.type({ name: 'Ravi' });
  await answer(false);
  expect(next.text()).toEqual({ name: 'Ravi' });
  next.giveUp();
  await next.close();
  expect((await open(...form)).text()).toEqual({ name: 'Zoya' });
});
