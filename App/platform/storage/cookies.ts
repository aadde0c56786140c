import CookieManager from '@preeternal/react-native-cookie-manager';

/** Forgets the cookies of every web page that the app showed. */
export const clearCookies = async (): Promise<void> => {
  await CookieManager.clearAllStores();
};

/** The value of a cookie that web pages of an address have left in the app. */
export const readCookie = async (address: string, name: string): Promise<string | undefined> => {
  const cookies = await CookieManager.getAsArray(address, { iosCookieStore: 'webKit' });
  return cookies.find((cookie) => cookie.name === name)?.value;
};
