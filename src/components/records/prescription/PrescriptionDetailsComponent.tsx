/*
 * Shows one record as a scrolling page with a fixed download button below. Everything about the
 * record, its orders and the ways out comes from `usePrescription`; the component itself keeps
 * only which cards are open. Findings, documents and notes each appear only if the record has
 * them, and the spinner covers both downloading and ordering, as the hook merges the two.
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
import { Findings } from './Findings';
import { RecordLine } from './RecordLine';
import { usePrescription } from './usePrescription';

/** One consultation or prescription of the health records, with its documents. */
export function PrescriptionDetailsComponent() {
  // What is not named here stays in `page`: the busy flag, the download and the two ways to leave.
  const { content, details, documents, orders, owner, ...page } = usePrescription();
  // Both cards start open and are folded independently of each other.
  const [showsDocuments, setShowsDocuments] = useState(true);
  const [showsNotes, setShowsNotes] = useState(true);
  // Null and empty notes are dropped before counting, so a list such as null and "" shows no card
  // instead of an empty one.
  const notes = (details.additionalNotes ?? []).filter(Boolean);
  // Findings need `isDetailedFinding` to be exactly true, so null or a missing flag hides them.
  // Without documents the button stays visible but is disabled.
  return (
    <View style={viewStyles.container}>
      <Header
        leftIcon="backArrow"
        onPressLeftIcon={page.leave}
        title="CONSULT & PRESCRIPTION DETAILS"
        container={{ borderBottomWidth: 0 }}
        rightComponent={<ProfileImageComponent currentPatient={owner} onPressProfileImage={page.leaveList} />}
      />
      <ScrollView bounces={false} style={styles.content}>
        <RecordLine content={content} />
        {details.isDetailedFinding === true && <Findings details={details} orders={orders} />}
        {documents.length > 0 && (
          <CollapseCard heading="DOCUMENTS" collapse={showsDocuments} onPress={setShowsDocuments}>
            {documents.map((document, at) => (
              <FilePreview key={at} {...document} />
            ))}
          </CollapseCard>
        )}
        {notes.length > 0 && (
          <CollapseCard heading="ADDITIONAL NOTES" collapse={showsNotes} onPress={setShowsNotes}>
            {notes.map((note, at) => (
              <Text key={at} style={styles.note}>
                {note}
              </Text>
            ))}
          </CollapseCard>
        )}
      </ScrollView>
      <View style={styles.bottom}>
        <Button title="DOWNLOAD PRESCRIPTION" disabled={!documents.length} onPress={page.download} />
      </View>
      <Spinner visible={page.isBusy} />
    </View>
  );
}

/**
 * `flex: 1` gives the scrolling part the height left over, which keeps the button at the bottom
 * however long the record is.
 */
const styles = StyleSheet.create({
  content: { flex: 1 },
  note: {
    ...fonts.IBMPlexSansMedium(14),
    marginVertical: 8,
    marginHorizontal: 20,
    lineHeight: 20,
    color: colors.SHERPA_BLUE,
  },
  bottom: { paddingVertical: 12, paddingHorizontal: 20 },
});
