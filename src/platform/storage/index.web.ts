/** The browser's storage. All functions are asynchronous: where it is refused they reject, as on phones. */
export const storage: typeof import('./index').storage = {
  get: async (key) => localStorage.getItem(key),
  set: async (key, value) => localStorage.setItem(key, value),
  remove: async (key) => localStorage.removeItem(key),
  getMany: async (keys) => keys.map((key) => localStorage.getItem(key)),
  allKeys: async () => Object.keys(localStorage),
  removeMany: async (keys) => keys.forEach((key) => localStorage.removeItem(key)),
};

export function onChangedElsewhere(key: string, listener: () => void) {
  const hear = (event: StorageEvent) => {
    // An event without a key tells that everything was removed.
    if (event.key === key || event.key === null) listener();
  };
  window.addEventListener('storage', hear);
  return () => window.removeEventListener('storage', hear);
}
