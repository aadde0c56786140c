/*
 * Builds a spreadsheet in memory as an archive of five small XML parts. The rows become the sheet
 * part, while the others declare content types and link the package to the workbook and the
 * workbook to its sheet. Part names and link targets must agree, as a reader finds the sheet by
 * following them.
 */
import { writeArchive } from './archive';

type Cell = string | number;

const HEAD = '<?xml version="1.0" encoding="UTF-8" standalone="yes"?>';
const PACKAGE = 'http://schemas.openxmlformats.org/package/2006';
const OFFICE = 'http://schemas.openxmlformats.org/officeDocument/2006/relationships';
const SHEETS = 'http://schemas.openxmlformats.org/spreadsheetml/2006/main';
const SHEET_TYPE = 'application/vnd.openxmlformats-officedocument.spreadsheetml';

/**
 * The ampersand goes first; replaced last, it would spoil the entities made for the angle
 * brackets.
 */
const escapeText = (text: string): string =>
  text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('>', '&gt;');

/**
 * Text is stored inline in its cell, so the package needs no part for shared strings.
 */
const writeCell = (cell: Cell): string =>
  typeof cell === 'number'
    ? `<c><v>${cell}</v></c>`
    : `<c t="inlineStr"><is><t>${escapeText(cell)}</t></is></c>`;

/**
 * Holds a single link, so both link parts can use rId1; the workbook names its sheet by that id.
 */
const relationship = (type: string, target: string): string =>
  `<Relationships xmlns="${PACKAGE}/relationships"><Relationship Id="rId1" Type="${OFFICE}/${type}" Target="${target}"/></Relationships>`;

/** An XLSX workbook of one sheet. */
export const writeWorkbook = (sheet: string, rows: readonly (readonly Cell[])[]): Buffer => {
  const data = rows.map((row) => `<row>${row.map(writeCell).join('')}</row>`).join('');
  const parts = {
    '[Content_Types].xml': `<Types xmlns="${PACKAGE}/content-types"><Default Extension="rels" ContentType="application/vnd.openxmlformats-package.relationships+xml"/><Override PartName="/xl/workbook.xml" ContentType="${SHEET_TYPE}.sheet.main+xml"/><Override PartName="/xl/worksheets/sheet1.xml" ContentType="${SHEET_TYPE}.worksheet+xml"/></Types>`,
    '_rels/.rels': relationship('officeDocument', 'xl/workbook.xml'),
    'xl/workbook.xml': `<workbook xmlns="${SHEETS}" xmlns:r="${OFFICE}"><sheets><sheet name="${escapeText(sheet)}" sheetId="1" r:id="rId1"/></sheets></workbook>`,
    'xl/_rels/workbook.xml.rels': relationship('worksheet', 'worksheets/sheet1.xml'),
    'xl/worksheets/sheet1.xml': `<worksheet xmlns="${SHEETS}"><sheetData>${data}</sheetData></worksheet>`,
  };
  return writeArchive(
    Object.entries(parts).map(([name, part]) => ({ name, data: Buffer.from(HEAD + part) })),
  );
};
