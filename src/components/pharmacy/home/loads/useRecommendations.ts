/*
 * Requests the patient's recommendations through a store action and returns the first few for the
 * page. `load` runs when the page comes to the front or the patient changes, and on news while the
 * list is missing; the answer comes back through `medicineHomePageApiResponse`. Each answer also
 * updates the cashback in the store and the copy on the device. A link can open the whole list
 * once it has products.
 */
import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useSelector } from 'react-redux';
import type { StackNavigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { AppConfig } from '@/config/AppConfig';
import { banner_context } from '@/config/strings/codes';
import { useClient } from '@/graphql/client/context';
import { useAgainOnNews } from '@/helpers/useAgainOnNews';
import { useCurrentPatient } from '@/providers/patients';
import { PharmacyActionTypes } from '@/store/actionTypes';
import { setOrvanaCashback } from '@/store/orvanaMembership/slice';
import { pharmacyHomepageActions, pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';
import type { MedicineRoute } from '../types';
import { keepOnDevice } from './cache';
import { cashbackIn } from '../../productCards/model';
import { recommendedIn } from './model';

const MOST_ON_PAGE = 9;

/** The patient whose recommendations are in the store or being loaded. Kept when the page closes. */
let heldFor: string | undefined;

/** What the pharmacy recommends to the patient; a link may ask for the whole list at once. */
export function useRecommendations() {
  const navigation = useNavigation<StackNavigation>();
  const showsAll = useRoute<MedicineRoute>().params?.showRecommendedSection === true;
  const isFocused = useIsFocused();
  const client = useClient();
  const patient = useCurrentPatient();
  const { medicineHomePageApiResponse: answer } = useSelector(pharmacyHomepageSelector);
  const products = recommendedIn(answer);
  // Lasts as long as the page, whereas `heldFor` outlives it. A reopened page therefore asks
  // again, but goes on showing the list already held for the same patient.
  const loadedFor = useRef<string>(undefined);

  function load() {
    // Skips the request only if this page has asked for this patient and the list is there; after
    // a failure the next focus asks again.
    if (!patient || (loadedFor.current === patient.id && answer.getRecommendedProductsList)) return;
    loadedFor.current = patient.id;
    // Empties the answer before asking for somebody else, so that one patient never sees another's
    // recommendations while waiting.
    if (heldFor !== patient.id) store.dispatch(pharmacyHomepageActions.setMedicineHomePageApiResponse({}));
    heldFor = patient.id;
    store.dispatch({
      type: PharmacyActionTypes.MEDICINE_HOMEPAGE_API_CALLS,
      payload: {
        patientUhid: patient.uhid ?? '',
        mobile_number: patient.mobileNumber ?? '',
        banner_context: banner_context.PHARMACY_HOME,
        user_state: 'LOGGED_IN',
        banner_display_type: ['banner'],
        plan_id: AppConfig.Configuration.ORVANA_PLAN_ID,
      },
      client,
    });
  }
  const begin = useEffectEvent(load);
  useEffect(() => {
    if (isFocused) begin();
  }, [isFocused, patient?.id]);
  useAgainOnNews(!answer.getRecommendedProductsList, load);

  const take = useEffectEvent(() => {
    // An answer without this key says nothing about cashback and leaves the stored one as it is; a
    // null under the key clears it.
    if ('GetCashbackDetailsOfPlanById' in answer)
      store.dispatch(setOrvanaCashback(cashbackIn(answer.GetCashbackDetailsOfPlanById) ?? null));
    if (products.length) keepOnDevice('recomended_product', products);
  });
  useEffect(() => take(), [answer]);

  const openAll = useEffectEvent(() => {
    // The tab keeps its parameters.
    navigation.setParams({ showRecommendedSection: undefined });
    // Passes on the full list, not the nine shown on the page.
    navigation.navigate(AppRoutes.MedicineListing, {
      products,
      title: 'RECOMMENDED FOR YOU',
      movedFrom: 'home',
    });
  });
  // Waits for the products, as the link may arrive before them. Clearing the parameter makes this
  // false, so coming back does not open the list again.
  const isDue = showsAll && isFocused && products.length > 0;
  useEffect(() => {
    if (isDue) openAll();
  }, [isDue]);

  return products.slice(0, MOST_ON_PAGE);
}
