/*
 * Checks which tab counts as read at a given scroll offset, also at the end of a page.
 */
import { tabAt } from './sectionTabs';

const TABS = [
  { title: 'Overview', section: 0 },
  { title: 'Documents', section: 1 },
  { title: 'Notes', section: 3 },
];
/**
 * The sections start at 300, 1100, 1500 and 1500, as the empty third one takes no room. At 1050
 * the second already counts, since 1050 + 60 reaches 1100.
 */
const HEIGHTS = { head: 300, sections: [800, 400, 0, 500] };

test.each([
  ['the top', 0, 0],
  ['the first section', 900, 0],
  ['what is left of it', 1050, 1],
  ['the second section', 1200, 1],
  ['a section after an empty one', 1500, 2],
  ['the end, where the last section is shorter than the screen', 1250, 2, 1250],
  ['the end of a page that hardly scrolls', 150, 0, 150],
])('%s', (_, y, tab, end = 1700) => {
  expect(tabAt(TABS, HEIGHTS, { y, end })).toBe(tab);
});
