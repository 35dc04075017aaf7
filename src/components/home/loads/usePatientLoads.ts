import { useNavigation } from '@react-navigation/native';
import { ahead } from '@/common/ahead';
import { useAppCommonData } from '@/providers/AppCommonData';
import type { Patient } from '@/providers/appCommonValues';
import { useCurrentPatient } from '@/providers/patients';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { AppConfig } from '@/config/AppConfig';
import { fetchPatientAddressList, updatePatientAppVersion } from '@/graphql/calls/account';
import { useClient } from '@/graphql/client/context';
import { checkCleverTapLoginStatus } from '@/helpers/identities';
import { CommonBugFender } from '@/platform/logging';
import { useLoad } from '@/helpers/useLoad';
import { storage } from '@/platform/storage';
import { PharmacyActionTypes } from '@/store/actionTypes';
import { pharmacyHomepageActions } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';
import { HOME_SOURCE } from '@/components/shared/homePages/types';
import { fetchAppointmentCounts } from './appointmentCounts';
import { saveDeviceTokenOnce } from './pushRegistration';
import type { useHomeValues } from './useHomeValues';
import type { useMembershipLoads } from './useMembershipLoads';
import { useIsSelected } from './useIsSelected';

type Loads = ReturnType<typeof useHomeValues> & ReturnType<typeof useMembershipLoads>;

/** The name under which a failure to count the appointments is recorded. */
const COUNT = 'ConsultRoom_getPatientFutureAppointmentCount';

/** Nobody is asked for anything before home stands there. */
const forCalls = () => ahead(() => import('@/helpers/permissions'));

/** The loads that belong to the selected patient and run again for another one. */
export function usePatientLoads(loads: Loads) {
  const client = useClient();
  const patient = useCurrentPatient();
  const isSelected = useIsSelected();
  const navigation = useNavigation();
  const { bannerDataHome } = useAppCommonData();
  const { showVelAlert, hideVelAlert, takeBackAlert } = useUIElements();
  const isLeaner = Boolean(AppConfig.Configuration.IS_LEANER_VERSION);

  async function promptCallPermissionsIfNeeded({ id }: Patient) {
    const counts = await fetchAppointmentCounts(client, id);
    const online = (counts?.upcomingConsultsCount ?? 0) - (counts?.upcomingPhysicalConsultsCount ?? 0);
    if (online <= 0) return;
    const { overlyCallPermissions } = await forCalls();
    await overlyCallPermissions({
      patient,
      doctor: 'the doctor',
      // The user may have gone on meanwhile, to a payment for instance, or go on before the question is drawn.
      showVelAlert(question) {
        if (!isSelected(id) || !navigation.isFocused()) return;
        showVelAlert(question);
        const stop = navigation.addListener('blur', () => {
          takeBackAlert(question);
          stop();
        });
      },
      hideVelAlert,
      isUnDismissable: true,
      screenName: HOME_SOURCE,
    });
  }

  const appointmentCount = useLoad(COUNT, loads.loadActiveAppointmentCount, {
    key: (!isLeaner && patient?.id) || '',
    isLive: true,
    isOnce: true,
  });

  return {
    saveDeviceToken() {
      if (patient) void saveDeviceTokenOnce(client, patient.id);
    },

    loadPatientScopedData() {
      // Those that the device has kept are of the last visit.
      if (!bannerDataHome?.length) void loads.loadHomeBanners();
      if (!patient) return;
      const { id } = patient;
      if (!isLeaner) {
        void loads.loadSubscriptionsWithBenefits();
        // Forgetting the patient before has set the count back, which may have been loaded already.
        appointmentCount.load();
      }
      void updatePatientAppVersion(client, patient);
      void checkCleverTapLoginStatus(patient).catch(() => {});
      void saveDeviceTokenOnce(client, id);
      void storage.set('selectedProfileId', JSON.stringify(id)).catch(() => {});
    },

    loadPharmacyCart() {
      store.dispatch({ type: PharmacyActionTypes.FETCH_CART_API, payload: { client } });
    },

    async loadPatientAddresses() {
      if (!patient) return;
      try {
        const { data } = await fetchPatientAddressList(client, patient.id);
        if (!isSelected(patient.id)) return;
        const addresses = data.getPatientAddressList?.addressList ?? [];
        store.dispatch(pharmacyHomepageActions.setAddresses(addresses));
      } catch (error) {
        void CommonBugFender('fetching_Addresses_on_Home_Page', error);
      }
    },

    /** Asks for camera and microphone in time when the patient has a video consultation ahead. */
    async checkCallPermissions() {
      if (isLeaner || !patient) return;
      try {
        const { checkPermissions } = await forCalls();
        const granted = await checkPermissions(['camera', 'microphone']).catch(() => undefined);
        if (!granted || (granted.camera === 'authorized' && granted.microphone === 'authorized')) return;
        await promptCallPermissionsIfNeeded(patient);
      } catch (error) {
        void CommonBugFender(COUNT, error);
      }
    },
  };
}
