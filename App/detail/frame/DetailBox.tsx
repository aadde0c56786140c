import type { ReactNode } from 'react';
import { TitledCard } from '../../ui/TitledCard';
import { UpdateDot } from './UpdateDot';

interface Props {
  readonly title: string;
  /** The latest corrigendum changed what the box shows. */
  readonly isUpdated?: boolean;
  /** A button or link at the right end of the title. */
  readonly aside?: ReactNode;
  readonly children: ReactNode;
}

/** A card of a detail page under its heading. */
export const DetailBox = ({ isUpdated = false, ...card }: Props) => (
  <TitledCard lead={isUpdated && <UpdateDot />} {...card} />
);
