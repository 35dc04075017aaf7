/*
 * Posts an event when a height, weight or blood group is sent, with the name of the parameter as
 * its source.
 */
import { common } from '@/config/strings/common';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { calendarRead, showDate } from '@/helpers/dates';
import type { Patient } from '@/providers/appCommonValues';
import { recorded, type Parameter } from './model';

const sources = { height: 'Height', weight: 'Weight', bloodGroup: 'Blood Group' };

/**
 * The patient must still carry the old history, since that decides between the add and the update
 * event. A stored "Not Recorded" counts as nothing, so replacing it is an add.
 */
export function parameterSent(patient: Patient, parameter: Parameter) {
  const { uhid, gender, dateOfBirth, patientMedicalHistory } = patient;
  postCleverTapEvent(
    recorded(patientMedicalHistory, parameter)
      ? CleverTapEventName.PHR_UPDATE_PERSONAL_DETAILS
      : CleverTapEventName.PHR_ADD_PERSONAL_DETAILS,
    {
      'Nav src': sources[parameter],
      'Patient UHID': uhid,
      'Patient gender': gender,
      'Patient age': dateOfBirth ? showDate(calendarRead(dateOfBirth), common.year_format) : '',
    },
  );
}
