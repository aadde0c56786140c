/*
 * Builds the titles and messages that users share for tenders, results, contracts and the app.
 * Each builder works from a record, a mode and the settings passed in, and collects lines that are
 * joined at the end, so a missing detail leaves no gap. The record builders return undefined where
 * the page address can't be made, and callers have to check for that. The figures and download
 * links come from the remote settings laid over the initial ones.
 */
import { getFeUrl } from '../../core/getFeUrl';
import { INITIAL_STATE, type ShareConfig } from '../../core/misc/remoteRecords';
import { getTenderDetailUrl } from '../addresses/webDetailAddresses';
import { getAmountString, getCurrency } from '../filters/amounts/amountTexts';
import type { ListRecord } from '../records/listRecords';
import { lineOfText } from '../records/markupTexts';
import {
  getBidAwardContractPeriodString,
  getClosingDate,
  getDateString,
  getLocationString,
  getPurchaserName,
  isCancelled,
} from '../records/recordHelpers';
import { isGlobalMode, isResultsMode, TENDER_ENTITY, type TenderMode } from '../tenderModes';

/** What the texts say of the app, from the remote settings, and to whom. */
export interface ShareSettings {
  /**
   * May be absent; figures then uses the initial settings alone.
   */
  readonly config?: ShareConfig;
  readonly isIndianUser: boolean;
  readonly isIos: boolean;
}

interface ShareText {
  readonly title: string;
  readonly message: string;
}

const figures = (config: ShareConfig | undefined) => {
  // The order of the spreads matters: a remote value replaces the initial one key by key, and an
  // undefined config adds nothing.
  const given = { ...INITIAL_STATE.shareConfig, ...config };
  return {
    ...given,
    perDay: `${given.numberOftenderPerDay}${given.numberOftenderPerDaySuffix}`,
    authorities: `${given.numberOfAuthorities}${given.numberOfAuthoritiesSuffix}`,
  };
};

const labels = (mode: TenderMode, { isIndianUser }: ShareSettings) => {
  // The wording depends on the reader as well as the mode: 'GLOBAL_TENDERS' is 'global tender' for
  // an Indian user and 'tender' for others. It is lower-cased because it stands in mid-sentence.
  const { singular, plural } = TENDER_ENTITY(isIndianUser)[mode];
  return { singular: singular.toLowerCase(), plural: plural.toLowerCase() };
};

const invitation = (mode: TenderMode, settings: ShareSettings): string => {
  // The rest pattern keeps the other settings in links, from which the link for the platform is
  // picked.
  const { perDay, authorities, ...links } = figures(settings.config);
  const link = settings.isIos ? links.shareTenderAppLinkIos : links.shareTenderAppLinkAndroid;
  const agencies = isGlobalMode(mode)
    ? 'Multi-funding agencies from many countries'
    : 'State/Govt authorities';
  return `Get Corvanite- India’s platform to discover ${perDay} business ${labels(mode, settings).plural}/day from ${authorities} ${agencies}. Download now ${link} for free subscription`;
};

/**
 * Starts with a question mark, so it has to follow an address that has no query of its own.
 */
const campaign = ({ isIos }: Pick<ShareSettings, 'isIos'>): string =>
  `?utm_source=${isIos ? 'ios' : 'droid'}&utm_medium=app&utm_campaign=share&utm_content=share-tender`;

const locationLines = (item: ListRecord, mode: TenderMode): readonly string[] => {
  // The mode decides which part of the place is named, such as the country for a global tender. An
  // empty text adds no line.
  const location = getLocationString(item, mode);
  return location ? [`Location: ${location}`] : [];
};

const detailLines = (item: ListRecord, mode: TenderMode): readonly string[] => {
  const isResult = isResultsMode(mode);
  // Holds the figure itself, not a boolean. When it is missing or zero, the whole amount line is
  // dropped instead of showing an empty amount.
  const hasAmount = isResult ? item.contractAmount : item.value;
  const amount = getAmountString(item.value || item.contractAmount, mode, getCurrency(item));
  return [
    ...(hasAmount ? [`${isResult ? 'Contract' : 'Tender'} Amount: ${amount}`] : []),
    ...(isResult
      ? [
          `Contract Date: ${getDateString(item.contractDate)}`,
          `Contract Period: ${getBidAwardContractPeriodString(item)}`,
        ]
      : [
          `Opening Date: ${getDateString(item.postingDate)}`,
          `Closing Date: ${isCancelled(item) ? 'Cancelled' : getDateString(getClosingDate(item))}`,
        ]),
  ];
};

/** Nothing for a record without an id, which has no page to link to. */
export const tenderShareText = (
  item: ListRecord,
  mode: TenderMode,
  settings: ShareSettings,
): ShareText | undefined => {
  // The award id comes first, so a result that also carries the id of its tender links to its own
  // page.
  const id = item.bidAwardId || item.tenderId;
  if (!id) return undefined;
  const name = `${getPurchaserName(item)} ${labels(mode, settings).singular}`;
  // The empty string becomes a blank line under the heading; helpers that return an empty array
  // leave no line at all.
  return {
    title: `View ${name} on Corvanite`,
    message: [
      `View ${name} @Corvanite ${getTenderDetailUrl(id, mode, campaign(settings))}`,
      '',
      ...locationLines(item, mode),
      ...detailLines(item, mode),
      invitation(mode, settings),
    ].join('\n'),
  };
};

/** The public page of a contract. */
const contractPage = (
  { contractorName = '', contractId = '' }: ListRecord,
  settings: Pick<ShareSettings, 'isIos'>,
): string => {
  // Spaces become hyphens before encoding, which would otherwise turn them into %20. 'Rao & Sons /
  // Pune' becomes 'rao-&-sons-/-pune' and then 'rao-%26-sons-%2F-pune', so a slash in a name can't
  // start a new path segment.
  const slug = encodeURIComponent(contractorName.replaceAll(' ', '-').toLowerCase());
  // The id is lower-cased for the address only: 'AB12' gives 'detail-ab12'.
  const page = `/all-contracts/${slug}/detail-${encodeURIComponent(contractId.toLowerCase())}`;
  return getFeUrl() + page + campaign(settings);
};

export const contractShareText = (
  item: ListRecord,
  mode: TenderMode,
  settings: ShareSettings,
): ShareText | undefined => {
  const { contractorName, contractId } = item;
  // Stricter than for tenders: the name is needed too, as it stands in the heading and in the page
  // address.
  if (!contractorName || !contractId) return undefined;
  const name = `${contractorName} ${labels(mode, settings).singular}`;
  // The opening date falls back to the day of creation only when startDate is null or undefined.
  // The line with a single space sets the invitation apart from the details.
  return {
    title: `View ${name} on Corvanite`,
    message: [
      `View ${name} @Corvanite ${contractPage(item, settings)}`,
      '',
      ...locationLines(item, mode),
      `Contract Amount: ${getAmountString(item.contractAmount, undefined, getCurrency(item))}`,
      `Opening Date: ${getDateString(item.startDate ?? item.dateCreated)}`,
      `Closing Date: ${getDateString(item.endDate)}`,
      ' ',
      invitation(mode, settings),
    ].join('\n'),
  };
};

/** What its owner tells of a contract. One without an id has no page yet. */
export const ownContractShareText = (item: ListRecord, settings: Pick<ShareSettings, 'isIos'>) =>
  item.contractId
    ? {
        title: 'Hi\nCheck this Contract on Corvanite\n',
        message: `Requirement:${item.contractClassification ?? ''}\nWork Description:${lineOfText(item.workDescription ?? '')}\nLink:\n`,
        url: contractPage(item, settings),
      }
    : undefined;

export const appShareText = ({ config, isIos }: ShareSettings): ShareText => {
  // These links belong to sharing the app; the invitation under a tender uses a separate pair.
  const { perDay, authorities, shareAppLinkIos, shareAppLinkAndroid } = figures(config);
  return {
    title: 'Download Corvanite - free subscription',
    message: `Download Corvanite- India’s platform to discover ${perDay} business tenders/day from ${authorities} State/Govt authorities.\nFree subscription ${isIos ? shareAppLinkIos : shareAppLinkAndroid}`,
  };
};
