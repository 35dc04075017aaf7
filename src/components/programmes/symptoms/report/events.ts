/*
 * Builds the analytics events for the buttons of a report, each carrying the patient's name, UHID
 * and mobile number.
 */
import type { SymptomReport } from '@/api/symptoms';
import { CleverTapEventName, type CleverTapEvent } from '@/helpers/analytics/names';
import { nameOf } from '@/helpers/analytics/people';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import type { Patient } from '@/providers/appCommonValues';
import { presentSymptoms, suggestedTests } from './model';

const {
  SYMPTOM_TRACKER_DOWNLOAD_REPORT_CLICKED: DOWNLOAD,
  SYMPTOM_TRACKER_BOOK_LAB_TEST_CLICKED: BOOK,
  SYMPTOM_TRACKER_CONSULT_DOCTOR_CLICKED: CONSULT,
  SYMPTOM_TRACKER_RESTART_CLICKED: RESTART,
} = CleverTapEventName;

/** What the user does with a report. */
export function reportEvents(report: SymptomReport, patient?: Patient) {
  // The details are spread last, so one with the same key would replace that of the patient.
  const post = (name: CleverTapEvent, details = {}) =>
    postCleverTapEvent(name, {
      'Patient Name': nameOf(patient),
      'Patient UHID': patient?.uhid,
      'Patient Mobile Number': patient?.mobileNumber,
      ...details,
    });
  // Lists go out as JSON text, "[]" when there are none. Being a function, it does this work on a
  // click and not when the events are built.
  const findings = () => ({
    specialities: JSON.stringify(report.specialities ?? []),
    symptoms: JSON.stringify(presentSymptoms(report)),
  });
  return {
    downloadClicked: () => post(DOWNLOAD),
    // Names only the tests shown on the page: of seven, the first five.
    bookingClicked: () => post(BOOK, { 'Suggested Lab Tests': suggestedTests(report) }),
    consultClicked: () => post(CONSULT, findings()),
    restartClicked: () => post(RESTART, findings()),
  };
}
