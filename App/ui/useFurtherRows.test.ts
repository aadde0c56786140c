/*
 * Drives the hook with lists of given lengths and counts the fetches. Growing the list by rerender
 * stands for a page that arrives, and calling the returned function stands for the list telling
 * its end.
 */
import { renderHook } from '@testing-library/react-native';
import { useFurtherRows } from './useFurtherRows';

const rows = (count: number): readonly unknown[] => Array.from({ length: count });

interface Props {
  readonly shown: readonly unknown[];
  readonly fetch?: () => void;
}

test('further pages come until the rows fill the screen, and then at the end of the list', () => {
  const fetchNext = jest.fn();
  const initialProps: Props = { shown: rows(8), fetch: fetchNext };
  const { result, rerender } = renderHook(
    (props: Props) => useFurtherRows(props.shown, props.fetch),
    {
      initialProps,
    },
  );
  expect(fetchNext).toHaveBeenCalledTimes(1);
  rerender({ shown: rows(9), fetch: fetchNext });
  expect(fetchNext).toHaveBeenCalledTimes(2);
  // 50 rows reach the 30 of a screenful and no end has been told at that length, so the effect
  // leaves the fetch to the list.
  rerender({ shown: rows(50), fetch: fetchNext });
  expect(fetchNext).toHaveBeenCalledTimes(2);

  result.current();
  expect(fetchNext).toHaveBeenCalledTimes(3);
  // This page adds to rows that are there already, and the list is as high as it was.
  rerender({ shown: rows(50), fetch: fetchNext });
  // The length equals the one at which the end was told. The effect still runs, because rows()
  // makes a new array each time.
  expect(fetchNext).toHaveBeenCalledTimes(4);
  rerender({ shown: rows(50) });
  expect(fetchNext).toHaveBeenCalledTimes(4);
});
