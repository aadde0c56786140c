/**
 * Writes a PDF by hand as one string and encodes it at the end. Every character becomes one byte
 * in Latin-1, which is why string lengths can serve as stream lengths and file offsets.
 */
const LINE_LENGTH = 85;

/** A grey picture, one byte for each dot. */
export interface Scan {
  readonly width: number;
  readonly height: number;
  readonly pixels: Buffer;
}

const wrap = (text: string): string[] => {
  const lines: string[] = [];
  let line = '';
  for (const word of text.split(' ')) {
    // The space is counted by `>=`: 80 characters take a word of 4, making 85, but not one of 5. A
    // longer word stays whole on its own line.
    if (line && line.length + word.length >= LINE_LENGTH) {
      lines.push(line);
      line = '';
    }
    line += line ? ` ${word}` : word;
  }
  return [...lines, line];
};

/**
 * Latin-1 has no curly apostrophe, and unescaped brackets or backslashes would break the PDF
 * string.
 */
const escapeText = (text: string): string => text.replaceAll('’', "'").replace(/[\\()]/g, '\\$&');

/** A PDF of one page: a title over some paragraphs, and a scan below them. */
export const writePdf = (title: string, paragraphs: readonly string[], scan?: Scan): Buffer => {
  const lines = paragraphs.flatMap((paragraph) => [...wrap(paragraph), '']);
  const text = [
    'BT /F1 16 Tf 50 780 Td',
    `(${escapeText(title)}) Tj`,
    '/F1 11 Tf 15 TL 0 -30 Td',
    ...lines.map((line) => `(${escapeText(line)}) Tj T*`),
    'ET',
    scan ? 'q 495 0 0 400 50 50 cm /Scan Do Q' : '',
  ].join('\n');
  // Position decides the object number, so the references depend on this order. The final `null`
  // keeps object 6 defined without a scan.
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> /XObject << /Scan 6 0 R >> >> >>',
    `<< /Length ${text.length} >>\nstream\n${text}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica /Encoding /WinAnsiEncoding >>',
    scan
      ? `<< /Type /XObject /Subtype /Image /Width ${scan.width} /Height ${scan.height} /ColorSpace /DeviceGray /BitsPerComponent 8 /Length ${scan.pixels.length} >>\nstream\n${scan.pixels.toString('latin1')}\nendstream`
      : 'null',
  ];
  let pdf = '%PDF-1.4\n';
  const offsets = objects.map((object, index) => {
    const offset = pdf.length;
    pdf += `${index + 1} 0 obj\n${object}\nendobj\n`;
    // The format demands exactly 20 bytes for each entry, including the space before the line
    // break.
    return `${String(offset).padStart(10, '0')} 00000 n \n`;
  });
  const size = objects.length + 1;
  const table = `xref\n0 ${size}\n0000000000 65535 f \n${offsets.join('')}`;
  const trailer = `trailer\n<< /Size ${size} /Root 1 0 R >>\nstartxref\n${pdf.length}\n%%EOF\n`;
  return Buffer.from(pdf + table + trailer, 'latin1');
};
