/*
 * Sends entries one after another to the queue's reducer and compares what is left. Two documents
 * and the entry for all share a tender; the fourth has the same documentId under another tender,
 * and must not be mixed up with the first.
 */
import actions, { type DownloadQueueEntry, INITIAL_STATE, reducer } from './downloadQueueSlice';

const [one, two, all, other] = [
  { tenderId: 't1', documentId: 'd1' },
  { tenderId: 't1', documentId: 'd2' },
  { tenderId: 't1', documentId: 'All' },
  { tenderId: 't2', documentId: 'd1' },
];

test.each<[string, readonly DownloadQueueEntry[], readonly DownloadQueueEntry[]]>([
  ['new ones stand in their order', [one, other], [one, other]],
  ['one sent again leaves', [one, other, one], [other]],
  ['all take the place of each', [one, other, two, all], [other, all]],
  ['one ends all', [all, one], []],
  [
    'one to be removed leaves, or never comes',
    [one, { ...one, shouldRemove: true }, { ...two, shouldRemove: true }],
    [],
  ],
])('in the queue %s', (_, sent, left) => {
  // The list starts hidden, which must not keep entries out.
  const hidden = reducer(INITIAL_STATE, actions.hideFromUser());
  const { downloadQueue } = sent.map(actions.updateDownloadQueue).reduce(reducer, hidden);
  expect(downloadQueue).toEqual(left);
});
