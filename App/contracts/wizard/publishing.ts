import { appStore } from '../../core/store/processSlots';
import SnackBarActions from '../../core/store/SnackBarSlice';

/** The contracts that will be published once the registry has answered, and how to stop that. */
const awaited = new Map<string, () => void>();

/** Whoever changes a contract meanwhile isn't done with it, and publishes it anew. */
export const stopPublishing = (contractId = ''): void => {
  const stop = awaited.get(contractId);
  if (!stop) return;
  stop();
  awaited.delete(contractId);
  const message = 'Contract not published, since you have changed it.';
  appStore().dispatch(SnackBarActions.showErrorShort(message));
};

/** Waits for what has to be known before a contract is published. Nothing comes of a stopped attempt. */
export const beforePublishing = async <Answer>(
  contractId = '',
  answer: Promise<Answer>,
): Promise<Answer | undefined> => {
  // Of several attempts the last one counts.
  awaited.get(contractId)?.();
  let stop = () => {};
  const stopped = new Promise<undefined>((resolve) => {
    stop = () => resolve(undefined);
  });
  awaited.set(contractId, stop);
  const outcome = await Promise.race([answer, stopped]);
  if (awaited.get(contractId) === stop) awaited.delete(contractId);
  return outcome;
};
