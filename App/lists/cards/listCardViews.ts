import type { ComponentType } from 'react';
import type { ListCard } from '../listCards';
import { ClearAllCard } from './ClearAllCard';
import type { ListCardProps } from './listCardProps';
import { ReportMissingCard } from './ReportMissingCard';

/** The cards that can be drawn. A card that is missing here takes no place in a list. */
export const listCardViews: { readonly [Card in ListCard]?: ComponentType<ListCardProps> } = {
  reportMissing: ReportMissingCard,
  clearAll: ClearAllCard,
};

const isListCard = (name: string): name is ListCard => Object.hasOwn(listCardViews, name);

export const AVAILABLE_CARDS: ReadonlySet<ListCard> = new Set(
  Object.keys(listCardViews).filter(isListCard),
);
