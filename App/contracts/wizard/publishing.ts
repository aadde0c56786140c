/** The contracts that will be published once the registry has answered, and how to stop that. */
const awaited = new Map<string, () => void>();

/** Whoever changes a contract meanwhile isn't done with it, and publishes it anew. */
export const stopPublishing = (contractId = ''): void => {
  awaited.get(contractId)?.();
  awaited.delete(contractId);
};

/** Waits for what has to be known before a contract is published. Nothing comes of a stopped attempt. */
export const beforePublishing = <Answer>(
  contractId: string | undefined,
  answer: Promise<Answer>,
): Promise<Answer | undefined> => {
  // Of several attempts the last one counts.
  stopPublishing(contractId);
  const stopped = new Promise<undefined>((resolve) => {
    awaited.set(contractId ?? '', () => resolve(undefined));
  });
  return Promise.race([answer, stopped]);
};
