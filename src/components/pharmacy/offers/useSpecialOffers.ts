import { getSpecialOffersPageWidgets } from '@/api/content';
import { getSpecialOffersPageCoupons } from '@/api/coupons';
import { getSpecialOffersPageBrands, getSpecialOffersPageCategory } from '@/api/pharmacy';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { useLoad } from '@/helpers/useLoad';
import { FETCH_FAILED } from './texts';

/** What the page has to offer. Each part shows as soon as it is there, whatever becomes of the others. */
export function useSpecialOffers() {
  const { showVelAlert } = useUIElements();
  const onFailure = () => showVelAlert({ title: common.uhOh, description: FETCH_FAILED });

  // If the order of the sections cannot be loaded they stand in the usual one, so no failure is shown.
  const widgets = useLoad('SpecialOffers_widgets', getSpecialOffersPageWidgets);
  const coupons = useLoad('SpecialOffers_coupons', getSpecialOffersPageCoupons, { onFailure });
  const categories = useLoad('SpecialOffers_categories', getSpecialOffersPageCategory, { onFailure });
  const brands = useLoad('SpecialOffers_brands', getSpecialOffersPageBrands, { onFailure });

  return {
    widgets: widgets.answer?.data?.data ?? [],
    coupons: coupons.answer?.data?.response ?? [],
    categories: categories.answer?.data || [],
    brands: brands.answer?.data || [],
  };
}
