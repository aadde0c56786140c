import type { ComponentType } from 'react';
import { ContractOverview } from '../contracts/page/ContractOverview';
import { CalledUsers, InterestedUsers } from '../contracts/page/ContractResponders';
import { WORKFLOW_STATUS } from '../core/workflowStatus';
import { ReminderBar } from '../notifications/reminders/ReminderBar';
import type { ListRecord } from '../tenders/records/listRecords';
import type { TenderMode } from '../tenders/tenderModes';
import type { SectionTab } from '../ui/tabs/sectionTabs';
import { BottomPromoBanner, TopPromoBanner } from './banners/PromoBanner';
import { SubmitInterestBanner } from './banners/SubmitInterestBanner';
import { BOQBox } from './boq/BOQBox';
import { BidderDetailsBox } from './boxes/BidderDetailsBox';
import { Costs } from './boxes/Costs';
import { Disclaimer } from './boxes/Disclaimer';
import { DocumentsBox } from './boxes/DocumentsBox';
import { RelatedTenders } from './boxes/RelatedTenders';
import { ResultStages, TenderResultStages } from './boxes/ResultStages';
import { TenderResult } from './boxes/TenderResult';
import { Description, EvaluationCriteria } from './boxes/textBoxes';
import { TenderContacts } from './contacts/TenderContacts';
import { Corrigendum } from './corrigenda/Corrigendum';
import type { BoxProps } from './frame/boxProps';
import { ContractHead, OwnContractHead, ResultHead, TenderHead } from './head/heads';
import { EvaluationNotes } from './notes/EvaluationNotes';

export interface BoxEntry {
  /** Draws nothing where the record has nothing for it. */
  readonly Box: ComponentType<BoxProps>;
  /** Shows before the full record has arrived, with what the row of the list knows. */
  readonly isEarly?: true;
}

/**
 * What a tab leads to. Without a tab, the boxes belong to the one before, and show what stands
 * around the record.
 */
interface DetailSection {
  readonly tab?: string;
  /** Stands behind the tab, once it is known. */
  readonly countOf?: (record: ListRecord) => number | undefined;
  readonly boxes: readonly BoxEntry[];
}

interface DetailPage {
  /** Above the tabs. */
  readonly head: readonly BoxEntry[];
  readonly sections: readonly DetailSection[];
  /** Only the section of the selected tab is on the page; elsewhere the tabs lead down a long one. */
  readonly hasExclusiveTabs?: true;
  /** The main actions stand at the foot of the page, too. */
  readonly hasFloatingBar?: true;
}

const DOCUMENTS: DetailSection = { tab: 'Documents', boxes: [{ Box: DocumentsBox }] };

const TENDER_HEAD: readonly BoxEntry[] = [
  { Box: ReminderBar, isEarly: true },
  { Box: TenderHead, isEarly: true },
];

/** How the overview of every tender begins. */
const TENDER_OVERVIEW: readonly BoxEntry[] = [
  { Box: Costs, isEarly: true },
  { Box: Description, isEarly: true },
  { Box: Corrigendum },
];

/** They come after all that the record itself says. */
const ADVERTS: readonly BoxEntry[] = [
  { Box: SubmitInterestBanner },
  { Box: TopPromoBanner },
  { Box: BottomPromoBanner },
];

const INDIAN_TENDER: DetailPage = {
  hasFloatingBar: true,
  head: TENDER_HEAD,
  sections: [
    {
      tab: 'Overview',
      boxes: [...TENDER_OVERVIEW, { Box: TenderContacts }],
    },
    DOCUMENTS,
    { tab: 'BOQ', boxes: [{ Box: BOQBox }] },
    { tab: 'Notes', boxes: [{ Box: EvaluationNotes }] },
    { tab: 'Result', boxes: [{ Box: TenderResult }, { Box: TenderResultStages }] },
    { boxes: [{ Box: RelatedTenders }, ...ADVERTS, { Box: Disclaimer }] },
  ],
};

const GLOBAL_TENDER: DetailPage = {
  hasFloatingBar: true,
  head: TENDER_HEAD,
  sections: [
    {
      tab: 'Overview',
      boxes: [...TENDER_OVERVIEW, { Box: EvaluationCriteria }, { Box: TenderContacts }],
    },
    DOCUMENTS,
    { boxes: [...ADVERTS, { Box: Disclaimer }] },
  ],
};

const RESULT: DetailPage = {
  head: [{ Box: ResultHead, isEarly: true }],
  sections: [
    {
      tab: 'Overview',
      boxes: [{ Box: ResultStages }, { Box: TenderContacts }],
    },
    { tab: 'AOC Documents', boxes: [{ Box: DocumentsBox }] },
    { tab: 'Bidders', boxes: [{ Box: BidderDetailsBox }] },
    { boxes: [...ADVERTS, { Box: Disclaimer }] },
  ],
};

const CONTRACT: DetailPage = {
  hasFloatingBar: true,
  head: [{ Box: ContractHead, isEarly: true }],
  sections: [
    { tab: 'Overview', boxes: [{ Box: ContractOverview, isEarly: true }, { Box: TenderContacts }] },
    DOCUMENTS,
    { boxes: [{ Box: Disclaimer }] },
  ],
};

const OWN_CONTRACT: DetailPage = {
  hasExclusiveTabs: true,
  head: [{ Box: OwnContractHead, isEarly: true }],
  sections: [
    { tab: 'Called', countOf: ({ contactCount }) => contactCount, boxes: [{ Box: CalledUsers }] },
    {
      tab: 'Interested',
      countOf: ({ interestCount }) => interestCount,
      boxes: [{ Box: InterestedUsers }],
    },
  ],
};

/** The boxes of every kind of page, in their order. A new box is an entry here. */
export const DETAIL_PAGES: { readonly [Mode in TenderMode]: DetailPage } = {
  ALL_TENDERS: INDIAN_TENDER,
  GLOBAL_TENDERS: GLOBAL_TENDER,
  TENDERS_RESULTS: RESULT,
  GLOBAL_TENDERS_RESULTS: RESULT,
  CONTRACTS: CONTRACT,
  MANAGE_CONTRACTS: OWN_CONTRACT,
};

/** Only an archived tender has a result to lead to. */
export const tabsOf = ({ sections }: DetailPage, workflowStatus?: string): readonly SectionTab[] =>
  sections.flatMap(({ tab: title }, section) =>
    title && (title !== 'Result' || workflowStatus === WORKFLOW_STATUS.ARCHIVED)
      ? [{ title, section }]
      : [],
  );

/** The tab that a page opens at: the first with something in it, as far as that is known. */
export const firstTab = ({ sections }: DetailPage, record: ListRecord): number =>
  Math.max(
    0,
    sections.findIndex(({ countOf }) => countOf?.(record) !== 0),
  );

export const tabLabel = ({ tab = '', countOf }: DetailSection, record: ListRecord): string => {
  const count = countOf?.(record);
  return count === undefined ? tab : `${tab} (${count})`;
};
