import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useAllCurrentPatients } from '@/providers/patients';
import { AppRoutes } from '@/common/routes';
import { addTestToDiagnosticCart } from '@/components/labTests/prescribed/addTestToDiagnosticCart';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { useClient } from '@/graphql/client/context';
import { uploadEPrescriptionsToServerCart } from '@/helpers/pharmacy/ePrescriptions';
import { doRequestAndAccessLocation } from '@/helpers/location';
import { CommonBugFender } from '@/platform/logging';
import { showAlert } from '@/platform/alerts';
import { PharmacyActionTypes } from '@/store/actionTypes';
import { store } from '@/store/store';
import type { HomeNavigation, HomeRoute } from '../types';
import { ePrescriptionOf, fetchCaseSheet, medicinesOf, type CaseSheet } from './caseSheet';

const NO_LOCATION = 'Unable to get location. We need your location in order to add tests to your cart.';
const NO_TESTS = 'No items are available in your location for now.';

/** Orders what a doctor has prescribed, when a link opens home for that. */
export function useReorder() {
  const navigation = useNavigation<HomeNavigation>();
  const { cartData } = useRoute<HomeRoute>().params ?? {};
  const client = useClient();
  const { currentPatient: patient, allCurrentPatients: family } = useAllCurrentPatients();
  const { locationDetails, setLocationDetails, diagnosticServiceabilityData } = useAppCommonData();
  const cart = useDiagnosticsCart();
  const alerts = useUIElements();

  function orderMedicines(sheet: CaseSheet) {
    const { isComplete, names, lines } = medicinesOf(sheet);
    const prescription = ePrescriptionOf(sheet, names);
    try {
      uploadEPrescriptionsToServerCart(
        [prescription],
        patient ?? { id: '' },
        (cartInputDataV2) =>
          store.dispatch({
            type: PharmacyActionTypes.UPLOAD_PRESCRIPTIONS,
            payload: { cartInputDataV2, client },
          }),
        isComplete ? lines : [],
      );
      if (isComplete) navigation.navigate(AppRoutes.PharmacyCart, { redirectToMedicinesOnError: true });
      else
        navigation.navigate(AppRoutes.UploadPrescription, {
          ePrescriptionsProp: [prescription],
          type: 'E-Prescription',
        });
    } catch (error) {
      alerts.showVelAlert({ title: common.uhOh, description: 'Something went wrong.' });
      void CommonBugFender('Home_onAddToCart', error);
    }
  }

  async function orderTests(sheet: CaseSheet) {
    if (!locationDetails)
      try {
        const place = await doRequestAndAccessLocation();
        if (place) setLocationDetails(place);
      } catch {
        return showAlert(common.uhOh, NO_LOCATION);
      }
    const tests = (sheet.details.diagnosticPrescription ?? []).filter((test) => test !== null);
    if (!tests.length) return showAlert(common.uhOh, NO_TESTS);
    return addTestToDiagnosticCart({
      ...alerts,
      client,
      tests,
      patientId: sheet.patient?.id || patient?.id,
      patient,
      family,
      ePrescription: ePrescriptionOf(sheet),
      cart,
      navigation,
      sourceRoute: AppRoutes.TabBar,
      source: 'Home page',
      city: diagnosticServiceabilityData?.city || 'Not available',
      isMember: !!store.getState().orvanaMembership.orvanaSubscriptionId,
    });
  }

  const reorderFromCaseSheet = useEffectEvent(async (appointmentId: string, cartFor: string) => {
    try {
      const sheet = await fetchCaseSheet(client, appointmentId);
      if (sheet && cartFor === 'Medicines') orderMedicines(sheet);
      if (sheet && cartFor === 'Diagnostics') await orderTests(sheet);
    } catch (error) {
      void CommonBugFender('Home_Screen_Casesheet_API', error);
    }
  });

  const isUserKnown = Boolean(patient);
  const { id, cartFor } = cartData ?? {};
  useEffect(() => {
    if (isUserKnown && id && cartFor) void reorderFromCaseSheet(id, cartFor);
  }, [isUserKnown, id, cartFor]);
}
