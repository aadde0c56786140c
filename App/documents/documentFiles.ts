import { ownValue } from '../core/textMap';
import { getEffectiveId, getEffectiveSourceId } from '../tenders/records/recordHelpers';
import type { TenderDocument } from '../tenders/records/recordParts';
import type { WantedFile } from './downloads/downloadsSlice';

/** The name that a document bears, else the last part of its link. */
export const getFileNameFromUrl = (link = '', name = ''): string =>
  name || (link.split('?')[0]?.split('/').at(-1) ?? '');

export const getFileName = ({ s3Key, name }: TenderDocument): string =>
  getFileNameFromUrl(s3Key, name);

/** Android takes 255 bytes; the rest is for what a download adds to a name while it runs. */
const MOST_BYTES = 200;

const bytesIn = (text: string): number => new TextEncoder().encode(text).length;

/** The start of a text that fits, without half a character at its end. */
const startOf = (text: string, bytes: number): string => {
  let start = '';
  let left = bytes;
  for (const character of text) {
    left -= bytesIn(character);
    if (left < 0) break;
    start += character;
  }
  return start;
};

/** Tells long names apart that begin alike. */
const markOf = (text: string): string => {
  let mark = 0;
  for (const character of text) mark = (mark * 31 + (character.codePointAt(0) ?? 0)) % 0x7fffffff;
  return mark.toString(36);
};

/** A long name loses its middle: its ending tells the phone what opens the file. */
const shortened = (name: string): string => {
  if (bytesIn(name) <= MOST_BYTES) return name;
  const ending = `~${markOf(name)}${/\.[^.\s]{1,10}$/.exec(name)?.[0] ?? ''}`;
  return startOf(name, MOST_BYTES - bytesIn(ending)) + ending;
};

/**
 * What no path may hold, what Android's shared folders refuse, and what means something else in a
 * link, as which a phone reads some paths; then halves of characters, marks that show an ending
 * elsewhere in its name, and dots that hide a file.
 */
const UNFIT = /[\\/#?%:*"<>|\p{Cc}\p{Cs}\p{Bidi_Control}]|^\.+/gu;

/** One part of a path, made of a text from outside: it names neither a folder above nor one below. */
const pathPart = (text: string, fallback = ''): string => {
  const part = shortened(text.replace(UNFIT, '_'));
  if (part) return part;
  return fallback ? pathPart(fallback) : '_';
};

const storedName = (document: TenderDocument): string =>
  pathPart(getFileName(document), document.ombrelDocumentId);

/**
 * Two documents of one record may be stored under the same name; each then has its own folder. How
 * the links of the others end isn't known, so one that is named after its link always has.
 */
const hasNamesake = (document: TenderDocument, documents: readonly TenderDocument[]): boolean => {
  const name = storedName(document).toLowerCase();
  return documents.some(
    (other) =>
      other.ombrelDocumentId !== document.ombrelDocumentId &&
      (!document.name || storedName(other).toLowerCase() === name),
  );
};

/** The place of a document among the files of its record. */
export const getLocalPath = (
  folder: string,
  recordId: string,
  document: TenderDocument,
  documents: readonly TenderDocument[] = [],
): string => {
  const { ombrelDocumentId = '' } = document;
  const ownFolder = hasNamesake(document, documents) ? [pathPart(ombrelDocumentId)] : [];
  return [folder, pathPart(recordId), ...ownFolder, storedName(document)].join('/');
};

/** What a link calls its file. The signature behind it may hold dots and slashes, too. */
const nameInLink = (link: string): string => link.split(/[?#]/)[0]?.split('/').at(-1) ?? '';

/** The archive of a record's documents, named as the link to it ends. */
export const getArchiveName = (recordName: string, link: string): string => {
  const [ending = ''] = /\.[^.]+$/.exec(nameInLink(link)) ?? [];
  return pathPart(recordName.replace(/[\\/]/g, '') + ending);
};

/** The place of a file that belongs to no record, named as the link to it ends. */
export const getSentFilePath = (folder: string, link: string): string =>
  `${folder}/${pathPart(nameInLink(link).replaceAll('%20', '_'), 'document')}`;

/** Where a wanted file goes: a document beside the others of its record, an archive above them. */
export const pathOf = (
  folder: string,
  { record, document }: Pick<WantedFile, 'record' | 'document'>,
  link: string,
): string => {
  const recordId = getEffectiveId(record) ?? '';
  return document
    ? getLocalPath(folder, recordId, document, record.documents)
    : `${folder}/${getArchiveName(getEffectiveSourceId(record) || recordId, link)}`;
};

const TYPES = {
  pdf: 'application/pdf',
  jpg: 'image/jpeg',
  jpeg: 'image/jpeg',
  png: 'image/png',
  gif: 'image/gif',
  html: 'text/html',
  xml: 'application/xml',
  xlsx: 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
  xls: 'application/vnd.ms-excel',
  docx: 'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
  doc: 'application/msword',
  dwg: 'image/vnd.dwg',
  dxf: 'image/vnd.dxf',
  zip: 'application/zip',
  rar: 'application/vnd.rar',
};

/** Phones choose the app that opens a file by its type. */
export const getMimeTypeFromExtension = (fileName: string): string => {
  const extension = /^.+\.([^.]+)$/.exec(fileName)?.[1]?.toLowerCase() ?? '';
  return ownValue(TYPES, extension) ?? 'application/octet-stream';
};
