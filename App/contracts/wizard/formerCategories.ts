/** By contract, since the app started. */
const former = new Map<string, readonly (readonly string[])[]>();

/** The categories that a contract has had: its description may still name them. */
export const formerCategories = (contractId = ''): readonly (readonly string[])[] =>
  former.get(contractId) ?? [];

export const noteCategories = (contractId: string, names: readonly string[]): void =>
  void former.set(contractId, [...formerCategories(contractId), names]);
