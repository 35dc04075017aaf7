/*
 * Reports what users do with consultations: following a link, opening, deleting and ordering. The
 * list's actions call these functions, which pick fields out of the record or prescription and
 * send one report each, with the owner's details from aboutOwner where needed.
 */
import { common } from '@/config/strings/common';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import type { EPrescription } from '@/helpers/pharmacy/ePrescriptions';
import { dayToTell, linkFollowed } from '../events';
import { aboutOwner, type Whose } from '../whose';
import { contentOf, type Consultation } from './model';

const SOURCE = 'Doctor Consultations';

export const recordLinked = (mobileNumber: string | null | undefined, record: Consultation) => {
  const { userName, uhid, doctorName } = contentOf(record);
  linkFollowed(mobileNumber, {
    userName,
    uhid,
    doctorName,
    medicineDetails: record.saveCartDetails?.medicinesName,
  });
};

export function recordSeen(whose: Whose, record: Consultation) {
  const { userName, prescriptionName, date, consultationRecordCategory } = contentOf(record);
  // The undefined fields come after the spread, so they also replace whatever aboutOwner gives
  // under those names.
  postCleverTapEvent(CleverTapEventName.PHR_NO_OF_USERS_CLICKED_ON_RECORDS, {
    ...aboutOwner(whose, {}, SOURCE),
    // The lists share one event: what other records tell of themselves stays without a value.
    id: undefined,
    sumInsured: undefined,
    notes: undefined,
    issuingDoctor: undefined,
    userName,
    prescriptionName,
    date: dayToTell(date),
    recordType: consultationRecordCategory,
  });
}

export const recordDeleted = (whose: Whose) =>
  postCleverTapEvent(CleverTapEventName.PHR_DELETE_RECORD, aboutOwner(whose, {}, SOURCE, common.year_format));

/**
 * Takes the cart's form of the record, whose id is the patient's. Fields are named one by one, so
 * the file's address and id stay out of the report.
 */
export const recordOrdered = (prescription: EPrescription) => {
  const { id, appointmentId, date, doctorName, forPatient, medicines } = prescription;
  postCleverTapEvent(CleverTapEventName.PHR_ORDER_MEDS_TESTS, {
    id,
    appointmentId,
    date,
    doctorName,
    forPatient,
    medicines,
  });
};
