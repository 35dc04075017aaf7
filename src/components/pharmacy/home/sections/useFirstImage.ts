/*
 * Shows the cached banner picture for five seconds after mounting, and stores the address of the
 * current first banner for the next visit.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import type { PharmacyBanner } from '@/common/pharmacyTypes';
import { useCache } from '@/providers/Cache';

const SHOWN_FOR = 5000;

/** The first banner of the last visit, which stands in until those of today are there. */
export function useFirstImage(banners: readonly PharmacyBanner[]) {
  const {
    medicineTopSliderFirstImage: image,
    setMedicineTopSliderFirstImage: keep,
    fetchMedicineTopSliderFirstImage: restore,
  } = useCache();
  const [isShown, setIsShown] = useState(true);

  // As an effect event this reads the latest image without being a dependency, so the timer starts
  // once per mount.
  const restoreOnce = useEffectEvent(() => {
    if (!image) void restore();
  });
  useEffect(() => {
    restoreOnce();
    const timer = setTimeout(() => setIsShown(false), SHOWN_FOR);
    return () => clearTimeout(timer);
  }, []);

  const first = banners[0]?.image ?? '';
  const remember = useEffectEvent(() => keep(first));
  useEffect(() => remember(), [first]);

  return isShown ? image : '';
}
