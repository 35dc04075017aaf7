/*
 * Remembers the address of one image on the device. Setting it changes the state and the cache,
 * and fetching brings the kept address back into the state. Without a provider the default value
 * does nothing, so useCache does not throw.
 */
import { createContext, use, useState, type PropsWithChildren } from 'react';
import { Cache } from '@/helpers/cache';
import { storage } from '@/platform/storage';

const KEY = 'MEDICINE_HOME_TOP_SLIDER_FIRST_IMAGE';
const cache = new Cache({ namespace: KEY, policy: { maxEntries: 100, stdTTL: 100 }, backend: storage });

type CacheValue = {
  /** Shown in place of the pharmacy home's slider while that loads. */
  medicineTopSliderFirstImage: string;
  setMedicineTopSliderFirstImage: (address: string) => void;
  fetchMedicineTopSliderFirstImage: () => Promise<void>;
};

export const CacheContext = createContext<CacheValue>({
  medicineTopSliderFirstImage: '',
  setMedicineTopSliderFirstImage: () => {},
  fetchMedicineTopSliderFirstImage: async () => {},
});

export function CacheProvider({ children }: PropsWithChildren) {
  const [image, setImage] = useState('');
  const value: CacheValue = {
    medicineTopSliderFirstImage: image,
    setMedicineTopSliderFirstImage: (address) => {
      // An empty address does not erase the kept one, and the address already shown is not written
      // again.
      if (!address || address === image) return;
      setImage(address);
      void cache.set(KEY, address).catch(() => {});
    },
    fetchMedicineTopSliderFirstImage: async () => {
      // A failed read counts as nothing kept, and the image stays as it is.
      const address = await cache.get(KEY).catch(() => undefined);
      if (address && typeof address === 'string') setImage(address);
    },
  };
  return <CacheContext value={value}>{children}</CacheContext>;
}

export const useCache = () => use(CacheContext);
