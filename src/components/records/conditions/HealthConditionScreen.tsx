/*
 * Connects useConditions with the frame that the record lists share. The hook supplies the
 * sections, the loading and failure states and the actions, and renderCard turns each entry into a
 * card. All kinds of condition use the same card and are told apart by the row with icon and label
 * on top.
 */
import { common } from '@/config/strings/common';
import { getPrescriptionDate, editDeleteData, getSourceName } from '@/helpers/records/healthRecords';
import { nameFormater } from '@/helpers/text';
import { RecordListFrame } from '../lists/RecordListFrame';
import { HealthRecordCard } from '../parts/HealthRecordCard';
import { KindRow } from './KindRow';
import { dateOf, type ConditionEntry } from './model';
import { useConditions } from './useConditions';

const NO_SOURCE = '-';

/** Allergies, medicines, restrictions, illnesses and what runs in the family. */
export function HealthConditionScreen() {
  const conditions = useConditions();

  // The source decides more than the text: changing and deleting are offered only if it is the
  // clinical document text or there is none.
  function renderCard(entry: ConditionEntry) {
    const { data, kind, name } = entry;
    // A condition may have neither date, and then the card gets an empty text instead of a
    // formatted one.
    const date = dateOf(entry);
    // An empty name becomes '-' as well as a missing one, because of the ||.
    const source = getSourceName(data.source) || NO_SOURCE;
    return (
      <HealthRecordCard
        item={entry}
        prescriptionName={name}
        familyMember={nameFormater(data.familyMember)}
        dateText={date ? getPrescriptionDate(date) : ''}
        selfUpload
        sourceName={source}
        showUpdateDeleteOption={source === common.clicnical_document_text || source === NO_SOURCE}
        editDeleteData={editDeleteData('ALLERGY')}
        deleteRecordText="health condition"
        healthConditionCard
        healthCondtionCardTopView={<KindRow type={kind.type} label={kind.label} />}
        firstName={data.userName}
        allProfileSelected={conditions.whose.isAll}
        onHealthCardPress={conditions.open}
        onEditPress={conditions.edit}
        onDeletePress={conditions.drop}
      />
    );
  }

  // The keys join kind and id, since one list holds records of several kinds. An allergy and a
  // medicine that both have the id 3 become 'ALLERGY 3' and 'MEDICATION 3'.
  return (
    <RecordListFrame
      header="HEALTH CONDITIONS"
      title="Health Conditions"
      whose={conditions.whose}
      sections={conditions.sections}
      keyOf={({ data, kind }) => `${kind.type} ${data.id}`}
      renderCard={renderCard}
      isLoading={conditions.isLoading}
      hasFailed={conditions.hasFailed}
      addText={common.addHealthConditionText}
      onAdd={conditions.add}
      onBack={conditions.leave}
    />
  );
}
