import { act, renderHook } from '@testing-library/react-native';
import { draftName, useDraft } from './drafts';

/** A form as it opens, maybe before its account is known. */
const open = async (form: string, accountId?: string) => {
  const hook = await renderHook(({ id }: { id?: string }) => useDraft(draftName(form, id)), {
    initialProps: { id: accountId },
  });
  return {
    text: () => hook.result.current[0],
    type: (typed: { [field: string]: string }) =>
      act(() => hook.result.current[1]((now) => ({ ...now, ...typed }))),
    forget: () => act(() => hook.result.current[2]()),
    arrive: (id: string) => hook.rerender({ id }),
    close: () => hook.unmount(),
  };
};

test('a form that is done with leaves what was typed into others, and into itself since', async () => {
  const notes = await open('notes', 'A');
  await notes.type({ partners: 'Ravi' });
  await notes.close();
  const report = await open('report', 'A');
  await report.type({ remarks: 'old' });
  await report.close();
  const again = await open('report', 'A');
  await again.type({ remarks: 'new' });
  // The answer to what the first one sent comes late.
  await report.forget();
  expect((await open('report', 'A')).text()).toEqual({ remarks: 'new' });
  await again.forget();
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
