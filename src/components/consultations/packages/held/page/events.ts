/*
 * Builds and posts the analytics event for a repeated booking with a doctor already consulted. It
 * only maps the given values onto event fields, so the caller must have found the slot and the
 * plan beforehand.
 */
import type { ConsultPlan } from '@/api/contentTypes';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { nameOf } from '@/helpers/analytics/people';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { getAge } from '@/helpers/dates';
import type { Patient } from '@/providers/appCommonValues';
import type { ConsultedDoctor } from './model';

const PAGE = 'Package Detail Screen';

type Booking = {
  /**
   * May be undefined: the fields are read with optional access, so they are then left without a
   * value.
   */
  patient: Patient | undefined;
  doctor: ConsultedDoctor;
  /**
   * An empty string when the search for a slot brought none.
   */
  slot: string;
  packageName: string | undefined;
  plan: ConsultPlan | undefined;
};

/**
 * The city is that of the first hospital in the doctor's list; further hospitals are not reported.
 */
export const bookAgainPressed = ({ patient, doctor, slot, packageName, plan }: Booking) =>
  postCleverTapEvent(CleverTapEventName.CONSULT_BOOK_CTA_CLICKED, {
    'Customer ID': patient?.id,
    patientName: nameOf(patient),
    patientUhid: patient?.uhid,
    patientAge: getAge(patient?.dateOfBirth),
    patientGender: patient?.gender,
    isConsulted: patient?.isConsulted,
    'Mobile Number': patient?.mobileNumber,
    doctorId: doctor.id,
    doctorName: doctor.displayName,
    doctorCategory: doctor.doctorType,
    doctorCity: doctor.doctorHospital?.[0]?.facility?.city,
    specialityName: doctor.specialty?.name,
    specialityId: doctor.specialty?.id,
    consultDateTime: slot,
    consultMode: 'ONLINE',
    'Consult Status': 'NA',
    'Package Name': packageName,
    'Plan Name': plan?.PlanName,
    'CTA Text': 'Book Again',
    Nav_Source: PAGE,
    'Screen Name': PAGE,
  });
