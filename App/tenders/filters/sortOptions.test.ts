/*
 * Looks up stored sort texts: three have titles, while ascending relevance, which no list offers,
 * must give undefined.
 */
import { ownValue } from '../../core/textMap';
import { SORT_DATA_KEY_MAPPING } from './sortOptions';

test.each([
  ['RELEVANCE:DESC', 'Relevance'],
  ['VALUE:ASC', 'Tender Amount - Lowest First'],
  ['RESPONSE_COUNT:ASC', 'Responses Received - Ascending'],
  ['RELEVANCE:ASC', undefined],
])('the sort %s is titled %s', (value, title) => {
  expect(ownValue(SORT_DATA_KEY_MAPPING, value)?.title).toBe(title);
});
