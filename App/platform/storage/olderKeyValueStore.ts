import AsyncStorage from '@react-native-async-storage/async-storage';

/** The store of earlier versions of the app. It is only read, and emptied. */
export const getText = async (key: string): Promise<string | undefined> =>
  (await AsyncStorage.getItem(key)) ?? undefined;

export const remove = (key: string): Promise<void> => AsyncStorage.removeItem(key);
