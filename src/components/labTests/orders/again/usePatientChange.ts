/*
 * Holds which order is getting a new patient and carries the change out. A patient comes from the
 * list or from the profile editor, and both ways pass the age check in `takeIn` before `give`
 * sends anything. `choice` drives the list: undefined hides it, an order opens it, and an
 * `outcome` adds what became of the last attempt. After a success, the work goes on until the user
 * has closed the message and the orders are reloaded.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import type { ShownOrder } from '@/components/shared/orders/labTests/card/model';
import { shownItems } from '@/components/shared/orders/labTests/order';
import type { NewProfileRecord } from '@/components/shared/people/signUpForm/useSignUpForm';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { diagnostics } from '@/config/strings/labTests';
import { unsure } from '@/config/strings/lostAnswers';
import { DIAGNOSTIC_EDIT_PAITENT_ITEMS, DIAGNOSTIC_EDIT_PAITENT_SOURCE } from '@/config/tables/labTestWords';
import { useClient } from '@/graphql/client/context';
import { GENDER } from '@/graphql/enums/patients';
import { checkPatientWithSkuGender, isTooYoungForOrder } from '@/helpers/labTests/checks';
import { getPatientDetailsById } from '@/helpers/labTests/patients';
import { isUnsure } from '@/helpers/settle';
import type { Patient } from '@/providers/appCommonValues';
import { useAllCurrentPatients } from '@/providers/patients';
import { useOrderWork } from '../actions/useOrderWork';
import type { Reload } from '../change/useChangeRequests';
import { isForAnyAge, isForChildren, switchPatient } from './switchPatient';

type Source = (typeof DIAGNOSTIC_EDIT_PAITENT_SOURCE)[keyof typeof DIAGNOSTIC_EDIT_PAITENT_SOURCE];

/** The order whose patient is being chosen, and what became of the last choice. */
type Choice = {
  order: ShownOrder;
  source: Source;
  /**
   * Absent while the user is still choosing.
   */
  outcome?: 'success' | 'fail';
  /** Called once the user has read of the success. */
  onRead?: () => void;
};

/** Gives a placed order to another one of the family, or to a corrected profile. */
export function usePatientChange(reload: Reload) {
  const client = useClient();
  const navigation = useNavigation<Navigation>();
  const { allCurrentPatients, currentPatient } = useAllCurrentPatients();
  const { showVelAlert, hideVelAlert } = useUIElements();
  const [choice, setChoice] = useState<Choice>();
  // The list itself says that it failed.
  const run = useOrderWork(() => {});

  const choose = (order: ShownOrder, source: Source = DIAGNOSTIC_EDIT_PAITENT_SOURCE.MY_ORDERS) =>
    setChoice({ order, source });

  // The success is put on show while the promise for `reload` is being built, so before `reload`
  // itself starts. That promise resolves when `close` calls `onRead`.
  function give({ order, source }: Choice, patient: Patient) {
    setChoice(undefined);
    // The list is closed already, so choosing the same patient again just ends the matter without
    // a request.
    if (patient.id === order.patientId) return;
    void run('_onChangeSelectedPatient_YourOrdersTests', async () => {
      try {
        await switchPatient(client, order, patient.id);
        // The loader turns until the orders are read again.
        await reload(new Promise((onRead) => setChoice({ order, source, outcome: 'success', onRead })));
      } catch (error) {
        // An unsure outcome must not read as a failure, since the order may have been changed; the
        // list therefore stays closed and an alert says so.
        if (isUnsure(error)) showVelAlert({ title: common.uhOh, description: unsure.orderChanged });
        else setChoice({ order, source, outcome: 'fail' });
        // Passed on so that `run` sees the failure, too; its own report is empty, so the user is
        // told once.
        throw error;
      }
    });
  }

  function takeIn(given: Choice, profile: Patient) {
    // The exemption belongs to the order, so it is asked first: an order with only a children's
    // test takes a patient of any age.
    if (isForAnyAge(given.order) || !isTooYoungForOrder(profile)) return give(given, profile);
    setChoice(undefined);
    showVelAlert({
      title: common.uhOh,
      description: diagnostics.minorAgeText,
      onPressOk() {
        hideVelAlert();
        // Opens the list again for the same order, without an outcome, so that somebody else can
        // be chosen.
        choose(given.order, given.source);
      },
    });
  }

  function openEditor(given: Choice, type: string, profile?: Patient) {
    // The list closes here, but `given` lives on in the callback below, so a profile saved later
    // still reaches the right order.
    setChoice(undefined);
    const { order, source } = given;
    // Undefined where the tests are not bound to one gender; the editor then gets `GENDER.ALL`.
    const [gender] = checkPatientWithSkuGender(shownItems(order.diagnosticOrderLineItems)).removeAllOther;
    navigation.navigate(AppRoutes.EditProfile, {
      isEdit: Boolean(profile),
      isModify: Boolean(profile),
      profileData: profile,
      skuGenderName: gender?.toUpperCase() ?? GENDER.ALL,
      displayId: order.displayId,
      source,
      type,
      isRtpcr: order.diagnosticOrderLineItems?.some((line) => isForChildren(line?.itemId)),
      mobileNumber: currentPatient?.mobileNumber,
      // Nothing happens to the order if the editor reports no profile.
      onNewProfileAdded: ({ profileData }: Partial<NewProfileRecord>) =>
        profileData && takeIn(given, profileData),
    });
  }

  return {
    choice,
    choose,
    /** Corrects who the order is for: the correction becomes a profile of its own. */
    correct(order: ShownOrder, source: Source = DIAGNOSTIC_EDIT_PAITENT_SOURCE.MY_ORDERS) {
      // If no profile is found, the editor opens neither for editing nor for modifying.
      const profile = getPatientDetailsById(allCurrentPatients, order.patientId);
      openEditor({ order, source }, DIAGNOSTIC_EDIT_PAITENT_ITEMS.EDIT_PATIENT, profile);
    },
    give: (patient: Patient) => choice && takeIn(choice, patient),
    addProfile: () => choice && openEditor(choice, DIAGNOSTIC_EDIT_PAITENT_ITEMS.CHOOSE_ANOTHER),
    close() {
      setChoice(undefined);
      // `choice` is still the value from this render, so `onRead` can be called although the state
      // has just been cleared. It is what lets a waiting reload go on.
      choice?.onRead?.();
    },
    // Choosing the same order afresh drops the outcome and keeps the list open.
    forgetFailure: () => choice && choose(choice.order, choice.source),
  };
}

export type PatientChange = ReturnType<typeof usePatientChange>;
