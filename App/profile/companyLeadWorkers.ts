import { select } from 'typed-redux-saga';
import { recordEvent } from '../analytics/recordEvent';
import { SOME_ERROR } from '../core/api/apiCall';
import { handleRequest } from '../core/api/handleRequest';
import { createOnce, ifHeld } from '../core/api/madeOnce';
import { SCREEN_NAMES } from '../core/Constants';
import type { AppState } from '../core/store/AppState';
import type { Awaited } from '../core/store/slices';
import { systemName } from '../platform/device/deviceInfo';
import type { ProfileEndpoints } from './profileEndpoints';
import ProfileActions, { type CompanyLeadMode } from './profileSlice';
import type { CompanyContacts, CompanyLead } from './profileTypes';

/** A failure leaves the contacts known so far. */
export function* getCompanyLead(api: ProfileEndpoints, action: Awaited) {
  yield* handleRequest(action, {
    ask: api.getCompanyLead,
    read: (answer) => answer?.companyLeadDtoList ?? [],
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

const once = createOnce<CompanyContacts>();

const addContact = (api: ProfileEndpoints, lead: CompanyLead) =>
  once(JSON.stringify(lead), {
    ask: () => api.saveCompanyLead(lead),
    find: () =>
      ifHeld(api.getCompanyLead(), (answer) =>
        Boolean(
          answer?.companyLeadDtoList?.some((known) =>
            FIELDS.every((field) => (known[field] ?? '') === (lead[field] ?? '')),
          ),
        ),
      ),
  });

/** Adds, changes or removes a contact. The server answers with those that there are then. */
export function* saveCompanyLead(
  api: ProfileEndpoints,
  action: ReturnType<typeof ProfileActions.saveCompanyLead>,
) {
  const { companyLead: lead, mode } = action;
  const isRemoval = mode === 'DELETE_SECONDARY';
  const save = mode === 'ADD' ? addContact(api, lead) : () => api.saveCompanyLead(lead);
  const known = yield* select(({ profile }: AppState) => profile.companyLeadDtoList);
  const { value: contacts } = yield* handleRequest(action, {
    ask: () => (isRemoval ? api.deleteCompanyLead(lead) : save()),
    read: (answer) => answer?.companyLeadDtoList ?? [],
    succeeded: (answered) => {
      if (answered.length) return ProfileActions.setCompanyLead(answered);
      return isRemoval
        ? ProfileActions.setCompanyLead(
            known.filter(({ companyLeadId }) => companyLeadId !== lead.companyLeadId),
          )
        : ProfileActions.getCompanyLead();
    },
    fallback: SOME_ERROR,
    tellsFailure: !action.reject,
  });
  if (contacts) recordChange(lead, mode);
}
