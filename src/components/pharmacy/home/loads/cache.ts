/*
 * Writes answers of the home page to the device; a failed write is dropped, since callers do not
 * wait for it.
 */
import { Cache } from '@/helpers/cache';
import { storage } from '@/platform/storage';

const medicineCache = new Cache({ namespace: 'medicine', policy: { maxEntries: 100 }, backend: storage });

export const keepOnDevice = (key: 'fetch_medicine_page_categories' | 'recomended_product', value: object) =>
  void medicineCache.set(key, value).catch(() => {});
