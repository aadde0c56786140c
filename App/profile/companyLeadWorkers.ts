import { select } from 'typed-redux-saga';
import { recordEvent } from '../analytics/recordEvent';
import { SOME_ERROR } from '../core/api/apiCall';
import { handleRequest } from '../core/api/handleRequest';
import { preventDuplicates } from '../core/api/preventDuplicates';
import { withPayload } from '../core/api/reply';
import { SCREEN_NAMES } from '../core/Constants';
import type { AppState } from '../core/store/AppState';
import { appStore } from '../core/store/processSlots';
import type { Awaited } from '../core/store/slices';
import { systemName } from '../platform/device/deviceInfo';
import type { ProfileEndpoints } from './profileEndpoints';
import ProfileActions, { type CompanyLeadMode } from './profileSlice';
import type { CompanyLead } from './profileTypes';

const contactsOf = ({ profile }: AppState) => profile.companyLeadDtoList;

/** A failure leaves the contacts known so far, and so does an answer without anything. */
export function* getCompanyLead(api: ProfileEndpoints, action: Awaited) {
  const known = yield* select(contactsOf);
  yield* handleRequest(action, {
    ask: api.getCompanyLead,
    read: (answer = { companyLeadDtoList: known }) => answer.companyLeadDtoList ?? [],
    succeeded: ProfileActions.setCompanyLead,
    fallback: SOME_ERROR,
  });
}

const recordChange = (lead: CompanyLead, mode: CompanyLeadMode): void => {
  void recordEvent('COMPANY_CONTACTS', {
    'Flow action': mode === 'DELETE_SECONDARY' ? 'Deleted' : 'Updated',
    Screen: SCREEN_NAMES.PROFILE,
    Name: lead.name,
    Phone: lead.mobile ?? '',
    Platform: systemName().toLowerCase(),
    Designation: lead.designation,
    Email: lead.email ?? '',
  });
};

const FIELDS = ['name', 'mobile', 'email', 'designation'] as const;

const isAlike =
  (one: CompanyLead, fields: readonly (typeof FIELDS)[number][] = FIELDS) =>
  (other: CompanyLead): boolean =>
    fields.every((field) => (one[field] ?? '') === (other[field] ?? ''));

const listed = (): readonly CompanyLead[] => appStore().getState().profile.companyLeadDtoList;

interface NewContact {
  readonly lead: CompanyLead;
  readonly form?: string;
}

/**
 * A user who adds a contact that couldn't be added corrects all of it, or begins anew with the
 * name.
 */
const once = preventDuplicates<NewContact, CompanyLead>({
  isSame: (one, other) =>
    (one.form !== undefined && one.form === other.form) || isAlike(one.lead, ['name'])(other.lead),
  isSeen: ({ companyLeadId }) => listed().some((known) => known.companyLeadId === companyLeadId),
});

/** One that is in the list just as it was typed isn't wanted twice: its form may still be filled in. */
const addContact = (api: ProfileEndpoints, { lead, form }: NewContact) =>
  once(
    { lead, form },
    {
      find: async (lost) => {
        const reply = await api.getCompanyLead();
        const held = reply.data?.data?.companyLeadDtoList?.filter((known) =>
          lost.some((one) => isAlike(one.lead)(known)),
        );
        return withPayload(reply, held);
      },
      ask: (held = listed().find(isAlike(lead))) =>
        api.saveCompanyLead({ ...lead, companyLeadId: held?.companyLeadId }),
    },
  );

/** Adds, changes or removes a contact. The server answers with those that there are then. */
export function* saveCompanyLead(
  api: ProfileEndpoints,
  action: ReturnType<typeof ProfileActions.saveCompanyLead>,
) {
  const { companyLead: lead, mode, form, changed } = action;
  const isRemoval = mode === 'DELETE_SECONDARY';
  const isMadeOnHeld = changed !== undefined && mode === 'SECONDARY_EDIT';
  const edit = (contacts: readonly CompanyLead[] = []) => {
    const stored = contacts.find(({ companyLeadId }) => companyLeadId === lead.companyLeadId);
    // What becomes of one that was removed elsewhere the server says.
    return api.saveCompanyLead((stored && changed?.(stored)) ?? lead);
  };
  const add = addContact(api, { lead, form });
  const known = yield* select(contactsOf);
  const { value: contacts } = yield* handleRequest(action, {
    fetch: isMadeOnHeld ? api.getCompanyLead : undefined,
    known: { companyLeadDtoList: known },
    ask: (held) => {
      if (isRemoval) return api.deleteCompanyLead(lead);
      return mode === 'ADD' ? add() : edit(held?.companyLeadDtoList);
    },
    read: (answer) => answer?.companyLeadDtoList ?? [],
    succeeded: (answered) => {
      if (answered.length) return ProfileActions.setCompanyLead(answered);
      return isRemoval
        ? ProfileActions.setCompanyLead(
            known.filter(({ companyLeadId }) => companyLeadId !== lead.companyLeadId),
          )
        : ProfileActions.getCompanyLead();
    },
    // A new contact that the user has seen would be made again.
    unanswered: isMadeOnHeld ? [ProfileActions.getCompanyLead()] : [],
    fallback: SOME_ERROR,
    tellsFailure: !action.reject,
  });
  if (contacts) recordChange(lead, mode);
}
