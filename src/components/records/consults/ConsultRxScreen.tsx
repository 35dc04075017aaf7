/*
 * Joins the consult hook to the shared list frame and turns each record into a card. State and
 * actions stay in useConsults; the screen picks fields out of the record, fills in fallbacks and
 * hands the hook's actions to the card. A missing doctor name becomes 'Prescription', and a
 * missing date an empty text.
 */
import { common } from '@/config/strings/common';
import { getPrescriptionDate, editDeleteData } from '@/helpers/records/healthRecords';
import { PrivacyNote } from '../lists/PrivacyNote';
import { RecordListFrame } from '../lists/RecordListFrame';
import { SortMenu } from '../lists/SortMenu';
import { contentOf, FILTER_TYPE, type ConsultEntry } from './model';
import { NewPrescriptionCard } from './NewPrescriptionCard';
import { useConsults } from './useConsults';

/** What doctors have said and prescribed. */
export function ConsultRxScreen() {
  const consults = useConsults();

  function renderCard({ data: record }: ConsultEntry) {
    const { doctorName, date, source, isShowOrderTestsAndMeds } = contentOf(record);
    return (
      <NewPrescriptionCard
        item={record}
        editDeleteData={editDeleteData('PRESCRIPTION')}
        doctorName={doctorName || 'Prescription'}
        dateText={date ? getPrescriptionDate(date) : ''}
        sourceName={source ?? ''}
        showOrderMeds={Boolean(isShowOrderTestsAndMeds)}
        allProfileClick={consults.whose.isAll}
        onHealthCardPress={consults.open}
        onEditPress={consults.edit}
        onDeletePress={consults.drop}
        onFollowUpPress={consults.followUp}
        onOrderTestAndMedicinePress={consults.order}
      />
    );
  }

  // The title depends on the entries, so an empty list has none. Row keys use sequenceId, by which
  // the hook also identifies records, so it must differ between them.
  return (
    <RecordListFrame
      header="CONSULT & PRESCRIPTIONS"
      title={consults.entries.length ? 'Consult & Prescriptions' : ''}
      tool={<SortMenu sortings={FILTER_TYPE} chosen={consults.sorting} onChoose={consults.setSorting} />}
      whose={consults.whose}
      sections={consults.sections}
      sorting={consults.sorting}
      keyOf={({ data }) => `record ${contentOf(data).sequenceId}`}
      renderCard={renderCard}
      isLoading={consults.isLoading}
      hasFailed={consults.hasFailed}
      addText={common.addPrescriptionText}
      onAdd={consults.add}
      onBack={consults.leave}
    >
      <PrivacyNote />
    </RecordListFrame>
  );
}
