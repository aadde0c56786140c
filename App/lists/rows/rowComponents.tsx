/*
 * Draws the cards of tenders and results by working out their texts and handing them to
 * `ItemCard`, and tells a list which card component belongs to its mode.
 */
import { type ComponentType, memo } from 'react';
import { RowContract } from '../../contracts/cards/RowContract';
import { RowManageContract } from '../../contracts/cards/RowManageContract';
import type { TenderMode } from '../../tenders/tenderModes';
import { type CardProps, ItemCard } from './ItemCard';
import { resultTexts } from './resultTexts';
import type { RowProps } from './rowProps';
import { tenderTexts } from './tenderTexts';

/**
 * `memo` compares props shallowly, so the texts are worked out again only when a prop changes
 * identity. A record changed in place would keep its old card.
 */
export const RowTender = memo((props: CardProps) => (
  <ItemCard {...props} texts={tenderTexts(props.item, props.tenderMode, props.today)} />
));

export const RowBidAward = memo((props: RowProps) => (
  <ItemCard {...props} texts={resultTexts(props.item, props.tenderMode, props.today)} />
));

/** Functions, so that the cards of a mode first run when it shows. */
const ROWS: { readonly [Mode in TenderMode]: () => ComponentType<RowProps> } = {
  // The mapped type demands an entry for each mode, so a new mode doesn't compile until it has a
  // card.
  ALL_TENDERS: () => RowTender,
  GLOBAL_TENDERS: () => RowTender,
  TENDERS_RESULTS: () => RowBidAward,
  GLOBAL_TENDERS_RESULTS: () => RowBidAward,
  CONTRACTS: () => RowContract,
  MANAGE_CONTRACTS: () => RowManageContract,
};

export const getEffectiveRowComponent = (tenderMode: TenderMode): ComponentType<RowProps> =>
  ROWS[tenderMode]();
