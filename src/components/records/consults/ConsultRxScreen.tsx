import { StyleSheet } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { common } from '@/config/strings/common';
import { getPrescriptionDate } from '@/helpers/dates';
import { editDeleteData } from '@/helpers/profiles';
import { generateTestID } from '@/helpers/testId';
import { RecordListFrame } from '../lists/RecordListFrame';
import { contentOf, type ConsultEntry } from './model';
import { NewPrescriptionCard } from './NewPrescriptionCard';
import { SortMenu } from './SortMenu';
import { useConsults } from './useConsults';

/** What doctors have said and prescribed. */
export function ConsultRxScreen() {
  const consults = useConsults();
  const hasRecords = consults.entries.length > 0;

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

  return (
    <RecordListFrame
      header="CONSULT & PRESCRIPTIONS"
      title={hasRecords ? 'Consult & Prescriptions' : ''}
      titleIcon={hasRecords && <SortMenu chosen={consults.sorting} onChoose={consults.setSorting} />}
      whose={consults.whose}
      sections={consults.sections}
      keyOf={({ data }) => `record ${contentOf(data).sequenceId}`}
      renderCard={renderCard}
      isLoading={consults.isLoading}
      hasFailed={consults.hasFailed}
      onRetry={consults.reload}
      addText={common.addPrescriptionText}
      onAdd={consults.add}
      onBack={consults.leave}
    >
      <Text {...generateTestID(common.doctorConsultPHRText)} style={styles.note}>
        {common.doctorConsultPHRText}
      </Text>
    </RecordListFrame>
  );
}

const styles = StyleSheet.create({
  note: {
    ...fonts.IBMPlexSansRegular(12),
    marginTop: 12,
    marginHorizontal: 20,
    lineHeight: 18,
    color: colors.SHERPA_BLUE,
  },
});
