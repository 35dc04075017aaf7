import { useEffect, useEffectEvent, useState } from 'react';
import { getSpecialOffersPageWidgets } from '@/api/content';
import { getSpecialOffersPageCoupons, type CouponOffer } from '@/api/coupons';
import { getSpecialOffersPageBrands, getSpecialOffersPageCategory } from '@/api/pharmacy';
import type { CategoryTile, OfferBrand } from '@/common/pharmacyTypes';
import { inTime } from '@/common/inTime';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import type { Widget } from './model';
import { FETCH_FAILED } from './texts';

const nothing = {
  widgets: [] as Widget[],
  coupons: [] as CouponOffer[],
  categories: [] as CategoryTile[],
  brands: [] as OfferBrand[],
};
type Part = Partial<typeof nothing>;

// Without an order of its own the page has the usual one.
const loadOrder = async (): Promise<Part> => ({
  widgets: await getSpecialOffersPageWidgets().then(
    ({ data }) => data?.data ?? [],
    () => [],
  ),
});
const loads: (() => Promise<Part>)[] = [
  loadOrder,
  async () => ({ coupons: (await getSpecialOffersPageCoupons()).data?.response ?? [] }),
  async () => ({ categories: (await getSpecialOffersPageCategory()).data || [] }),
  async () => ({ brands: (await getSpecialOffersPageBrands()).data || [] }),
];

/** What the page has to offer. Each part shows as soon as it is there, whatever becomes of the others. */
export function useSpecialOffers() {
  const { showVelAlert } = useUIElements();
  const [offers, setOffers] = useState(nothing);

  const tellFailure = useEffectEvent(() => showVelAlert({ title: common.uhOh, description: FETCH_FAILED }));
  useEffect(() => {
    let isOpen = true;
    for (const load of loads)
      inTime(load(), 'Loading offers').then(
        (part) => setOffers((others) => ({ ...others, ...part })),
        () => isOpen && tellFailure(),
      );
    return () => {
      isOpen = false;
    };
  }, []);

  return offers;
}
