/*
 * Sends the contact form's question to the server and turns the outcome into store actions.
 * Success resets the form's state and shows a snack bar, failure stores the error. The analytics
 * event follows only once the server has taken the question.
 */
import { EVENT_TYPES } from '../../analytics/analyticsEvents';
import { recordEvent } from '../../analytics/recordEvent';
import { SOME_ERROR } from '../../core/api/apiCall';
import { consent, handleRequest } from '../../core/api/handleRequest';
import { SCREEN_NAMES } from '../../core/Constants';
import SnackBarActions from '../../core/store/SnackBarSlice';
import type { SupportEndpoints } from '../supportEndpoints';
import ContactUsActions from './contactUsSlice';

/** Sends a question to the support team. */
export function* queryRequest(
  api: SupportEndpoints,
  action: ReturnType<typeof ContactUsActions.queryRequest>,
) {
  const { payload } = action;
  const { error } = yield* handleRequest(action, {
    ask: () => api.submitQuery(payload),
    read: consent,
    succeeded: () => [
      ContactUsActions.querySuccess(),
      SnackBarActions.show('Your query is successfully submitted!'),
    ],
    failed: ContactUsActions.queryFailure,
    fallback: SOME_ERROR,
  });
  // A failure has been dispatched by now, so the event counts delivered questions alone.
  if (error !== undefined) return;
  // Not waited for. The phone is undefined where `contactQuery` left it out.
  void recordEvent(EVENT_TYPES.CONTACTED, {
    Query: payload.query,
    'Contact Phone': payload.phoneNumber,
    Name: payload.name,
    Email: payload.email,
    Company: payload.company,
    Screen: SCREEN_NAMES.CONTACT_US,
  });
}
