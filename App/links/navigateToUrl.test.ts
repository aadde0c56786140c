import { openList } from '../lists/openList';
import { launch, success } from '../root/launchForTest';
import { navigateIt } from './linkSources';
import { navigateToUrlIfExist } from './navigateToUrl';

jest.useFakeTimers();

const LISTS = '/api/tender/v2';

test('a link from outside brings new rows, also of the list on screen; one of the app itself leaves them', async () => {
  const page = success({ tenderData: { content: [{ tenderId: 't' }], number: 0 }, filter: {} });
  const { asked, pass } = await launch({ [LISTS]: page });
  const askedBy = async (open: () => void) => {
    const before = asked.length;
    open();
    await pass(1000);
    return asked.slice(before).filter(({ path }) => path === LISTS).length;
  };
  for (const url of ['all-tenders/active', 'all-tenders/', 'corvanite://']) {
    expect([url, await askedBy(() => navigateIt(url))]).toEqual([url, 1]);
    expect([url, await askedBy(() => navigateToUrlIfExist({ url }))]).toEqual([url, 0]);
  }
});

test('a link that names nothing but a list keeps the user’s filters, one that names a filter has its own', async () => {
  const { asked, pass } = await launch({});
  openList({ tenderMode: 'ALL_TENDERS', filters: { CATEGORY: 'Roads' } });
  await pass(1000);
  for (const [url, sort, filter] of [
    ['all-tenders/active', 'RELEVANCE:DESC', { CATEGORY: ['Roads'] }],
    ['all-tenders/active?sort=VALUE:DESC', 'VALUE:DESC', { CATEGORY: ['Roads'] }],
    ['tender-results/all-tenders/active', 'RELEVANCE:DESC', { CATEGORY: ['Roads'] }],
    ['goa-tenders/active', 'RELEVANCE:DESC', { LOCATION_STRING: ['Goa'] }],
  ] as const) {
    navigateIt(url);
    await pass(1000);
    expect([url, asked.at(-1)?.body]).toEqual([url, expect.objectContaining({ sort, filter })]);
  }
});
