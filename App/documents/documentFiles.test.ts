/*
 * Pins down, mostly in tables, how a document gets its name, its place on the phone and its type.
 * The inputs are chosen to be awkward: separators, leading dots, reserved signs, equal names and
 * names that are too long.
 */
import type { TenderDocument } from '../tenders/records/recordParts';
import {
  getArchiveName,
  getFileName,
  getLocalPath,
  getMimeTypeFromExtension,
} from './documentFiles';

// A given name wins over the key. The query is dropped before the last part of the path is taken;
// otherwise "token=1/2" would yield "2".
test.each<[TenderDocument, string]>([
  [{ name: 'Notice.pdf', s3Key: 'https://files.example/a/b.pdf' }, 'Notice.pdf'],
  [{ s3Key: 'https://files.example/docs/abc.pdf?token=1/2' }, 'abc.pdf'],
  [{}, ''],
])('%j is called "%s"', (document, name) => {
  expect(getFileName(document)).toBe(name);
});

// Each id or name must end up as one plain path segment. In "../../x.pdf" the leading dots become
// one underscore and each slash another, which gives "__.._x.pdf". The document id steps in only
// when there is no name at all: ".." becomes "_" although an id is present.
test.each<[string, TenderDocument, string]>([
  ['t1', { name: 'Tender Notice.pdf' }, 'Files/t1/Tender Notice.pdf'],
  ['t1', { name: '../../x.pdf' }, 'Files/t1/__.._x.pdf'],
  ['t1', { name: 'a\\b.pdf' }, 'Files/t1/a_b.pdf'],
  ['t1', { name: 'BOQ #2 50%.pdf' }, 'Files/t1/BOQ _2 50_.pdf'],
  ['t1', { name: 'Annexure: "A" <1|2>*\n\ud83d.pdf' }, 'Files/t1/Annexure_ _A_ _1_2____.pdf'],
  ['t1', { name: 'Notice\u202efdp.apk' }, 'Files/t1/Notice_fdp.apk'],
  ['t1', { name: '.pdf' }, 'Files/t1/_pdf'],
  ['t1', { name: '..', ombrelDocumentId: 'd1' }, 'Files/t1/_'],
  ['t1', { s3Key: 'https://files.example/', ombrelDocumentId: 'd1' }, 'Files/t1/d1'],
  ['t1', { ombrelDocumentId: '..' }, 'Files/t1/_'],
  ['', {}, 'Files/_/_'],
  ['..', { name: 'a.pdf' }, 'Files/_/a.pdf'],
  ['../t1', { name: 'a.pdf' }, 'Files/__t1/a.pdf'],
])('in %s, %j is stored as %s', (recordId, document, path) => {
  expect(getLocalPath('Files', recordId, document)).toBe(path);
});

// Names are compared after cleaning and without regard to case, so "Tender.pdf" meets
// "tender.pdf", and "A:1.pdf" meets "A/1.pdf" as "A_1.pdf". Those get a folder of their own by id,
// while "other.pdf" needs none.
test('documents of one name lie apart', () => {
  const documents = [
    { ombrelDocumentId: 'd1', name: 'tender.pdf' },
    { ombrelDocumentId: 'd2', name: 'Tender.pdf' },
    { ombrelDocumentId: 'd3', name: 'other.pdf' },
    { ombrelDocumentId: 'd4', name: 'A:1.pdf' },
    { ombrelDocumentId: 'd5', name: 'A/1.pdf' },
    { ombrelDocumentId: 'd6', s3Key: 'https://files.example/tender.pdf?signature=1' },
  ];
  expect(documents.map((document) => getLocalPath('Files', 't1', document, documents))).toEqual([
    'Files/t1/d1/tender.pdf',
    'Files/t1/d2/Tender.pdf',
    'Files/t1/other.pdf',
    'Files/t1/d4/A_1.pdf',
    'Files/t1/d5/A_1.pdf',
    'Files/t1/d6/tender.pdf',
  ]);
});

test('long names fit on a phone with their ending, whole letters and a name of their own', () => {
  const begin = 'निविदा सूचना 🏗️'.repeat(20);
  const [first = '', second] = ['one.pdf', 'two.pdf'].map((end) =>
    getLocalPath('Files', 't1', { name: begin + end }).slice('Files/t1/'.length),
  );
  // Counted in bytes, since these letters take several bytes each and a count of characters would
  // pass too long a name.
  expect(Buffer.byteLength(first)).toBeLessThanOrEqual(200);
  // With the "~" mark and the ending removed, the rest must occur in the original; a letter cut in
  // half would not.
  expect(begin).toContain(first.replace(/~\w+\.pdf$/, ''));
  // The two names differ only at their end, which the cut removes, so the mark has to keep them
  // apart.
  expect(first).not.toBe(second);
});

// Slashes vanish here instead of becoming underscores. The ending comes from the path of the link,
// so "x.pem" in the query has no effect.
test.each([
  ['NIT/12\\3', 'https://files.example/a/all.zip?signature=1', 'NIT123.zip'],
  ['t1', 'https://files.example/all.zip?host=b.example/x.pem', 't1.zip'],
  ['t1', 'https://files.example/all?signature=a.b', 't1'],
  ['.', 'https://files.example/all.', '_'],
])('the archive of %s at %s is %s', (recordName, link, name) => {
  expect(getArchiveName(recordName, link)).toBe(name);
});

// Only the last ending counts, and a leading dot starts none. "constructor" guards against finding
// an inherited property in the table of types.
test.each([
  ['report.PDF', 'application/pdf'],
  ['plan.dwg', 'image/vnd.dwg'],
  ['archive.tar.gz', 'application/octet-stream'],
  ['.pdf', 'application/octet-stream'],
  ['notes', 'application/octet-stream'],
  ['notes.', 'application/octet-stream'],
  ['x.constructor', 'application/octet-stream'],
])('%s has the type %s', (name, type) => {
  expect(getMimeTypeFromExtension(name)).toBe(type);
});
