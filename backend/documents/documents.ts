/*
 * Produces the documents of a record, both the file contents and the descriptions that the detail
 * pages show. Documents written earlier are returned as they are; otherwise `documentCount` takes
 * that many titles from the front of a list, and the title decides the format. Files are generated
 * anew on each call, from generators made from the id of the record.
 */
import { type Entry, writeDate } from '../data/entries';
import { randomOf } from '../data/random';
import { boqOf } from '../details/boq';
import { scanPlan, writeDrawing } from './drawing';
import { writePdf } from './pdf';
import type { StoredDocument } from './storedDocument';
import { writeWorkbook } from './workbook';

const TENDER_TITLES = [
  'Notice Inviting Tender',
  'Bill of Quantities',
  'General Conditions of Contract',
  'Technical Specifications',
  'Site Plan',
  'Scanned Drawings',
  'Schedule of Payments',
  'Undertaking by the Bidder',
  'Corrigendum',
];

/** What is published, and under which code contracts file it. */
const TITLES: { readonly [E in Entry['entity']]: readonly string[] } = {
  TENDER_LISTING: TENDER_TITLES,
  GLOBAL_TENDER: TENDER_TITLES,
  TENDER_RESULT: ['Award of Contract', 'Comparative Statement', 'Letter of Acceptance'],
  GLOBAL_TENDER_RESULT: ['Award of Contract', 'Comparative Statement', 'Letter of Acceptance'],
  CONTRACT: ['Expression of Interest', 'Bill of Quantities', 'Terms and Conditions'],
};

/**
 * Looked up by title for every kind of record, so the bill of quantities of a tender gets its code
 * too. Other titles have none.
 */
const CONTRACT_TYPES = new Map([
  ['Expression of Interest', 'EOI'],
  ['Bill of Quantities', 'BOQ'],
  ['Terms and Conditions', 'TERMS_AND_CONDITIONS'],
]);

/**
 * Takes the first text that the record has. Tags are removed from the work description, because
 * the PDF would print them as plain text.
 */
const describe = ({ record }: Entry): readonly string[] => [
  `Issued by ${record.displayPurchaserName ?? record.companyName ?? 'the authority'}.`,
  record.tenderDetails ??
    record.tenderDescription ??
    (record.workDescription ?? '').replace(/<[^>]*>/g, ''),
  `Closing date: ${writeDate(record.bidDeadLine ?? record.contractDate ?? record.endDate ?? 0)}.`,
];

const boqSheet = (entry: Entry): Buffer => {
  // Without items the sheet holds just its header row. Missing fields become empty cells.
  const items = boqOf(entry);
  return writeWorkbook('BOQ', [
    ['Item', 'Quantity', 'Unit', 'Rate', 'Amount'],
    ...items.map(({ itemDescription = '', quantity = '', units = '', rate = '', amount = '' }) => [
      itemDescription,
      quantity,
      units,
      rate,
      amount,
    ]),
  ]);
};

/**
 * The cases match the titles above word for word; a renamed title would silently become a plain
 * PDF.
 */
const writeFile = (entry: Entry, title: string): { extension: string; data: Buffer } => {
  switch (title) {
    case 'Bill of Quantities':
      return { extension: 'xlsx', data: boqSheet(entry) };
    case 'Site Plan':
      return { extension: 'dxf', data: writeDrawing(randomOf(entry.id)) };
    case 'Scanned Drawings':
      return {
        extension: 'pdf',
        data: writePdf(title, describe(entry), scanPlan(randomOf(entry.id))),
      };
    default:
      return { extension: 'pdf', data: writePdf(title, describe(entry)) };
  }
};

/**
 * Units are decimal: 1,500 bytes read "1.5 KB" and 2,500,000 read "2.5 MB".
 */
const writeSize = (bytes: number): string =>
  bytes < 1e6 ? `${(bytes / 1e3).toFixed(1)} KB` : `${(bytes / 1e6).toFixed(1)} MB`;

/** The documents of a record, each a real file that opens. */
export const documentsOf = (entry: Entry): readonly StoredDocument[] =>
  entry.written?.documents ??
  TITLES[entry.entity].slice(0, entry.record.documentCount ?? 0).map((title, index) => {
    // The file name goes into the storage key as well, so both change with the title or extension.
    const { extension, data } = writeFile(entry, title);
    const name = `${title.replaceAll(' ', '_')}.${extension}`;
    return {
      name,
      data,
      document: {
        ombrelDocumentId: `doc-${entry.id}-${index + 1}`,
        s3Key: `documents/${entry.id}/${name}`,
        name,
        title,
        type: CONTRACT_TYPES.get(title),
        size: data.length,
        sizeString: writeSize(data.length),
        updated: index === 0 && (entry.record.updatedFields?.includes('documents') ?? false),
      },
    };
  });
