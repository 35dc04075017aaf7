/*
 * Shows one health record as a page: a card with its main facts, sections that fold, previews of
 * its files and a download button. `useHealthRecord` decides which record it is, what may be
 * downloaded and where the back button leads, and this code only arranges the result. The spinner
 * covers both the loading of a linked report and a running download.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Header } from '@/components/ui/Header';
import { ScrollView } from '@/components/ui/ScrollView';
import { Spinner } from '@/components/ui/Spinner';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { CollapseCard } from '../parts/CollapseCard';
import { FilePreview } from '../parts/FilePreview';
import { ProfileImageComponent } from '../parts/ProfileImageComponent';
import { FindingRows } from './FindingRows';
import { findingsOf } from './findings';
import { notesOf, type HealthRecord } from './model';
import { RecordCard } from './RecordCard';
import { useHealthRecord } from './useHealthRecord';

/** One health record of any kind, with its files. */
export function HealthRecordDetails() {
  const page = useHealthRecord();
  // While a linked report is loading, or when none was found, `record` may be an empty object, so
  // everything below has to cope with missing fields.
  const { record, category, files, state } = page;
  return (
    <View style={viewStyles.container}>
      <Header
        container={styles.header}
        leftIcon="backArrow"
        onPressLeftIcon={page.leave}
        title={category.title}
        rightComponent={
          <ProfileImageComponent currentPatient={page.owner} onPressProfileImage={page.leaveList} />
        }
      />
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <RecordCard category={category} record={record} />
        <Sections record={record} />
        {files.map((file, at) => (
          <FilePreview key={at} url={file.file_Url ?? ''} fileName={file.fileName} />
        ))}
        {page.canDownload && (
          <View style={styles.download}>
            <Button title={`DOWNLOAD ${category.document}`} onPress={page.download} />
          </View>
        )}
      </ScrollView>
      <Spinner visible={state === 'loading' || page.isBusy} />
    </View>
  );
}

/**
 * The open or closed state of both cards lives here and not in the page, so folding one does not
 * render the file previews again.
 */
function Sections({ record }: { record: HealthRecord }) {
  // Findings start open and notes start closed.
  const [showsFindings, setShowsFindings] = useState(true);
  const [showsNotes, setShowsNotes] = useState(false);
  // Both may come back empty, as for a bill without notes; the card is then left out together with
  // its heading.
  const findings = findingsOf(record);
  const notes = notesOf(record);
  return (
    <>
      {findings && (
        <CollapseCard heading="DETAILED FINDINGS" collapse={showsFindings} onPress={setShowsFindings}>
          <FindingRows {...findings} />
        </CollapseCard>
      )}
      {!!notes && (
        <CollapseCard heading="ADDITIONAL NOTES" collapse={showsNotes} onPress={setShowsNotes}>
          <Text style={styles.notes}>{notes}</Text>
        </CollapseCard>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  header: { borderBottomWidth: 0 },
  content: { paddingBottom: 20 },
  notes: { ...fonts.IBMPlexSansRegular(14), margin: 20, lineHeight: 20, color: colors.SHERPA_BLUE },
  download: { marginVertical: 10, marginHorizontal: 20 },
});
