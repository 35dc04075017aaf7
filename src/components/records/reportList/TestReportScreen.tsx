/*
 * Draws the list of test reports and health checks from what useTestReports returns, and holds no
 * state of its own. The hook delivers sections of cards; a card is either a bill, which can be
 * opened and downloaded, or a single report or value, which can be opened, edited or deleted.
 * Choosing a sorting changes the hook's state, and the new sections and card texts follow from it.
 */
import { common } from '@/config/strings/common';
import { editDeleteData } from '@/helpers/records/healthRecords';
import { PrivacyNote } from '../lists/PrivacyNote';
import { RecordListFrame } from '../lists/RecordListFrame';
import { SortMenu } from '../lists/SortMenu';
import { HealthRecordCard } from '../parts/HealthRecordCard';
import { isOwn } from '../report/model';
import { BillRecordCard } from './BillRecordCard';
import { textsOf } from './cardTexts';
import { FILTER_TYPE, type Card } from './model';
import { useTestReports } from './useTestReports';

/** What laboratories and health checks have found. */
export function TestReportScreen() {
  const reports = useTestReports();
  const { whose, sorting } = reports;

  // The key `bill` tells the two kinds of card apart. The item of a single card keeps `entry` and
  // `parameter` beside `data`, because edit and drop read them, while opening needs just the data.
  const renderCard = (card: Card) =>
    'bill' in card ? (
      <BillRecordCard
        testReportItems={card.bill}
        allProfileSelected={whose.isAll}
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
        firstName={card.entry.data.userName}
        allProfileSelected={whose.isAll}
        onHealthCardPress={({ data }) => reports.open(data)}
        onEditPress={reports.edit}
        onDeletePress={reports.drop}
      />
    );

  return (
    <RecordListFrame
      header="TEST REPORTS"
      title="Test Reports"
      tool={<SortMenu sortings={FILTER_TYPE} chosen={sorting} onChoose={reports.setSorting} />}
      whose={whose}
      sections={reports.sections}
      sorting={sorting}
      keyOf={({ key }) => key}
      renderCard={renderCard}
      isLoading={reports.isLoading}
      hasFailed={reports.hasFailed}
      addText={common.addTestReportText}
      onAdd={reports.add}
      onBack={reports.leave}
    >
      <PrivacyNote />
    </RecordListFrame>
  );
}
