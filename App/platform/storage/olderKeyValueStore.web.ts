/** No earlier version of the app ran in a browser. */
export const getText = async (_key: string): Promise<string | undefined> => undefined;
export const remove = async (_key: string): Promise<void> => {};
