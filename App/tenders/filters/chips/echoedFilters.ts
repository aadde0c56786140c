import { mapOf, ownValue, type TextMap } from '../../../core/textMap';
import { readBlanks } from '../../../core/valueList';
import type { FilterInfo } from '../filterTypes';
import { convertFilterObject } from './filterText';

const plain = (value: string): string => value.replaceAll('+', ' ').toLowerCase();

/**
 * The filters that an answer names, in the text form. The server writes a "+" for a blank and for a
 * "+" alike; what it was asked for tells which of them is meant.
 */
export const echoedFilters = (
  echo: TextMap<readonly string[]> | undefined,
  asked: TextMap<readonly string[]> | null,
): FilterInfo | undefined =>
  convertFilterObject(
    echo &&
      mapOf(
        Object.entries(echo).map(([key, values]) => {
          const own = new Map(ownValue(asked, key)?.map((value) => [plain(value), value]));
          const read = (value: string): string => {
            const known = own.get(plain(value));
            return known === undefined
              ? readBlanks(value)
              : value.replace(/[+ ]/g, (_, at: number) => (known[at] === '+' ? '+' : ' '));
          };
          return [key, values.map(read)] as const;
        }),
      ),
  );
