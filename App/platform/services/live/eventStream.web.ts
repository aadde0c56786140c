import type { EventStreamListener } from './eventStream';

export const openEventStream = (
  address: string,
  { events, onEvent, onEnd }: EventStreamListener,
): (() => void) => {
  const source = new EventSource(address);
  for (const event of events)
    source.addEventListener(event, ({ data }: MessageEvent<string>) => onEvent(event, data));
  source.onerror = () => {
    // Left alone it would try again by itself, at a pace of its own.
    source.close();
    onEnd();
  };
  return () => source.close();
};
