import AsyncStorage from '@react-native-async-storage/async-storage';

/** The device's key-value storage: texts under text keys. An absent key reads as null. */
export const storage = {
  get: (key: string) => AsyncStorage.getItem(key),
  set: (key: string, value: string) => AsyncStorage.setItem(key, value),
  remove: (key: string) => AsyncStorage.removeItem(key),
  /** The values in the asked order. */
  getMany: async (keys: readonly string[]) =>
    (await AsyncStorage.multiGet([...keys])).map(([, value]) => value),
  allKeys: async () => [...(await AsyncStorage.getAllKeys())],
  removeMany: (keys: readonly string[]) => AsyncStorage.multiRemove([...keys]),
};

/** Tells of a value that another tab of the browser has changed. A phone has no other. */
export const onChangedElsewhere = (_key: string, _listener: () => void) => () => {};
