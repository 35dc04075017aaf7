/*
 * Draws the list of vaccinations: useVaccinations supplies the sections and actions,
 * RecordListFrame lays them out, and renderCard turns an entry into a card. Pressing a card, or
 * its edit and delete options, leads back into the same hook.
 */
import { common } from '@/config/strings/common';
import { getPrescriptionDate, editDeleteData } from '@/helpers/records/healthRecords';
import { RecordListFrame } from '../../lists/RecordListFrame';
import { HealthRecordCard } from '../../parts/HealthRecordCard';
import { doseOf, isOwn, NOTHING, type VaccinationEntry } from '../vaccinations';
import { useVaccinations } from './useVaccinations';

/** The vaccinations of a profile or of the whole family, by their age. */
export function VaccinationScreen() {
  const list = useVaccinations();

  // Only a record that the user has added, told by its source, gets the edit and delete options;
  // another one names its hospital, or 'N/A' without one.
  function renderCard(entry: VaccinationEntry) {
    const { data: record } = entry;
    // The follow-up date stands in where the date of immunization is empty; with neither, the card
    // gets an empty text and getPrescriptionDate is not called.
    const date = record.dateOfImmunization || record.followUpDate;
    return (
      <HealthRecordCard
        item={entry}
        prescriptionName={doseOf(record.batchno).value}
        doctorName={record.vaccineName ?? ''}
        dateText={date ? getPrescriptionDate(date) : ''}
        selfUpload
        sourceName={isOwn(record) ? common.clicnical_document_text : record.hospitalName || NOTHING}
        showUpdateDeleteOption={isOwn(record)}
        editDeleteData={editDeleteData('IMMUNIZATION')}
        deleteRecordText="vaccination"
        firstName={record.userName}
        allProfileSelected={list.whose.isAll}
        onHealthCardPress={list.open}
        onEditPress={list.edit}
        onDeletePress={list.drop}
      />
    );
  }

  // The title stays empty while the list loads and after it has failed, though the header remains.
  return (
    <RecordListFrame
      header="VACCINATION"
      title={list.isLoading || list.hasFailed ? '' : 'Vaccination'}
      whose={list.whose}
      sections={list.sections}
      keyOf={({ data }) => data.id}
      renderCard={renderCard}
      isLoading={list.isLoading}
      hasFailed={list.hasFailed}
      addText={common.addVaccinationText}
      onAdd={list.add}
      onBack={list.leave}
    />
  );
}
