import { memo } from 'react';
import { ForOnePerson } from '../accounts/session/ForOnePerson';
import type { BoxEntry } from './detailPages';
import type { BoxProps } from './frame/boxProps';

interface Props extends BoxProps {
  readonly boxes: readonly BoxEntry[];
  /** The full record is there; until then only some boxes can be drawn. */
  readonly isComplete: boolean;
}

/** The boxes of one section. They are drawn again when the record changes, not while it scrolls. */
export const Boxes = memo(({ boxes, isComplete, ...box }: Props) => (
  <ForOnePerson>
    {boxes.map(
      ({ Box, isEarly }, place) =>
        // biome-ignore lint/suspicious/noArrayIndexKey: the boxes of a page never change places
        (isComplete || isEarly) && <Box key={place} {...box} />,
    )}
  </ForOnePerson>
));
