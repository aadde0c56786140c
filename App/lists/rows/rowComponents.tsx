import { type ComponentType, memo } from 'react';
import type { TenderMode } from '../../search/tenderModes';
import { contractTexts } from './contractTexts';
import { type CardProps, ItemCard } from './ItemCard';
import { resultTexts } from './resultTexts';
import type { RowProps } from './rowProps';
import { tenderTexts } from './tenderTexts';

export const RowTender = memo((props: CardProps) => (
  <ItemCard {...props} texts={tenderTexts(props.item, props.tenderMode, props.today)} />
));

export const RowBidAward = memo((props: RowProps) => (
  <ItemCard {...props} texts={resultTexts(props.item, props.tenderMode, props.today)} />
));

export const RowContract = memo((props: RowProps) => (
  <ItemCard {...props} showActionBar={false} texts={contractTexts(props.item, props.tenderMode)} />
));

const ROWS: { readonly [Mode in TenderMode]: ComponentType<RowProps> } = {
  ALL_TENDERS: RowTender,
  GLOBAL_TENDERS: RowTender,
  TENDERS_RESULTS: RowBidAward,
  GLOBAL_TENDERS_RESULTS: RowBidAward,
  CONTRACTS: RowContract,
  MANAGE_CONTRACTS: RowContract,
};

export const getEffectiveRowComponent = (tenderMode: TenderMode): ComponentType<RowProps> =>
  ROWS[tenderMode];
