/** As on phones, and a browser that refuses its storage rejects instead of throwing. */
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
    // Without a key everything has been removed.
    if (event.key === key || event.key === null) listener();
  };
  window.addEventListener('storage', hear);
  return () => window.removeEventListener('storage', hear);
}
