import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

/**
 * The user's own contracts that have been before their eyes. Until then one that was begun without
 * an answer, or left too early, is gone on with instead of beginning another.
 */
const seen = new Set<string>();

export const isSeenContract = ({ contractId = '' }: { readonly contractId?: string }): boolean =>
  seen.has(contractId);

export const markAsSeen = (contractId = ''): void => void seen.add(contractId);

/** For what shows a contract: the list behind another screen may have been renewed unseen. */
export const useSeenContract = (contractId?: string): void => {
  useFocusEffect(useCallback(() => markAsSeen(contractId), [contractId]));
};
