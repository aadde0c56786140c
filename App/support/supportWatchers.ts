import { untilSignOut } from '../accounts/untilSignOut';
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
    on(ReportMissingTypes.REPORT_MISSING, 'every', reportMissingTenders, api),
    on(ReportMissingTypes.REPORT_MISSING_DOCUMENT, 'every', reportMissingDocument, api),
    on(ReportMissingTypes.REPORT_ERROR, 'every', reportError, api),
    on(ReportMissingTypes.FETCH_AUTHORITY_SUGGESTIONS, 'latest', fetchSuggestions, api),
    on(ReportMissingTypes.FETCH_COUNTRY_SUGGESTIONS, 'latest', fetchCountrySuggestions, api),
  ]),
  on(ContactUsTypes.QUERY_REQUEST, 'every', queryRequest, api),
];
