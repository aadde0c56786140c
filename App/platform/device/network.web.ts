/**
 * Answers from navigator.onLine: once when asked, or for a watcher at the start and at each online
 * or offline event until it stops.
 */
export const isConnected = async (): Promise<boolean> => navigator.onLine;

export const watchConnection = (tell: (isOnline: boolean) => void): (() => void) => {
  const say = () => tell(navigator.onLine);
  say();
  addEventListener('online', say);
  addEventListener('offline', say);
  return () => {
    removeEventListener('online', say);
    removeEventListener('offline', say);
  };
};
