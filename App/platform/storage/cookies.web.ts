/** A browser keeps the cookies of other sites to itself. */
export const clearCookies = async (): Promise<void> => {};

export const readCookie = async (_address: string, _name: string): Promise<string | undefined> =>
  undefined;
