/*
 * Posts analytics events when a vaccination is opened, edited or deleted. The details of the owner
 * come from aboutOwner and aboutProfile, so the same keys describe the patient in all three.
 */
import { common } from '@/config/strings/common';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { dayToTell } from '../../events';
import { aboutOwner, aboutProfile, type Whose } from '../../whose';
import type { VaccinationRecord } from '../vaccinations';

/**
 * The owner's details are spread first, and the record's own follow under names that may differ
 * from the stored ones, such as doseNo for batchno.
 */
export function vaccinationSeen(whose: Whose, record: VaccinationRecord) {
  const { id, batchno, dateOfImmunization, registrationId, userName, vaccineName, notes } = record;
  postCleverTapEvent(CleverTapEventName.PHR_NO_OF_USERS_CLICKED_ON_RECORDS, {
    ...aboutOwner(whose, record, 'Vaccination'),
    id,
    doseNo: batchno,
    dateOfImmunization: dayToTell(dateOfImmunization),
    registrationId,
    userName,
    vaccinationName: vaccineName,
    notes,
    vaccinationLocation: record.vaccine_location,
  });
}

/**
 * For a single person the record is left out, so 'Patient UHID' is that of the chosen patient;
 * among the whole family it is the record's own, if it has one.
 */
export function editingStarted(whose: Whose, record: VaccinationRecord) {
  const owner = aboutProfile(whose, whose.isAll ? record : {}, 'Vaccination', common.year_format);
  postCleverTapEvent(CleverTapEventName.PHR_UPDATE_RECORD, owner);
}

/**
 * Unlike when a record is opened, the birth date under 'Patient age' is written with year_format
 * instead of the default pattern.
 */
export const vaccinationDeleted = (whose: Whose, record: VaccinationRecord) =>
  postCleverTapEvent(
    CleverTapEventName.PHR_DELETE_RECORD,
    aboutOwner(whose, record, 'Vaccinations', common.year_format),
  );
