import { getFeUrl } from '../../core/getFeUrl';
import { kindWord, LIST_KINDS } from '../../core/listKinds';
import type { AppState } from '../../core/store/AppState';
import { appStore } from '../../core/store/processSlots';
import { joinValues } from '../../core/valueList';
import { DEFAULT_SORT } from '../lists/defaultSearch';
import { tenderSearchRequest } from '../lists/tenderSearchRequest';
import { currentSelectedTenderTypeSelector, getSafeSeacrh } from '../slice/tendersSelectors';
import {
  isAnyContractMode,
  isGlobalMode,
  isIndianTendersMode,
  TENDER_ENTITY,
  type TenderMode,
} from '../tenderModes';
import { PATH_FILTERS } from './pathFilters';
import { slugToText, textToSlug, textToStateSlug } from './webSlugs';

/** Contracts have lists of their own on the web, which take their filters in the query only. */
const contractLists = (mode: TenderMode): string =>
  mode === 'CONTRACTS' ? '/all-contracts' : '/account/contracts';

const listPrefix = (mode: TenderMode): string =>
  isAnyContractMode(mode) ? contractLists(mode) : (TENDER_ENTITY()[mode].listPageUrlPrefix ?? '');

/** A filter of a link. Only the "|" between two values stays as it is. */
const writeFilter = (key: string, values: readonly string[]): string =>
  `filter=${encodeURIComponent(key)}:${encodeURIComponent(joinValues(values)).replaceAll('%7C', '|')}`;

type PartName = keyof typeof PATH_FILTERS;

interface ListParts extends Partial<Readonly<Record<PartName, string>>> {
  readonly tenderMode: TenderMode;
  readonly tab?: string;
  readonly page?: number;
}

type Spelling = readonly [part: PartName, toSlug: typeof textToSlug, suffix: string];

const STATE: Spelling = ['state', textToStateSlug, '-tenders'];

/** How a path spells the parts of a name, in their order. Without a topic it says "all-tenders". */
const INDIAN = {
  topics: [['keyword', textToStateSlug, '-tender'], STATE],
  others: [
    ['authority', textToSlug, ''],
    ['city', textToSlug, '-city'],
  ],
} satisfies { readonly [group: string]: readonly Spelling[] };

const GLOBAL = {
  topics: [
    ['keyword', textToStateSlug, '-tender'],
    ['geoRegion', textToStateSlug, '-geo-region-tenders'],
    ['politicalRegion', textToStateSlug, '-political-region-tenders'],
  ],
  others: [
    ['country', textToStateSlug, '-country'],
    ['authority', textToSlug, ''],
    ['mfa', textToStateSlug, '-mfa'],
  ],
} satisfies { readonly [group: string]: readonly Spelling[] };

const EVERYWHERE: readonly Spelling[] = [
  ['procurementSource', textToSlug, '-procurement-source'],
  ['procurementType', textToSlug, '-procurement-type'],
  ['category', textToSlug, '-category'],
];

/** Some names come with "_" in place of their blanks, and "-" stands for none. */
const nameOf = (parts: ListParts, part: PartName): string =>
  parts[part] === '-' ? '' : (parts[part]?.replaceAll('_', ' ').trim() ?? '');

/** "Nagpur Smart City" would be read as a town. */
const OTHER_PART = /-(?:city|country|category|mfa|tenders?|procurement-(?:source|type))$/;

/** These are read in whatever capitals. */
const WITHOUT_CAPITALS: readonly PartName[] = ['keyword', 'procurementSource', 'procurementType'];

/**
 * A slug drops the letters of other alphabets and all capitals: "SAS Nagar" would come back as "Sas
 * Nagar". A town's path needs its state.
 */
const isForPath = (parts: ListParts, [part, toSlug]: Spelling): boolean => {
  const name = nameOf(parts, part);
  if (isAnyContractMode(parts.tenderMode) || !/^[ -~]*$/.test(name)) return false;
  if (!WITHOUT_CAPITALS.includes(part) && slugToText(toSlug(name)) !== (name || null)) return false;
  if (part === 'city') return nameOf(parts, 'state') !== '' && isForPath(parts, STATE);
  return part !== 'authority' || !OTHER_PART.test(textToSlug(name) ?? '');
};

/** The web address of a list by the parts of its name. What the path can't say stands in the query. */
export const getTenderListUrl = (parts: ListParts): string => {
  const { tenderMode, tab = 'active', page = 0 } = parts;
  const root = getFeUrl() + listPrefix(tenderMode);
  const end = [tab.toLowerCase(), ...(page >= 1 ? [`tender-page-${page}`] : [])];
  const { topics, others } = isGlobalMode(tenderMode) ? GLOBAL : INDIAN;
  const spell = (spellings: readonly Spelling[]) =>
    spellings.flatMap((spelling) => {
      const [part, toSlug, suffix] = spelling;
      const slug = isForPath(parts, spelling) && toSlug(nameOf(parts, part));
      return slug ? [slug + suffix] : [];
    });
  const topic = spell(topics);
  const path = [
    root,
    ...(topic.length || isAnyContractMode(tenderMode) ? topic : ['all-tenders']),
    ...spell([...others, ...EVERYWHERE]),
    ...end,
  ].join('/');
  const query = [...topics, ...others, ...EVERYWHERE]
    .filter((spelling) => nameOf(parts, spelling[0]) && !isForPath(parts, spelling))
    .map(([part]) => writeFilter(PATH_FILTERS[part], [nameOf(parts, part)]));
  return query.length ? `${path}?${query.join('&')}` : path;
};

export const getPreferredTendersUrl = ({ tenderMode }: Pick<ListParts, 'tenderMode'>): string => {
  const lists: { readonly [Mode in TenderMode]?: string } = {
    TENDERS_RESULTS: 'tender-results',
    GLOBAL_TENDERS: 'global-tenders/all-tenders',
    GLOBAL_TENDERS_RESULTS: 'global-tender-results',
  };
  return `${getFeUrl()}/preferences/${lists[tenderMode] ?? 'all-tenders'}/active`;
};

/**
 * The address of the list on screen with its filters, as `makeQueryFilter` reads them. With `isApi`
 * it names the request for the page instead, without the host.
 */
export const makeCompleteFilterUrl = (
  isApi = false,
  { tenders }: Pick<AppState, 'tenders'> = appStore().getState(),
): string => {
  const { tenderMode, passthroughFilters, archivedYear } = tenders;
  const type = currentSelectedTenderTypeSelector(tenders);
  const search = getSafeSeacrh(tenders, { tenderType: type });
  const request = tenderSearchRequest({
    year: archivedYear,
    ...search,
    passthroughFilters,
    tenderMode,
    type,
  });
  const filters = Object.entries(request.filter ?? {})
    .map(([key, values]) => `${writeFilter(key, values)}&`)
    .join('');
  const isPlain = isAnyContractMode(tenderMode) || (isApi && !isIndianTendersMode(tenderMode));
  const path = `${listPrefix(tenderMode)}${isPlain ? '' : '/all-tenders'}/${kindWord(type)}?${filters}`;
  if (!isApi) {
    const sort = request.sort === DEFAULT_SORT ? '' : `sort=${request.sort}&`;
    const year = type === 'archived' ? `year=${archivedYear}&` : '';
    return getFeUrl() + path + sort + year;
  }
  const { year, pageNumber, pageSize, tenderEntity } = request;
  return `${path}year=${year}&pageNumber=${pageNumber}&pageSize=${pageSize}&tenderEntity=${tenderEntity}&tenderType=${LIST_KINDS[type].serverName}`;
};
