import { eventStreamReader } from './eventStreamReader';

export interface EventStreamListener {
  /** The kinds of event that are wanted. */
  readonly events: readonly string[];
  readonly onEvent: (event: string, data: string) => void;
  /** The stream broke, or never came about. It is not opened again. */
  readonly onEnd: () => void;
}

/** Opens a stream of server-sent events and gives the step that closes it. */
export const openEventStream = (
  address: string,
  { events, onEvent, onEnd }: EventStreamListener,
): (() => void) => {
  const request = new XMLHttpRequest();
  const read = eventStreamReader((event, data) => {
    if (events.includes(event)) onEvent(event, data);
  });
  let length = 0;
  const readOn = () => {
    if (request.status !== 200) return;
    const text = request.responseText.slice(length);
    length += text.length;
    read(text);
  };
  request.onprogress = readOn;
  // Comes after the end of the answer as well as after a failure.
  request.onloadend = onEnd;
  request.open('GET', address);
  request.setRequestHeader('Accept', 'text/event-stream');
  request.setRequestHeader('Cache-Control', 'no-cache');
  request.send();
  return () => {
    request.onprogress = null;
    request.onloadend = null;
    request.abort();
  };
};
