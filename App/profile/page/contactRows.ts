import type { AppUserInfo } from '../../accounts/accountTypes';
import type { CompanyLead } from '../profileTypes';
import type { ProfileRow } from './overviewRows';

/** Some older records hold the word in place of a number. */
export const numberOf = (mobile = ''): string => (mobile === 'null' ? '' : mobile);

/** A user who signs in by e-mail may have no number at all. */
export const isShowContact = (mobile?: string, loginEmail?: string): boolean =>
  !loginEmail || numberOf(mobile) !== '';

export const contactRows = (contact: CompanyLead): readonly ProfileRow[] => [
  { label: 'Designation', value: contact.designation || '-' },
  { label: 'Person Name', value: contact.name || '-' },
  { label: 'Contact Number', value: numberOf(contact.mobile) || '-' },
  { label: 'Email', value: contact.email || '-' },
];

/** The user's own rows say what has been checked. */
export const ownContactRows = (info: AppUserInfo): readonly ProfileRow[] =>
  contactRows(info).flatMap((row) => {
    if (row.label === 'Email')
      return { ...row, badge: info.emailVerified ? 'Verified' : undefined };
    if (row.label !== 'Contact Number') return row;
    const badge = numberOf(info.mobile) && 'Primary & Verified';
    return isShowContact(info.mobile, info.loginEmail) ? { ...row, badge } : [];
  });

/** How the question whether to remove a contact names it. */
export const contactTitle = ({ designation, name, mobile }: CompanyLead): string =>
  [[designation, name].filter(Boolean).join('. '), numberOf(mobile)].filter(Boolean).join(' - ');
