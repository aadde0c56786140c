/*
 * Builds the addresses of single tenders in two shapes. The first three exported functions put the
 * escaped id below a root that holds the host and depends on the mode. `getTender` writes a path
 * below an authority's list instead, and that path has a host only when the caller passes one.
 */
import { getFeUrl } from '../../core/getFeUrl';
import { isResultsMode, TENDER_ENTITY, type TenderMode } from '../tenderModes';
import { textToSlug, textToStateSlug } from './webSlugs';

/**
 * A mode without a prefix of its own falls back to "contracts".
 */
const detailRoot = (mode: TenderMode): string =>
  `${getFeUrl()}/${TENDER_ENTITY()[mode].detailPageUrlPrefix ?? 'contracts'}`;

/** `suffix` is a whole query, with its "?". */
export const getTenderDetailUrl = (id: string, mode: TenderMode, suffix = ''): string =>
  `${detailRoot(mode)}/detail/${encodeURIComponent(id)}${suffix}`;

export const getSubmitInterestUrlForTenders = (id: string, mode: TenderMode): string =>
  `${detailRoot(mode)}/user-interest/${encodeURIComponent(id)}`;

export const getSubmitQueryUrlForTenders = (id: string, mode: TenderMode): string =>
  `${detailRoot(mode)}/user-query/${encodeURIComponent(id)}`;

interface DetailParts {
  readonly tenderMode: TenderMode;
  readonly state?: string;
  readonly authority?: string;
  readonly tenderId?: string;
  readonly bidAwardId?: string;
  readonly host?: string;
  readonly subType?: string;
  readonly keywords?: readonly string[];
}

/** The path of a detail page below the list of its authority; the home page for one without. */
export const getTender = ({
  tenderMode,
  state = '-',
  authority = '-',
  tenderId,
  bidAwardId,
  host = '',
  subType = 'detail',
  keywords = [],
}: DetailParts): string => {
  // The other id is ignored: a result that has only a `tenderId` goes to the home page.
  const id = isResultsMode(tenderMode) ? bidAwardId : tenderId;
  // "-" stands for no name. The slug can also come out empty when all characters are dropped,
  // which the next line catches too.
  const authoritySlug = authority === '-' ? null : textToSlug(authority);
  if (!authoritySlug || !id) return '/';
  // A missing state, or one whose slug is empty, gives "all-tenders".
  const stateSlug = (state !== '-' && textToStateSlug(state)) || 'all';
  // Joined before it is escaped, so the commas are escaped too: road and bridge become
  // "road%2Cbridge".
  const query = keywords.length ? `?keywords=${encodeURIComponent(keywords.join(','))}` : '';
  const prefix = TENDER_ENTITY()[tenderMode].listPageUrlPrefix ?? '';
  return `${host}${prefix}/${stateSlug}-tenders/${authoritySlug}/${subType}-${encodeURIComponent(id)}${query}`;
};
