/*
 * Checks the rules of the contact form as plain functions, without rendering it: which values are
 * refused in which mode, which fields show, and how a stored number becomes a text.
 */
import type { AppUserInfo } from '../../accounts/accountTypes';
import {
  type ContactMode,
  type ContactValues,
  contactFields,
  contactProblems,
  contactValues,
} from './contactFields';

/**
 * Has no problem of its own unless an address is required, so a row reports just what it changes.
 */
const GOOD: ContactValues = {
  designation: '',
  name: 'Meera Iyer',
  mobile: '9800000011',
  email: '',
};

test.each<[string, ContactMode, AppUserInfo, Partial<ContactValues>, (keyof ContactValues)[]]>([
  ['a new one needs no address', 'ADD', { loginEmail: 'a@b.in' }, {}, []],
  ['a name and a number', 'ADD', {}, { name: ' ', mobile: '98' }, ['name', 'mobile']],
  ['a typed address', 'SECONDARY_EDIT', {}, { email: 'a@' }, ['email']],
  ['the address of the account stays', 'PRIMARY_EDIT', { email: 'a@b.in' }, {}, ['email']],
])('%s', (_, mode, info, typed, wrong) => {
  const problems = contactProblems({ mode, info, countryCode: '+91' })({ ...GOOD, ...typed });
  // Fields whose problem is undefined drop out. The names keep the order of the result, and
  // toEqual compares that too.
  const found = Object.entries(problems).flatMap(([field, problem]) => (problem ? [field] : []));
  expect(found).toEqual(wrong);
});

test('an account that signs in by e-mail has no number of its own, its contacts do', () => {
  const info = { loginEmail: 'a@b.in' };
  expect(contactFields('PRIMARY_EDIT', info).shown).not.toContain('mobile');
  expect(contactFields('ADD', info).shown).toContain('mobile');
  expect(contactValues({ mobile: 'null' }).mobile).toBe('');
});
