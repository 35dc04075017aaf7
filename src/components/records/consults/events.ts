import dayjs from 'dayjs';
import { common } from '@/config/strings/common';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { showDate } from '@/helpers/dates';
import { storedDayRead } from '@/helpers/days';
import type { EPrescription } from '@/helpers/pharmacy/ePrescriptions';
import { aboutOwner, type Whose } from '../whose';
import { contentOf, type Consultation } from './model';

const SOURCE = 'Doctor Consultations';

export const recordLinked = (mobileNumber: string | null | undefined, record: Consultation) => {
  const { userName, uhid, doctorName } = contentOf(record);
  postCleverTapEvent(CleverTapEventName.PHR_CLICK_RECORD, {
    nav_src: 'care persona WA',
    phoneNumber: mobileNumber,
    userName,
    uhid,
    doctorName,
    medicineDetails: record.saveCartDetails?.medicinesName,
    deep_link_click_date: dayjs().format(common.clever_tap_date_text),
    deep_link_click_time: dayjs().format('h:mm:ss a'),
  });
};

export function recordSeen(whose: Whose, record: Consultation) {
  const { uhid, userName, prescriptionName, date, consultationRecordCategory } = contentOf(record);
  postCleverTapEvent(CleverTapEventName.PHR_NO_OF_USERS_CLICKED_ON_RECORDS, {
    ...aboutOwner(whose, { uhid }, SOURCE),
    // The lists share one event: what other records tell of themselves stays without a value.
    id: undefined,
    sumInsured: undefined,
    notes: undefined,
    issuingDoctor: undefined,
    userName,
    prescriptionName,
    date: date ? showDate(storedDayRead(date), common.clever_tap_date_text) : '',
    recordType: consultationRecordCategory,
  });
}

export const recordDeleted = (whose: Whose, record: Consultation) =>
  postCleverTapEvent(
    CleverTapEventName.PHR_DELETE_RECORD,
    aboutOwner(whose, contentOf(record), SOURCE, common.year_format),
  );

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

export const addingStarted = () =>
  postCleverTapEvent(CleverTapEventName.ADD_RECORD, { Source: 'Doctor Consultation' });
