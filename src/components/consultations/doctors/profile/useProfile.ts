/*
 * Joins the profile's hooks into the one object that its sections read. The params give the
 * requested identifier, useDoctor loads the record, and the record then feeds prices, membership,
 * booking and the extra parts. The explained state is shared: arrive sets it from the record, and
 * booking changes it later.
 */
import { useRef, useState } from 'react';
import { useReader } from '@/components/shared/booking/useReader';
import { useMembershipRefresh } from '@/components/shared/plans/loads/useMembershipRefresh';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import { calculateOrvanaDoctorPricing } from '@/helpers/consultations/doctorPricing';
import type { DoctorRecord } from '@/helpers/consultations/doctorRecord';
import { useAskVeloraLead } from '../request/useAskVeloraLead';
import { pastSearchClicked, profileViewed } from './events';
import { doctorIdOf, explainedAtFirst, isByRequest, type DoctorDetailsParams } from './model';
import { useAboutDoctor } from './useAboutDoctor';
import { useBooking } from './useBooking';
import { useDoctor } from './useDoctor';
import { useFirstShow } from './useFirstShow';
import { useLeaving } from './useLeaving';
import { useMembershipOffer } from './useMembershipOffer';
import { useSharing } from './useSharing';

export function useProfile(params: DoctorDetailsParams) {
  const reader = useReader();
  // A ref, because changing it must not render again; it keeps a repeated load from reporting the
  // visit twice.
  const isFirstAnswer = useRef(true);
  // These values stand until the doctor arrives, and isVideo outlives that if the record lists no
  // modes.
  const [explained, explain] = useState({ isVideo: true, hasFollowUpNote: true });
  const requestedId = doctorIdOf(params);
  useFirstShow(reader.patient);
  useAskVeloraLead();
  useMembershipRefresh();

  // Uses the requested identifier, since errors can occur before there is a record.
  const report = (operation: string, error: unknown) =>
    postCTConsultAPIError(reader.patient, 'doctor_details', operation, error, requestedId);

  function arrive(doctor: DoctorRecord) {
    explain((before) => explainedAtFirst(doctor, before));
    if (!isFirstAnswer.current) return;
    isFirstAnswer.current = false;
    const { cleverTapAppointmentAttributes, fromDeeplink, fromPastSearch } = params;
    const isOpenedByName = cleverTapAppointmentAttributes || fromDeeplink || fromPastSearch;
    // An automatic redirect skips the view event, as the user is led straight on to the slots; the
    // past search is still reported.
    if (isOpenedByName && !params.autoRedirectToSlotSelection) profileViewed(reader, doctor, params);
    if (fromPastSearch) pastSearchClicked(reader, doctor);
  }

  const { isConnected, doctor, slots, whyNot } = useDoctor(requestedId, { onArrive: arrive, report });
  // The requested identifier serves until the record brings its own, so the texts need not wait
  // for the doctor.
  const doctorId = doctor?.id ?? requestedId;
  const about = useAboutDoctor(doctorId, { isConnected, patientId: reader.patient?.id, report });
  const prices = calculateOrvanaDoctorPricing(doctor);
  const membership = useMembershipOffer({ hasMemberPrice: prices.isOrvanaDoctor, report });
  const booking = useBooking({
    params,
    doctorId,
    doctor,
    reader,
    slots,
    secretary: about.secretary,
    explained,
    explain,
  });

  return {
    doctor,
    isByRequest: doctor !== undefined && isByRequest(doctor),
    // The search for a missing doctor goes on until the user is taken elsewhere.
    isLoading: isConnected !== false && !doctor && whyNot !== 'failed',
    isOffline: isConnected === false || booking.isOffline,
    goBack: useLeaving(whyNot),
    reader,
    slots,
    explained,
    prices,
    membership,
    booking,
    sharing: useSharing(reader),
    content: about.content,
    pastConsults: about.pastConsults,
  };
}

/**
 * Derived from the hook, so a change to the returned object reaches the sections' types by itself.
 */
export type Profile = ReturnType<typeof useProfile>;
/** The props of the profile's sections, which show once the doctor has loaded. */
export type SectionProps = { doctor: DoctorRecord; profile: Profile };
