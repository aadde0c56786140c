import type { ComponentType } from 'react';
import { WORKFLOW_STATUS } from '../core/Constants';
import type { ListRecord } from '../search/records/listRecords';
import type { TenderMode } from '../search/tenderModes';
import { BOQBox } from './boq/BOQBox';
import { BidderDetailsBox } from './boxes/BidderDetailsBox';
import { Costs } from './boxes/Costs';
import { DocumentsBox } from './boxes/DocumentsBox';
import { HeaderCard } from './boxes/HeaderCard';
import { ResultStages, TenderResultStages } from './boxes/ResultStages';
import { TenderResult } from './boxes/TenderResult';
import {
  AocDescription,
  Description,
  EvaluationCriteria,
  Summary,
  WorkDescription,
} from './boxes/textBoxes';
import { Corrigendum } from './corrigenda/Corrigendum';
import type { BoxProps } from './frame/boxProps';

interface BoxEntry {
  /** Draws nothing where the record has nothing for it. */
  readonly Box: ComponentType<BoxProps>;
  /** Shows before the full record has arrived, with what the row of the list knows. */
  readonly isEarly?: true;
}

/** What a tab leads to. Without a tab, the boxes belong to the one before. */
interface DetailSection {
  readonly tab?: string;
  readonly boxes: readonly BoxEntry[];
}

export interface DetailPage {
  /** Above the tabs. */
  readonly head: readonly BoxEntry[];
  readonly sections: readonly DetailSection[];
}

const HEAD: readonly BoxEntry[] = [{ Box: HeaderCard, isEarly: true }];
const DOCUMENTS: DetailSection = { tab: 'Documents', boxes: [{ Box: DocumentsBox }] };

const INDIAN_TENDER: DetailPage = {
  head: HEAD,
  sections: [
    {
      tab: 'Overview',
      boxes: [
        { Box: Costs },
        { Box: Summary, isEarly: true },
        { Box: Description, isEarly: true },
        { Box: Corrigendum },
      ],
    },
    DOCUMENTS,
    { tab: 'BOQ', boxes: [{ Box: BOQBox }] },
    { tab: 'Result', boxes: [{ Box: TenderResult }, { Box: TenderResultStages }] },
  ],
};

const GLOBAL_TENDER: DetailPage = {
  head: HEAD,
  sections: [
    {
      tab: 'Overview',
      boxes: [
        { Box: Costs },
        { Box: Summary, isEarly: true },
        { Box: Description, isEarly: true },
        { Box: Corrigendum },
        { Box: EvaluationCriteria },
      ],
    },
    DOCUMENTS,
  ],
};

const RESULT: DetailPage = {
  head: HEAD,
  sections: [
    {
      tab: 'Overview',
      boxes: [{ Box: ResultStages }, { Box: AocDescription, isEarly: true }],
    },
    { tab: 'AOC Documents', boxes: [{ Box: DocumentsBox }] },
    { tab: 'Bidders', boxes: [{ Box: BidderDetailsBox }] },
  ],
};

const CONTRACT: DetailPage = {
  head: HEAD,
  sections: [{ tab: 'Overview', boxes: [{ Box: WorkDescription, isEarly: true }] }, DOCUMENTS],
};

/** The boxes of every kind of page, in their order. A new box is an entry here. */
export const DETAIL_PAGES: { readonly [Mode in TenderMode]: DetailPage } = {
  ALL_TENDERS: INDIAN_TENDER,
  GLOBAL_TENDERS: GLOBAL_TENDER,
  TENDERS_RESULTS: RESULT,
  GLOBAL_TENDERS_RESULTS: RESULT,
  CONTRACTS: CONTRACT,
  MANAGE_CONTRACTS: CONTRACT,
};

export interface DetailTab {
  readonly title: string;
  /** Its place among the sections. */
  readonly section: number;
}

/** Only an archived tender has a result to lead to. */
export const tabsOf = (
  { sections }: DetailPage,
  { workflowStatus }: ListRecord,
): readonly DetailTab[] =>
  sections.flatMap(({ tab: title }, section) =>
    title && (title !== 'Result' || workflowStatus === WORKFLOW_STATUS.ARCHIVED)
      ? [{ title, section }]
      : [],
  );
