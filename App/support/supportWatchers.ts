import { untilSignOut } from '../accounts/session/untilSignOut';
import { on, type Watcher } from '../core/store/watchers';
import { ContactUsTypes } from './contactUs/contactUsSlice';
import { queryRequest } from './contactUs/contactUsWorkers';
import { ReportMissingTypes } from './reports/reportMissingSlice';
import {
  fetchCountrySuggestions,
  fetchSuggestions,
  reportError,
  reportMissingDocument,
  reportMissingTenders,
} from './reports/reportWorkers';
import type { SupportEndpoints } from './supportEndpoints';

/** What users tell the people behind the app. */
export const supportWatchers = (api: SupportEndpoints): readonly Watcher[] => [
  untilSignOut([
    on(ReportMissingTypes.REPORT_MISSING, 'every', (action) => reportMissingTenders(api, action)),
    on(ReportMissingTypes.REPORT_MISSING_DOCUMENT, 'every', (action) =>
      reportMissingDocument(api, action),
    ),
    on(ReportMissingTypes.REPORT_ERROR, 'every', (action) => reportError(api, action)),
    on(ReportMissingTypes.FETCH_AUTHORITY_SUGGESTIONS, 'latest', (action) =>
      fetchSuggestions(api, action),
    ),
    on(ReportMissingTypes.FETCH_COUNTRY_SUGGESTIONS, 'latest', (action) =>
      fetchCountrySuggestions(api, action),
    ),
    on(ContactUsTypes.QUERY_REQUEST, 'every', (action) => queryRequest(api, action)),
  ]),
];
