import { common } from '@/config/strings/common';
import { editDeleteData } from '@/helpers/records/healthRecords';
import { PrivacyNote } from '../lists/PrivacyNote';
import { RecordListFrame } from '../lists/RecordListFrame';
import { SortMenu } from '../lists/SortMenu';
import { HealthRecordCard } from '../parts/HealthRecordCard';
import { isOwn } from '../report/model';
import { nameOnCard } from '../whose';
import { BillRecordCard } from './BillRecordCard';
import { textsOf } from './cardTexts';
import { FILTER_TYPE, type Card } from './model';
import { useTestReports } from './useTestReports';

/** What laboratories and health checks have found. */
export function TestReportScreen() {
  const reports = useTestReports();
  const { whose, sorting } = reports;

  const renderCard = (card: Card) =>
    'bill' in card ? (
      <BillRecordCard
        testReportItems={card.bill}
        firstName={nameOnCard(whose, card.bill[0]!.data)}
        onHealthCardPress={reports.open}
        onDownloadLabTestReports={reports.askToDownload}
      />
    ) : (
      <HealthRecordCard
        {...textsOf(card, sorting)}
        item={{ ...card, data: card.entry.data }}
        isTestReport={isOwn(card.entry.data)}
        selfUpload
        editDeleteData={editDeleteData('TEST_REPORT')}
        deleteRecordText="test results"
        firstName={nameOnCard(whose, card.entry.data)}
        onHealthCardPress={({ data }) => reports.open(data)}
        onEditPress={reports.edit}
        onDeletePress={reports.drop}
      />
    );

  return (
    <RecordListFrame
      header="TEST REPORTS"
      things="test reports"
      tool={
        reports.sections.length > 0 && (
          <SortMenu sortings={FILTER_TYPE} chosen={sorting} onChoose={reports.setSorting} />
        )
      }
      whose={whose}
      sections={reports.sections}
      sorting={sorting}
      keyOf={({ key }) => key}
      renderCard={renderCard}
      isLoading={reports.isLoading}
      hasFailed={reports.hasFailed}
      onRetry={reports.reload}
      addText={common.addTestReportText}
      onAdd={reports.add}
      onBack={reports.leave}
    >
      <PrivacyNote />
    </RecordListFrame>
  );
}
