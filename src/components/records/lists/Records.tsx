/*
 * Draws the pages of bills, hospitalizations and insurances with one component. A kind supplies
 * the texts and the ways to read a record, useRecords supplies the sections and the actions, and
 * RecordListFrame lays them out as cards. Whether a card offers editing and deleting is decided
 * here by isOwn.
 */
import { common } from '@/config/strings/common';
import { getPrescriptionDate, editDeleteData, getSourceName } from '@/helpers/records/healthRecords';
import { HealthRecordCard } from '../parts/HealthRecordCard';
import { bills, hospitalizations, insurances, type ListedRecord, type RecordKind } from './kinds';
import { RecordListFrame } from './RecordListFrame';
import { useRecords } from './useRecords';

export const BillScreen = () => <Records kind={bills} />;
export const HospitalizationScreen = () => <Records kind={hospitalizations} />;
export const InsuranceScreen = () => <Records kind={insurances} />;

/**
 * Stands in the source field itself and marks a record as the user's own. An absent or empty
 * source is another case: there isOwnWithoutSource decides, so a bill without a source can be
 * changed and a hospitalization cannot.
 */
const NO_SOURCE = '-';

/** Whether the user has added the record, and so may change it. */
const isOwn = <Data extends ListedRecord>({ isOwnWithoutSource }: RecordKind<Data>, { source }: Data) =>
  source
    ? source === NO_SOURCE || getSourceName(source) === common.clicnical_document_text
    : Boolean(isOwnWithoutSource);

/** The records of one kind, by their age. */
function Records<Data extends ListedRecord>({ kind }: { kind: RecordKind<Data> }) {
  // The kind is fixed for each of the three screens, so a change made here reaches all of them.
  const records = useRecords(kind);
  return (
    <RecordListFrame
      header={kind.header}
      title={kind.title}
      sectionID={kind.sectionID}
      whose={records.whose}
      sections={records.sections}
      keyOf={({ data }) => data.id}
      renderCard={({ data: record }) => (
        <HealthRecordCard
          item={record}
          prescriptionName={kind.titleOf(record)}
          dateText={kind.dateOf(record) ? getPrescriptionDate(kind.dateOf(record)) : ''}
          selfUpload
          sourceName={getSourceName(record.source)}
          showUpdateDeleteOption={isOwn(kind, record)}
          editDeleteData={editDeleteData(kind.type)}
          deleteRecordText={kind.word}
          firstName={record.userName}
          allProfileSelected={records.whose.isAll}
          onHealthCardPress={records.open}
          onEditPress={records.edit}
          onDeletePress={records.drop}
        />
      )}
      isLoading={records.isLoading}
      hasFailed={records.hasFailed}
      addText={kind.addText}
      onAdd={records.add}
      onBack={records.leave}
    />
  );
}
