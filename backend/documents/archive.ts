/*
 * Packs files into a ZIP archive held in memory. Each file follows its own header, and a directory
 * at the end repeats the headers with the position of each file.
 */
import { crc32 } from 'node:zlib';

export interface File {
  readonly name: string;
  readonly data: Buffer;
}

const VERSION = 20;
const NAMES_IN_UTF8 = 0x800;
const STORED = 0;
/** The first day that the format knows. */
const DATE = 0x21;

/** What a file's own header and its line in the directory have in common. */
const describe = ({ name, data }: File): Buffer => {
  // These 26 bytes are identical in both places. Bytes left at zero are the time and the length of
  // extra fields.
  const fields = Buffer.alloc(26);
  fields.writeUInt16LE(VERSION, 0);
  fields.writeUInt16LE(NAMES_IN_UTF8, 2);
  fields.writeUInt16LE(STORED, 4);
  fields.writeUInt16LE(DATE, 8);
  fields.writeUInt32LE(crc32(data), 10);
  fields.writeUInt32LE(data.length, 14);
  fields.writeUInt32LE(data.length, 18);
  // Counts bytes, not characters, since a name in UTF-8 can be longer than it looks.
  fields.writeUInt16LE(Buffer.byteLength(name), 22);
  return fields;
};

/** A ZIP archive of small files, not compressed. */
export const writeArchive = (files: readonly File[]): Buffer => {
  const contents: Buffer[] = [];
  const directory: Buffer[] = [];
  let offset = 0;
  for (const file of files) {
    const fields = describe(file);
    const name = Buffer.from(file.name);
    const position = Buffer.alloc(14);
    position.writeUInt32LE(offset, 10);
    directory.push(Buffer.from('PK\x01\x02\x14\x00', 'latin1'), fields, position, name);
    const content = [Buffer.from('PK\x03\x04', 'latin1'), fields, name, file.data];
    contents.push(...content);
    // A 5-byte name with 100 bytes of data advances this by 4 + 26 + 5 + 100 = 135. After the loop
    // it is where the directory starts.
    offset += content.reduce((length, part) => length + part.length, 0);
  }
  const listed = Buffer.concat(directory);
  const end = Buffer.alloc(22);
  end.write('PK\x05\x06', 'latin1');
  end.writeUInt16LE(files.length, 8);
  end.writeUInt16LE(files.length, 10);
  end.writeUInt32LE(listed.length, 12);
  end.writeUInt32LE(offset, 16);
  return Buffer.concat([...contents, listed, end]);
};
