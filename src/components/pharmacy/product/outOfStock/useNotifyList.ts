import { useEffect, useState } from 'react';
import { storage } from '@/platform/storage';

const KEY = 'userNotifyId';

function listIn(text: string | null): string[] {
  try {
    const list: unknown = JSON.parse(text ?? '[]');
    return Array.isArray(list) ? list.map(String) : [];
  } catch {
    return [];
  }
}

/** The products that the pharmacy is looking for on the user's behalf, in the order of asking. */
export function useNotifyList() {
  const [list, setList] = useState<string[]>([]);
  useEffect(() => {
    storage.get(KEY).then(
      (text) => setList((asked) => [...listIn(text), ...asked]),
      () => {},
    );
  }, []);

  return {
    isAwaited: (sku: string) => list.includes(sku),
    add(sku: string) {
      const longer = [...list, sku];
      setList(longer);
      storage.set(KEY, JSON.stringify(longer)).catch(() => {});
    },
  };
}
