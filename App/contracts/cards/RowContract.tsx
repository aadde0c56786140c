import { memo } from 'react';
import { ItemCard } from '../../lists/rows/ItemCard';
import type { RowProps } from '../../lists/rows/rowProps';
import { ContractFoot } from './ContractFoot';
import { ContractMarks } from './ContractMarks';
import { contractTexts } from './contractTexts';

/** The card of a contract that another business offers. */
export const RowContract = memo((props: RowProps) => (
  <ItemCard
    {...props}
    foot={ContractFoot}
    marks={ContractMarks}
    texts={contractTexts(props.item, props.tenderMode, props.today)}
  />
));
