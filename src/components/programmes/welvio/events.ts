/*
 * Sends on to CleverTap what the booking pages report, with the patient's attributes and the
 * membership added. Both exported functions drop names that they do not know. Programme events
 * carry the page's payload whole, whereas radiology events go through a function for their name
 * that picks the fields. Building and sending happen inside `attempt`.
 */
import type { Patient } from '@/providers/appCommonValues';
import { AppConfig, AppEnv } from '@/config/AppConfig';
import { createPatientAttributes } from '@/helpers/analytics/builders';
import { CleverTapEventName as Name, type CleverTapEvent } from '@/helpers/analytics/names';
import { attempt, postCleverTapEvent } from '@/helpers/analytics/senders';
import type { Attributes } from '@/platform/analytics';

type Reader = { patient?: Patient; isMember: boolean };

const membership = ({ isMember }: Reader) => ({ 'Orvana user': isMember ? 'Yes' : 'No' });
/**
 * A function, so the address is read from the configuration for each event and not once when the
 * module loads.
 */
const source = () => ({ Source: 'Home Banner', URL: AppConfig.Configuration.RADIOLOGY_URL });

const programmeEvents: readonly string[] = [
  Name.WELVIO_LANDING_PAGE_LOADED,
  Name.WELVIO_DETAILS_SUBMITTED,
  Name.WELVIO_SLOT_SELECTION_PAGE_VIEWED,
  Name.WELVIO_SLOT_SELECTED,
  Name.WELVIO_HRA_FILLED,
  Name.WELVIO_HRA_DONE,
];

/** What a user does on the pages of the health-check programme, told by the page itself. */
export function postProgrammeEvent(reader: Reader, name: string, payload?: Attributes) {
  if (!programmeEvents.includes(name)) return;
  // Outside production this one event goes out under a separate QA name, which keeps test bookings
  // out of the production figures. The other names are the same in every environment.
  const isTested = name === Name.WELVIO_DETAILS_SUBMITTED && AppConfig.APP_ENV !== AppEnv.PROD;
  const event = isTested ? Name.WELVIO_DETAILS_SUBMITTED_QA : (name as CleverTapEvent);
  // Later spreads win: the payload may override patient attributes, but not the membership. A page
  // that sends "Orvana user" as "x" is still reported with "Yes" or "No".
  attempt(() =>
    postCleverTapEvent(event, {
      ...createPatientAttributes(reader.patient),
      ...payload,
      ...membership(reader),
    }),
  );
}

/**
 * Other fields of a completed booking are left out of the event. A key that the page did not send
 * is still present, with the value undefined.
 */
const bookingKeys = [
  'Name',
  'Mobile No entered',
  'City',
  'Appointment date',
  'Test',
  'Subtest',
  'Center name',
  'Center type',
  'Prescription link',
  'isSuccessful',
];

const radiologyAttributes: Record<string, ((data: Attributes) => Attributes) | undefined> = {
  [Name.DIAGNOSTIC_RADIOLOGY_HOME_PAGE]: source,
  [Name.DIAGNOSTIC_RADIOLOGY_BOOKING_COMPLETE]: (data) => ({
    ...source(),
    ...Object.fromEntries(bookingKeys.map((key) => [key, data[key]])),
  }),
  // The quotes are ordinary ones, so the placeholder is literal text that the page may send. "Call
  // ${ctaPhoneNumber}" with the number 0801 is reported as "Call 0801"; a missing text becomes an
  // empty one.
  [Name.DIAGNOSTIC_RADIOLOGY_CALL_TO_ORDER_CTA_CLICKED]: (data) => ({
    'CTA Phone Number': data['CTA Phone Number'],
    'CTA Text': String(data['CTA Text'] ?? '').replace('${ctaPhoneNumber}', () =>
      String(data['CTA Phone Number'] ?? ''),
    ),
    'CTA position': data['CTA position'],
  }),
};

/** The same for the pages on which scans are booked. */
export function postRadiologyEvent(reader: Reader, name: string, data: Attributes = {}) {
  const attributesOf = radiologyAttributes[name];
  if (!attributesOf) return;
  attempt(() =>
    postCleverTapEvent(name as CleverTapEvent, {
      ...createPatientAttributes(reader.patient),
      ...membership(reader),
      ...attributesOf(data),
    }),
  );
}
