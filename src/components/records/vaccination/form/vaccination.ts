/*
 * Describes a vaccination to the record form: what is checked, how a stored record becomes an
 * entry and how an entry is sent. The functions read and send mirror each other field by field, so
 * a field added to one is needed in the other, or editing a record would lose it.
 */
import { saveRecord } from '@/graphql/calls/records';
import { GET_IMMUNIZATION_DETAILS } from '@/graphql/documents/records/writing';
import { storedDay } from '@/helpers/days';
import type { Kind } from '../../form/kinds/kind';
import { askFor, entryOf, identify } from '../../form/kinds/reading';
import { OWN_SOURCE, type VaccinationRecord } from '../vaccinations';

/** Stands for the dose of a record that names none. */
const NO_DOSE = '-';

export const vaccination: Kind = {
  type: 'IMMUNIZATION',
  rows: [],
  operation: 'addPatientImmunizationRecord',
  source: 'Vaccination',
  start: { about: 'COVID' },
  // Each pair holds whether a field is missing, and the message for it. The order follows the
  // fields on the form.
  checks: ({ date, entry }) => [
    [!date, 'Please select date'],
    [!entry.name, 'Please include Vaccination Name'],
    [!entry.choice, 'Please include Vaccination Dose'],
    [!entry.place, 'Please include Vaccination Center'],
    [!entry.number, 'Please include Registration ID'],
  ],
  // A record with an empty batchno reads as '-', which passes the dose check above, so its other
  // fields can be edited without choosing a dose; send turns '-' back into ''.
  read: (record: VaccinationRecord) => ({
    date: storedDay(record.dateOfImmunization),
    entry: entryOf({
      about: record.immunizationName,
      name: record.vaccineName,
      choice: record.batchno || NO_DOSE,
      place: record.vaccine_location,
      number: record.registrationId,
    }),
  }),
  identify,
  ask: askFor('IMMUNIZATION', 'immunizations'),
  // The fields listed after filing win over those of the same name in it. An empty id goes out as
  // null. The source is the one that isOwn looks for, which lets the list offer editing and
  // deletion of the record.
  send: (client, { entry, date, filing }) =>
    saveRecord(client, GET_IMMUNIZATION_DETAILS, {
      addImmunizationRecordInput: {
        ...filing,
        id: filing.id || null,
        recordType: 'IMMUNIZATION',
        immunizationName: entry.about,
        vaccineName: entry.name,
        source: OWN_SOURCE,
        batchno: entry.choice === NO_DOSE ? '' : entry.choice,
        vaccine_location: entry.place,
        registrationId: entry.number,
        dateOfImmunization: date,
      },
    }),
};
