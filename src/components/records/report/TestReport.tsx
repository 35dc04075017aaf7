/*
 * Lays out the page of one report: header, head card, findings, notes, file preview and download
 * button. Data and actions come from useTestReport; what is kept here is only which sections are
 * open. While there is no report the page shows a spinner, or the error text once loading has
 * failed. The chart of a value's history lies over the page as long as one is open, and choosing a
 * point there goes back to the hook.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Header } from '@/components/ui/Header';
import { ScrollView } from '@/components/ui/ScrollView';
import { Spinner } from '@/components/ui/Spinner';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { common } from '@/config/strings/common';
import { CollapseCard } from '../parts/CollapseCard';
import { FilePreview } from '../parts/FilePreview';
import { PhrNoDataComponent } from '../parts/PhrNoDataComponent';
import { ProfileImageComponent } from '../parts/ProfileImageComponent';
import { CombinedBarChart } from './history/CombinedBarChart';
import { isOfHospital, testsOf } from './model';
import { ReportFindings } from './ReportFindings';
import { ReportHead } from './ReportHead';
import { useTestReport } from './useTestReport';

/** A test report with its findings and files, whoever wrote it. */
export function TestReport() {
  const page = useTestReport();
  // This history is the hook's handle with open and close; its own history field is the chart to
  // show, if any.
  const { report, state, history } = page;
  // Only the first file is previewed, and none if the list is empty. On the hospital's pages among
  // a user's own, the name must end in .png in any case: "a.PNG" passes, "a.pdf" does not, and a
  // file without a name counts as "Test.png" and passes.
  const [file] = page.files;
  // Among the reports that users wrote down, the hospital's own pages are those that are named as pictures.
  const isPageOfHospital = page.isOwnPage && Boolean(report && isOfHospital(report));
  // For CollapseCard, collapse={true} means open, so findings start open and notes closed. Both
  // states live outside the ScrollView, whose key is the report's id: another report starts at the
  // top with fresh test cards, yet these two choices stay.
  const [showsFindings, setShowsFindings] = useState(true);
  const [showsNotes, setShowsNotes] = useState(false);
  return (
    <View style={viewStyles.container}>
      <Header
        leftIcon="backArrow"
        onPressLeftIcon={page.leave}
        title={report && 'TEST REPORTS DETAILS'}
        rightComponent={
          report && <ProfileImageComponent currentPatient={page.owner} onPressProfileImage={page.leaveList} />
        }
      />
      {report ? (
        <ScrollView key={report.id} bounces={false} contentContainerStyle={styles.content}>
          <ReportHead report={report} onShare={page.share} />
          {testsOf(report).length > 0 && (
            <CollapseCard heading="DETAILED FINDINGS" collapse={showsFindings} onPress={setShowsFindings}>
              <ReportFindings {...page} report={report} />
            </CollapseCard>
          )}
          {!!report.additionalNotes && (
            <CollapseCard heading="ADDITIONAL NOTES" collapse={showsNotes} onPress={setShowsNotes}>
              <Text style={styles.notes}>{report.additionalNotes}</Text>
            </CollapseCard>
          )}
          {file && (!isPageOfHospital || /\.png$/i.test(file.fileName || 'Test.png')) && (
            <FilePreview
              url={file.file_Url}
              fileName={file.fileName}
              isPdf={isPageOfHospital || undefined}
              imageName={report.testResultFiles?.length ? 'Test.png' : undefined}
              buttonID={page.isOwnPage ? undefined : 'button-pdf'}
            />
          )}
          <View style={styles.download}>
            <Button title="DOWNLOAD TEST REPORT" onPress={page.download} />
          </View>
        </ScrollView>
      ) : (
        state === 'failed' && <PhrNoDataComponent phrErrorIcon noDataText={common.phr_api_error_text} />
      )}
      <Spinner visible={state === 'loading' || page.isBusy} />
      {history.history && (
        <CombinedBarChart
          history={history.history}
          labTestSource={report?.labTestSource}
          onClickClose={history.close}
          onChoose={page.choose}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: 20 },
  notes: { ...fonts.IBMPlexSansRegular(14), margin: 20, lineHeight: 20, color: colors.SHERPA_BLUE },
  download: { marginVertical: 10, marginHorizontal: 20 },
});
