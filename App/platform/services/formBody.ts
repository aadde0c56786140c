import { randomUUID } from 'expo-crypto';

/** Browsers write names into a part's header like this, whatever other letters they hold. */
const quoted = (text: string): string => `"${text.replace(/["\r\n]/g, encodeURIComponent)}"`;

const headerOf = (name: string, value: File | string): string => {
  const disposition = `Content-Disposition: form-data; name=${quoted(name)}`;
  return typeof value === 'string'
    ? disposition
    : `${disposition}; filename=${quoted(value.name)}\r\nContent-Type: ${value.type || 'application/octet-stream'}`;
};

const joined = (pieces: readonly Uint8Array[]): ArrayBuffer => {
  const whole = new Uint8Array(pieces.reduce((sum, { length }) => sum + length, 0));
  let at = 0;
  for (const piece of pieces) {
    whole.set(piece, at);
    at += piece.length;
  }
  return whole.buffer;
};

/**
 * A form as it is sent. The phone's own way percent-encodes the names of files, so that the server
 * doesn't find those with a blank or a letter beyond English.
 */
export const formBody = (form: FormData): BodyInit => {
  const boundary = randomUUID();
  const bytesOf = (text: string) => new TextEncoder().encode(text);
  const arrayBuffer = async () => {
    const pieces: Uint8Array[] = [];
    for (const [name, value] of form.entries()) {
      pieces.push(
        bytesOf(`--${boundary}\r\n${headerOf(name, value)}\r\n\r\n`),
        typeof value === 'string' ? bytesOf(value) : await value.bytes(),
        bytesOf('\r\n'),
      );
    }
    return joined([...pieces, bytesOf(`--${boundary}--\r\n`)]);
  };
  // The phone's requests take whatever has a type and gives its bytes.
  return { type: `multipart/form-data; boundary=${boundary}`, arrayBuffer } as unknown as Blob;
};
