/*
 * Hands out links to the documents of a record and serves the files behind them. Asking for a link
 * needs an account, marks the record as DOWNLOADED, and gives the link at once or, while an
 * archive isn't ready, sends it in a message. The path of a link holds the record, the document or
 * the word for the whole archive, and the file name. The file route asks for no account; it relies
 * on the expiry and signature that were written into the link.
 */
import { type Context, Hono } from 'hono';
import { type Env, signedIn } from '../accounts/session';
import type { Catalogue } from '../data/catalogue';
import { writeArchive } from '../documents/archive';
import { createArchives } from '../documents/archives';
import { documentsOf } from '../documents/documents';
import { createLinks } from '../documents/links';
import type { StoredDocument } from '../documents/storedDocument';
import { messageTo, type Say } from '../mail';
import { refuse, succeed } from '../replies';

const TYPES = new Map([
  ['pdf', 'application/pdf'],
  ['xlsx', 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet'],
  ['dxf', 'image/vnd.dxf'],
  ['zip', 'application/zip'],
  ['png', 'image/png'],
  ['jpg', 'image/jpeg'],
  ['jpeg', 'image/jpeg'],
]);

const ARCHIVE = 'all';

/** Users name the documents of their contracts as they like, also two of them alike. */
const pathOf = (id: string, wanted?: StoredDocument): string => {
  // Without a wanted document, name and id both fall back to the archive: record T1 gives
  // /files/T1/all/Documents_T1.zip. Encoding the name keeps a slash in it from adding a segment,
  // which the file route wouldn't match.
  const name = wanted?.name ?? `Documents_${id}.zip`;
  return `/files/${id}/${wanted?.document.ombrelDocumentId ?? ARCHIVE}/${encodeURIComponent(name)}`;
};

/** Links to the documents of a record, and the files behind them. */
export const documentRoutes = (catalogue: Catalogue, say: Say, now: () => number): Hono<Env> => {
  // The same object writes the links and checks them in the file route.
  const links = createLinks(now);
  const archiveOf = createArchives();

  // Callers can rely on at least one document, since a record without any is refused like a
  // missing one.
  const find = (id: string) => {
    const entry = catalogue.find(id) ?? refuse(404, 'This record is no longer available.');
    const documents = documentsOf(entry);
    return documents.length > 0
      ? { entry, documents }
      : refuse(404, 'This record has no documents.');
  };

  const answer = (c: Context<Env>, id: string, documentId?: string) => {
    const account = signedIn(c);
    const { entry, documents } = find(id);
    const wanted = documents.find(({ document }) => document.ombrelDocumentId === documentId);
    // An unknown document must be refused here. Further down, an undefined wanted means the
    // archive, so a wrong id would be answered with all documents.
    if (documentId && !wanted) return refuse(404, 'This document is no longer available.');
    const link = links.write(new URL(c.req.url).origin, pathOf(id, wanted));
    account.marks.DOWNLOADED.set(id, { entity: entry.entity, time: now() });
    // A single document is ready at once, while an archive depends on archiveOf. READY goes out as
    // SUCCESS with the link; any other status goes out as it is, and the link follows by message.
    const status = wanted ? 'READY' : archiveOf(id, documents.length);
    if (status === 'READY') return succeed(c, { status: 'SUCCESS', data: link });
    messageTo(account, say, `Your ${documents.length} documents`, [link]);
    return succeed(c, { status });
  };
  const download = (c: Context<Env>) =>
    answer(c, c.req.param('id') ?? '', c.req.param('documentId'));

  return new Hono<Env>()
    .get('/api/tender-listing/v4/documents/download/:id/:documentId?', download)
    .get('/api/bid-award/v4/documents/download/:id/:documentId?', download)
    .get('/api/documents/download', (c) => {
      const { entityId = '', ombrelDocumentId } = c.req.query();
      // The contract's own id stands for the archive, too.
      return answer(c, entityId, ombrelDocumentId === entityId ? undefined : ombrelDocumentId);
    })
    .get('/api/v1/notification/download', (c) => {
      signedIn(c);
      // The first element of a match is the whole text, so it serves as the document id, and the
      // group in it is the record: "doc-T1-2" gives the document "doc-T1-2" of record "T1". The
      // group is greedy, so "doc-a-1-2" belongs to "a-1".
      const [documentId, id = ''] = /^doc-(.+)-\d+$/.exec(c.req.query('downloadData') ?? '') ?? [];
      const wanted =
        find(id).documents.find(({ document }) => document.ombrelDocumentId === documentId) ??
        refuse(404, 'This document is no longer available.');
      return succeed(c, links.write(new URL(c.req.url).origin, pathOf(id, wanted)));
    })
    .post('/api/v1/user-preference/unsuccessful-tenderDownload/:id', (c) => {
      say(`${signedIn(c).userInfo.name} could not download documents of ${c.req.param('id')}`);
      return succeed(c, null);
    })
    .post('/api/v1/user/incrementDocumentDownload', (c) => {
      signedIn(c);
      return succeed(c, null);
    })
    .get('/files/:id/:document/:name', (c) => {
      const { expires, signature } = c.req.query();
      // The pathname is still percent-encoded here, just as pathOf wrote it. The decoded
      // parameters would not give the same text.
      if (!links.isGood(new URL(c.req.url).pathname, expires, signature))
        return refuse(400, 'This link has expired. Please ask for a new one.');
      const { id, document: wanted, name } = c.req.param();
      const { documents } = find(id);
      // An id that fits no document, such as the word for the archive, leads to the archive, which
      // is written anew for each request.
      const data =
        documents.find(({ document }) => document.ombrelDocumentId === wanted)?.data ??
        writeArchive(documents);
      // The type follows the last part of the name in lowercase, so "Plan.PDF" is sent as
      // application/pdf and an unknown ending as plain bytes. The name is encoded again because
      // the parameter arrives decoded.
      return c.body(new Uint8Array(data), 200, {
        'Content-Type':
          TYPES.get(name.toLowerCase().split('.').at(-1) ?? '') ?? 'application/octet-stream',
        'Content-Disposition': `inline; filename*=UTF-8''${encodeURIComponent(name)}`,
        'Content-Length': String(data.length),
      });
    });
};
