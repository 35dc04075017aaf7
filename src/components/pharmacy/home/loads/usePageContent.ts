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
 * Loads the sections, banners and categories of the page: when it opens, for every other hub that serves the
 * user, and what is missing whenever they come back. Tells whether the categories could not be loaded.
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

  function loadSections() {
    const payload = { axdcCode, pharmacyPincode: pincode };
    store.dispatch({ type: PharmacyActionTypes.MEDICINE_HOMEPAGE_WIDGETS_CALLS, payload });
    store.dispatch({ type: PharmacyActionTypes.MEDICINE_HOMEPAGE_BANNERS_CALL, payload });
  }

  const categoryLoad = useLoad(
    `${AppRoutes.Medicine}_fetchCategoryTree`,
    () => getMedicinePageCategoryTree(axdcCode, pincode),
    {
      key: `of hub ${axdcCode}`,
      isWanted: isFocused && !categories.length,
      onAnswer({ data }) {
        if (!data) return;
        store.dispatch(pharmacyHomepageActions.setMedicinePageCategoryTreeData(data));
        keepOnDevice('fetch_medicine_page_categories', data);
      },
    },
  );

  const load = useEffectEvent(() => {
    const isNewHub = axdcCode !== '' && axdcCode !== askedFor.current;
    if (askedFor.current === undefined || isNewHub || !sections) loadSections();
    // While the cart moves to another place its hub is unknown for a moment; the last one counts until then.
    askedFor.current = axdcCode || (askedFor.current ?? '');
  });
  useEffect(() => {
    if (isFocused) load();
  }, [isFocused, axdcCode]);

  useAgainOnNews(hasPageLayoutFailed && !sections, loadSections);

  return categoryLoad.state === 'failed';
}
