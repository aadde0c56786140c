/**
 * Reads server-sent events out of a text that comes in pieces, cut anywhere. Gives the function
 * that takes the next piece.
 */
export const eventStreamReader = (onEvent: (event: string, data: string) => void) => {
  let rest = '';
  let event = '';
  let data: string[] = [];

  const readLine = (line: string): void => {
    if (line === '') {
      if (data.length > 0) onEvent(event || 'message', data.join('\n'));
      event = '';
      data = [];
      return;
    }
    const [, field, value = ''] = /^([^:]*)(?:: ?(.*))?$/s.exec(line) ?? [];
    if (field === 'event') event = value;
    if (field === 'data') data.push(value);
  };

  return (piece: string): void => {
    // A "\r" at the end may be the first half of a line break.
    const lines = (rest + piece).split(/\r\n|\n|\r(?!$)/);
    rest = lines.pop() ?? '';
    for (const line of lines) readLine(line);
  };
};
