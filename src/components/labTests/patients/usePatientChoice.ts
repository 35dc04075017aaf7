import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { AppRoutes } from '@/common/routes';
import type { NewProfileRecord } from '@/components/account/profiles/signUpForm/useSignUpForm';
import { useChoosePatient } from '@/components/consultations/booking/useChoosePatient';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { diagnostics } from '@/config/strings/labTests';
import { checkPatientAge } from '@/helpers/labTests/checks';
import { isRtpcrInCart } from '@/helpers/labTests/items';
import type { Patient } from '@/providers/appCommonValues';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useAllCurrentPatients } from '@/providers/patients';
import { isUnavailable } from './itemRules';
import { useProfileCompletion } from './useProfileCompletion';

type Host = {
  /** Puts a patient into the booking, or takes them out again. */
  toggle: (patient: Patient) => void;
  /** Gives a new member of the family everything that is for them. */
  welcome: (patient: Patient) => void;
};

/** For whom of the family tests are booked: what has to be known and allowed before a screen's list changes. */
export function usePatientChoice({ toggle, welcome }: Host) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const cart = useDiagnosticsCart();
  const { currentPatient } = useAllCurrentPatients();
  const choosePatient = useChoosePatient();
  const { showVelAlert, hideVelAlert } = useUIElements();

  const refuseChild = () =>
    showVelAlert({
      title: common.uhOh,
      description: diagnostics.minorAgeText,
      opacity: 1,
      onPressOk: hideVelAlert,
    });

  /** The one whom the rest of the application is about. */
  function makeCurrent(patient: Patient) {
    if (patient.id === currentPatient?.id) return;
    if (patient.dateOfBirth && patient.gender) choosePatient(patient);
    else cart.showSelectedPatient(patient);
  }

  const completion = useProfileCompletion((patient) => {
    if (checkPatientAge(patient)) return refuseChild();
    cart.showSelectedPatient(patient);
    makeCurrent(patient);
    toggle(patient);
  });

  function takeIn(patient: Patient) {
    if (checkPatientAge(patient)) return refuseChild();
    welcome(patient);
    makeCurrent(patient);
  }

  /** What was taken in place of tests cannot be undone once the user has changed who gets what. */
  function forgetRecommendations() {
    if (cart.patientCartPackageRecommendationItems.length) cart.setPatientCartPackageRecommendationItems([]);
  }

  return {
    overlay: completion.overlay,
    forgetRecommendations,
    takeIn,
    press(patient: Patient) {
      forgetRecommendations();
      if (isUnavailable(patient, cart.cartItems)) return;
      if (checkPatientAge(patient) && !isRtpcrInCart(cart.cartItems)) refuseChild();
      else if (!patient.dateOfBirth || !patient.gender) completion.open(patient);
      else toggle(patient);
    },
    addMember: () =>
      navigation.navigate(AppRoutes.EditProfile, {
        isEdit: false,
        isPoptype: true,
        mobileNumber: currentPatient?.mobileNumber,
        onNewProfileAdded: ({ profileData }: Partial<NewProfileRecord>) => profileData && takeIn(profileData),
      }),
  };
}

export type PatientChoice = ReturnType<typeof usePatientChoice>;
