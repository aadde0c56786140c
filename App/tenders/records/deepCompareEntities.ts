const hasText = (value: unknown): boolean =>
  typeof value === 'function' ||
  value instanceof Date ||
  value instanceof RegExp ||
  value instanceof String ||
  value instanceof Number;

const isNested = (value: unknown): value is object =>
  (typeof value === 'object' && value !== null) || typeof value === 'function';

/** `above` holds the objects that are being compared further up; a loop counts as a difference. */
const isSame = (one: unknown, other: unknown, above: readonly object[]): boolean => {
  if (one === other) return true;
  if (!isNested(one) || !isNested(other)) return false;
  if (Object.getPrototypeOf(one) !== Object.getPrototypeOf(other)) return false;
  if (hasText(one)) return String(one) === String(other);
  if (above.includes(one) || above.includes(other)) return false;

  const left = new Map<string, unknown>(Object.entries(one));
  const right = Object.entries(other);
  const below = [...above, one, other];
  return (
    left.size === right.length &&
    right.every(([key, value]) => left.has(key) && isSame(left.get(key), value, below))
  );
};

/** Whether all further values are equal to the first in structure; the order of keys is free. */
export const deepCompareEntities = (first: unknown, ...others: readonly unknown[]): boolean =>
  others.every((other) => (Number.isNaN(first) && Number.isNaN(other)) || isSame(first, other, []));
