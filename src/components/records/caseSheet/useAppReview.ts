/*
 * Asks for a rating of the application when the page reports that it is ready, and sends an
 * analytics event if the request says that the user was asked. Failures are logged and go no
 * further.
 */
import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import { InAppReviewEventConsult } from '@/helpers/analytics/orderEvents';
import { CommonBugFender } from '@/platform/logging';
import { askForReview } from '@/platform/review';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCurrentPatient } from '@/providers/patients';
import { pharmacyOrvanaAttributesSelector } from '@/store/orvanaMembership/slice';

/**
 * Returns a handler for catch that gives undefined, so after a failed request wasAsked is falsy
 * and no event is sent.
 */
const failed = (tag: string) => (error: unknown) => void CommonBugFender(tag, error);

/** Lets the user rate the application, once the page shows what a doctor has written. */
export function useAppReview(isReady: boolean) {
  const patient = useCurrentPatient();
  const { pharmacyUserTypeAttribute } = useAppCommonData();
  const membership = useSelector(pharmacyOrvanaAttributesSelector);

  // An effect event sees the latest patient and membership without making them dependencies, so
  // switching the patient does not ask again.
  const ask = useEffectEvent(async () => {
    const wasAsked = await askForReview().catch(failed('inAppReviewForDoctorConsult_PHR'));
    if (wasAsked) await InAppReviewEventConsult(patient, pharmacyUserTypeAttribute, membership);
  });
  useEffect(() => {
    if (isReady) ask().catch(failed('inAppRevireAfterGettingPrescription_PHR'));
  }, [isReady]);
}
