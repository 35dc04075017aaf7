import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import { InAppReviewEventConsult } from '@/helpers/analytics/orderEvents';
import { CommonBugFender } from '@/platform/logging';
import { askForReview } from '@/platform/review';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCurrentPatient } from '@/providers/patients';
import { pharmacyOrvanaAttributesSelector } from '@/store/orvanaMembership/slice';

/** Lets the user rate the application, once the page shows what a doctor has written. */
export function useAppReview(isReady: boolean) {
  const patient = useCurrentPatient();
  const { pharmacyUserTypeAttribute } = useAppCommonData();
  const membership = useSelector(pharmacyOrvanaAttributesSelector);

  const ask = useEffectEvent(async () => {
    try {
      if (await askForReview()) await InAppReviewEventConsult(patient, pharmacyUserTypeAttribute, membership);
    } catch (error) {
      void CommonBugFender('inAppReviewForDoctorConsult_PHR', error);
    }
  });
  useEffect(() => {
    if (isReady) void ask();
  }, [isReady]);
}
