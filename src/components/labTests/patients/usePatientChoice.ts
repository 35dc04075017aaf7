import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { type ItemRow } from '@/helpers/labTests/itemNotices';
import {
  isUnavailable,
  itemsAfterTap,
  itemsForChosen,
  itemsForNew,
  selectedOf,
} from '@/helpers/labTests/itemRules';
import type { NewProfileRecord } from '@/components/shared/people/signUpForm/useSignUpForm';
import { useSwitchPatient } from '@/components/shared/people/useSwitchPatient';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { diagnostics } from '@/config/strings/labTests';
import { DIAGNOSTIC_MODIFY_CART_CT_ACTION as Action } from '@/config/tables/labTestWords';
import { checkPatientAge } from '@/helpers/labTests/checks';
import { isRtpcrInCart } from '@/helpers/labTests/items';
import type { DiagnosticsCartItem, DiagnosticsPatientCartItem } from '@/helpers/labTests/types';
import type { Patient } from '@/providers/appCommonValues';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useAllCurrentPatients } from '@/providers/patients';
import type { PatientLimit } from './limit';
import { useProfileCompletion } from './useProfileCompletion';

export type ChangeAction = (typeof Action)['ITEM_ADDED' | 'ITEM_REMOVED' | 'ADD_NEW_MEMBER'];

/** The lists of a screen that say who gets what. */
type Booking = {
  carts: readonly DiagnosticsPatientCartItem[];
  /** Gives a patient these items in place of what they had. */
  put: (patientId: string, items: DiagnosticsCartItem[], action: ChangeAction) => void;
  drop: (patientId: string) => void;
  /** Where it is reached, nobody else can be chosen. */
  limit?: PatientLimit;
};

/** What the user does to these lists, after what has to be known and allowed before they change. */
export function usePatientChoice({ carts, put, drop, limit }: Booking) {
  const navigation = useNavigation<Navigation>();
  const cart = useDiagnosticsCart();
  const { cartItems } = cart;
  const { currentPatient } = useAllCurrentPatients();
  const { showVelAlert } = useUIElements();
  const switchPatient = useSwitchPatient();
  /** Whom the user has added here. */
  const [addedIds, setAddedIds] = useState<string[]>([]);

  const itemsOf = (patient: Patient) => carts.find(({ patientId }) => patientId === patient.id)?.cartItems;
  const refuseChild = () =>
    showVelAlert({ title: common.uhOh, description: diagnostics.minorAgeText, opacity: 1 });

  function takeOut({ id }: Patient) {
    cart.setIsSinglePatientDeselected(true);
    drop(id);
  }

  function toggle(patient: Patient) {
    if (itemsOf(patient)) return takeOut(patient);
    if (carts.length === limit?.most)
      return showVelAlert({ title: common.uhOh, description: limit.message, opacity: 1 });
    put(patient.id, itemsForChosen(patient, cartItems), Action.ITEM_ADDED);
    setAddedIds((ids) => [...ids, patient.id]);
  }

  /** The application goes on for whoever was completed or added here. The visit keeps its address. */
  function makeCurrent(patient: Patient) {
    if (patient.id === currentPatient?.id) return;
    if (!patient.dateOfBirth || !patient.gender) return cart.showSelectedPatient(patient);
    const { addresses, deliveryAddressId } = cart;
    switchPatient(patient);
    cart.setAddresses(addresses);
    cart.setDeliveryAddressId(deliveryAddressId);
  }

  const completion = useProfileCompletion((patient) => {
    if (checkPatientAge(patient)) return refuseChild();
    cart.showSelectedPatient(patient);
    makeCurrent(patient);
    toggle(patient);
  });

  /** Gives a new member of the family everything that is for them. */
  function welcome(patient: Patient) {
    if (checkPatientAge(patient)) return refuseChild();
    const items = itemsForNew(patient, cartItems);
    if (selectedOf(items).length) put(patient.id, items, Action.ADD_NEW_MEMBER);
    makeCurrent(patient);
  }

  /** What was taken in place of tests cannot be undone once the user has changed who gets what. */
  function forgetRecommendations() {
    if (cart.patientCartPackageRecommendationItems.length) cart.setPatientCartPackageRecommendationItems([]);
  }

  return {
    overlay: completion.overlay,
    addedIds,
    welcome,
    addMember: () =>
      navigation.navigate(AppRoutes.EditProfile, {
        isEdit: false,
        mobileNumber: currentPatient?.mobileNumber,
        onNewProfileAdded: ({ profileData }: Partial<NewProfileRecord>) =>
          profileData && welcome(profileData),
      }),
    pressPatient(patient: Patient) {
      forgetRecommendations();
      if (isUnavailable(patient, cartItems)) return;
      if (checkPatientAge(patient) && !isRtpcrInCart(cartItems)) refuseChild();
      else if (!patient.dateOfBirth || !patient.gender) completion.open(patient);
      else toggle(patient);
    },
    pressItem(patient: Patient, { item, isForPatient, isIncluded }: ItemRow) {
      if (isIncluded) return;
      forgetRecommendations();
      const own = itemsOf(patient);
      if (!own || !isForPatient) return;
      const items = itemsAfterTap(patient, own, item);
      if (!selectedOf(items).length) takeOut(patient);
      else put(patient.id, items, item.isSelected ? Action.ITEM_REMOVED : Action.ITEM_ADDED);
    },
  };
}
