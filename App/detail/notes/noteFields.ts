import type { InputModeOptions } from 'react-native';
import type { AppUserInfo } from '../../accounts/accountTypes';
import { type TextMap, withoutKeys } from '../../core/textMap';

/** A field of the notes that a user keeps on a tender. */
export interface UserNoteField {
  readonly label: string;
  readonly placeHolder: string;
  /** Under which the note keeps its text. */
  readonly key: string;
  /** The most characters. */
  readonly limit?: number;
  readonly type?: string;
}

const SHORT = 80;

const field = (label: string, placeHolder: string, key: string, limit = SHORT): UserNoteField => ({
  label,
  placeHolder,
  key,
  limit,
});

export const DEFAULT_USER_NOTE_MAPPING: readonly UserNoteField[] = [
  field('Partners', 'Enter partners', 'partners'),
  field('Payment Type', 'Enter payment type', 'paymentType'),
  field('Bank Certificate Amount', 'Enter bank certificate amount', 'bankCertificateAmount'),
  field('Bank Guarantee Amount', 'Enter bank guarantee amount', 'bankGuaranteeAmount'),
  field('Additional Info 1', 'Enter additional Info 1', 'info1'),
  field('Additional Info 2', 'Enter additional Info 2', 'info2'),
  field('Additional Info 3', 'Enter additional Info 3', 'info3'),
  field('Additional Info 4', 'Enter additional Info 4', 'info4'),
  field('Remarks', 'Enter Remarks', 'remarks', 250),
];

/** The fields that the server chose for the account, else those that everybody has. */
export const noteFieldsOf = ({
  userNoteMapping = [],
}: Pick<AppUserInfo, 'userNoteMapping'> = {}): readonly UserNoteField[] => {
  const own = userNoteMapping.flatMap(({ key, label = '', placeHolder = '', ...limits }) =>
    key ? [{ key, label, placeHolder, ...limits }] : [],
  );
  return own.length > 0 ? own : DEFAULT_USER_NOTE_MAPPING;
};

/** Holds more than fits on a line. */
export const isLongField = ({ limit = Number.POSITIVE_INFINITY }: UserNoteField): boolean =>
  limit > SHORT;

const BANK_AMOUNTS = ['bankCertificateAmount', 'bankGuaranteeAmount'];

/** The keyboard that fits what the field is for. */
export const keyboardOf = ({ key, type }: UserNoteField): InputModeOptions => {
  if (BANK_AMOUNTS.includes(key) || type === 'amount' || type === 'number') return 'decimal';
  return type === 'url' ? 'url' : 'text';
};

export type UserNote = TextMap<string>;

/** Whether the user has written anything; the tender's id alone is no note. */
export const isBlankNote = (note: UserNote = {}): boolean =>
  Object.values(withoutKeys(note, ['tenderId'])).every((text) => !text.trim());
