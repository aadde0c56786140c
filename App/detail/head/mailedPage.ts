/** The record's page on the web, on which it is mailed at once. */
export const mailedPage = (tenderId: string): string => {
  const callback = JSON.stringify({ entityId: tenderId, operation: 'EMAIL' });
  return `/tender/detail/${tenderId}?callbackObj=${callback}`;
};
