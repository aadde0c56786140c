import { ownValue } from '../core/textMap';
import { getEffectiveId, getEffectiveSourceId } from '../tenders/records/recordHelpers';
import type { TenderDocument } from '../tenders/records/recordParts';
import type { WantedFile } from './downloads/downloadsSlice';

/** The name that a document bears, else the last part of its link. */
export const getFileNameFromUrl = (link = '', name = ''): string =>
  name || (link.split('?')[0]?.split('/').at(-1) ?? '');

export const getFileName = ({ s3Key, name }: TenderDocument): string =>
  getFileNameFromUrl(s3Key, name);

/**
 * One part of a path, made of a text from outside: it names neither a folder above nor one below.
 * A phone reads some paths as links, in which "#", "?" and "%" mean something else.
 */
const pathPart = (text: string, fallback = ''): string => {
  const part = text.replace(/[\\/#?%\0]/g, '_').replace(/^\.{1,2}$/, '_');
  if (part) return part;
  return fallback ? pathPart(fallback) : '_';
};

/** Two documents of one record may bear the same name; each then has a folder of its own. */
const hasNamesake = (
  document: TenderDocument,
  documents: readonly TenderDocument[],
  name = getFileName(document).toLowerCase(),
): boolean =>
  documents.some(
    (other) =>
      other.ombrelDocumentId !== document.ombrelDocumentId &&
      getFileName(other).toLowerCase() === name,
  );

/** The place of a document among the files of its record. */
export const getLocalPath = (
  folder: string,
  recordId: string,
  document: TenderDocument,
  documents: readonly TenderDocument[] = [],
): string => {
  const { ombrelDocumentId = '' } = document;
  const ownFolder = hasNamesake(document, documents) ? [pathPart(ombrelDocumentId)] : [];
  const name = pathPart(getFileName(document), ombrelDocumentId);
  return [folder, pathPart(recordId), ...ownFolder, name].join('/');
};

/** The archive of a record's documents, named as the link to it ends. */
export const getArchiveName = (recordName: string, link: string): string => {
  const extension = link.slice(link.lastIndexOf('.') + 1).split('?')[0];
  return pathPart(`${recordName}.${extension}`.replace(/[\\/]/g, ''));
};

/** The place of a file that belongs to no record, named as the link to it ends. */
export const getSentFilePath = (folder: string, link: string): string => {
  const name = link.split(/[?#]/)[0]?.split('/').at(-1) ?? '';
  return `${folder}/${pathPart(name.replaceAll('%20', '_'), 'document')}`;
};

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
