import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useSelector } from 'react-redux';
import { getMedicinePageCategoryTree } from '@/api/pharmacy';
import { AppRoutes } from '@/common/routes';
import { useAgainOnNews } from '@/helpers/useAgainOnNews';
import { useLoad } from '@/helpers/useLoad';
import { PharmacyActionTypes } from '@/store/actionTypes';
import { pharmacyHomepageActions, pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';
import { placeOfCart } from '../../places/placeOfCart';
import { keepOnDevice } from './cache';

/**
 * Loads the sections, banners and categories of the page when it opens, and what is missing whenever the user comes
 * back; the sections also for every other hub that serves them. Tells whether the categories could not be loaded.
 */
export function usePageContent() {
  const isFocused = useIsFocused();
  const { pincode } = useSelector(placeOfCart);
  const {
    axdcCode,
    medicinePageWidgetApiResponse: sections,
    hasPageLayoutFailed,
    medicinePageCategoryTreeData: categories,
  } = useSelector(pharmacyHomepageSelector);
  const askedFor = useRef<string>(undefined);

  function ask(type: string) {
    store.dispatch({ type, payload: { axdcCode, pharmacyPincode: pincode } });
  }
  function loadPage() {
    askedFor.current = axdcCode;
    ask(PharmacyActionTypes.MEDICINE_HOMEPAGE_WIDGETS_CALLS);
    ask(PharmacyActionTypes.MEDICINE_HOMEPAGE_BANNERS_CALL);
  }

  const categoryLoad = useLoad(
    `${AppRoutes.Medicine}_fetchCategoryTree`,
    () => getMedicinePageCategoryTree(axdcCode, pincode),
    {
      isWanted: isFocused && !categories.length,
      onAnswer({ data }) {
        if (!data) return;
        store.dispatch(pharmacyHomepageActions.setMedicinePageCategoryTreeData(data));
        keepOnDevice('fetch_medicine_page_categories', data);
      },
    },
  );

  const begin = useEffectEvent(() => {
    if (askedFor.current === undefined || !sections) loadPage();
  });
  useEffect(() => {
    if (isFocused) begin();
  }, [isFocused]);

  const followHub = useEffectEvent(() => {
    // While the cart moves to another place its hub is unknown for a moment; the last one counts until then.
    if (!axdcCode || axdcCode === askedFor.current) return;
    askedFor.current = axdcCode;
    ask(PharmacyActionTypes.MEDICINE_HOMEPAGE_WIDGETS_CALLS);
  });
  useEffect(() => {
    if (isFocused) followHub();
  }, [isFocused, axdcCode]);

  useAgainOnNews(hasPageLayoutFailed && !sections, loadPage);

  return categoryLoad.state === 'failed';
}
