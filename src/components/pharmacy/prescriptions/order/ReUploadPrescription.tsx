/*
 * Builds the screen on which prescriptions are handed in again for an order. The lists, the ways
 * to change them and the submission come from useReUpload, and this component wires them to the
 * cards, to the sources for more and to the submit button. While the order is busy the button is
 * disabled and the spinner shows; with nothing attached the button is disabled too.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '@/components/ui/Button';
import { Header } from '@/components/ui/Header';
import { ScrollView } from '@/components/ui/ScrollView';
import { Spinner } from '@/components/ui/Spinner';
import { TextButton } from '@/components/ui/TextButton';
import { colors, viewStyles } from '@/components/ui/theme';
import { useBackPress } from '@/components/ui/useBackPress';
import { AttachedLists } from './AttachedLists';
import { ReUploadSources } from './ReUploadSources';
import { useReUpload, type ReUpload } from './useReUpload';

/** Hands in better prescriptions for an order that waits for them. */
export function ReUploadPrescription(given: ReUpload) {
  const navigation = useNavigation();
  // Added to the fixed 12 below the submit button, so that it keeps clear of the lower edge of the
  // screen: an inset of 34 gives 46.
  const { bottom } = useSafeAreaInsets();
  const order = useReUpload(given);
  // Set by the button that adds more, and cleared through onClose, which ReUploadSources calls as
  // soon as the popup is answered, before it hands over any files.
  const [isAdding, setIsAdding] = useState(false);
  // The handler is empty on purpose: a back press that it receives while the order is busy does
  // nothing, so the user is not taken away in the middle of a submission.
  useBackPress(order.isBusy, () => {});
  return (
    <View style={viewStyles.container}>
      <Header
        title="RE-UPLOAD PRESCRIPTION"
        leftIcon="backArrow"
        onPressLeftIcon={() => navigation.goBack()}
      />
      <ScrollView bounces={false} contentContainerStyle={styles.page}>
        <AttachedLists
          files={order.files}
          records={order.records}
          onRemoveFile={order.removeFile}
          onRemoveRecord={order.removeRecord}
        />
        <TextButton
          title="ADD MORE PRESCRIPTIONS"
          testID="addMore"
          onPress={() => setIsAdding(true)}
          style={styles.more}
        />
      </ScrollView>
      <View style={[styles.bottom, { paddingBottom: 12 + bottom }]}>
        <Button title="SUBMIT PRESCRIPTION" disabled={order.isEmpty || order.isBusy} onPress={order.submit} />
      </View>
      <ReUploadSources
        isOpen={isAdding}
        onClose={() => setIsAdding(false)}
        patientId={given.patientId}
        files={order.files}
        records={order.records}
        onFiles={order.addFiles}
        onRecords={order.addRecords}
      />
      <Spinner visible={order.isBusy} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 12, padding: 20 },
  more: { alignSelf: 'flex-end' },
  bottom: { paddingTop: 12, paddingHorizontal: 20, backgroundColor: colors.WHITE },
});
