/*
 * Renders the page on which prescriptions on record are ticked for an order. The hook holds the
 * records, selection, preview and limit message, and this component maps them to the list, the
 * button and the overlays. A tap on a card goes to page.press, which minds the limit, and a long
 * press opens the preview. Choosing another patient hands that patient to the hook, which loads
 * again; the button and the back arrow both end in the caller's callback.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppRoutes } from '@/common/routes';
import { PatientListOverlay } from '@/components/shared/people/sheet/PatientListOverlay';
import { RecordPreview } from '@/components/shared/prescriptions/records/RecordPreview';
import { SelectEprescriptionCard } from '@/components/shared/prescriptions/records/SelectEprescriptionCard';
import { BottomPopUp } from '@/components/ui/BottomPopUp';
import { Button } from '@/components/ui/Button';
import { Card } from '@/components/ui/Card';
import { Header } from '@/components/ui/Header';
import { SectionName } from '@/components/ui/SectionName';
import { TrackerBig } from '@/components/ui/icons/TrackerBig';
import { ScrollView } from '@/components/ui/ScrollView';
import { Spinner } from '@/components/ui/Spinner';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { common } from '@/config/strings/common';
import { diagnosticsUploadPrescription as texts } from '@/config/strings/labTestPrescriptions';
import { NON_CART_PRESCRIPTION_UPLOAD_LIMIT } from '@/config/tables/uploads';
import { generateTestID } from '@/helpers/testId';
import type { Patient } from '@/providers/appCommonValues';
import { patientText } from '../booking/patientText';
import type { HeldRecord } from '../booking/types';
import { useEPrescriptionSelection } from './useEPrescriptionSelection';

/**
 * Filled in once when the module loads, from the same constant that the hook checks, so the
 * message and the rule cannot drift apart. With a limit of 3 it ends in "maximum of 3
 * prescriptions".
 */
const limitText = texts.maxPrescriptionText.replace('{{count}}', String(NON_CART_PRESCRIPTION_UPLOAD_LIMIT));
/**
 * Compares exactly, which works because the record model writes its file types in lower case. The
 * cards and the preview share this test and so agree on how a record is drawn.
 */
const isPdf = ({ fileType }: HeldRecord) => fileType === 'pdf';

/** Lets the user choose among the prescriptions that the hospital has of a patient. */
export function EPrescriptionSelection() {
  // The list is unmounted while loading and the spinner stands in its place, so records of the
  // former patient never show under a new one. An empty list has two meanings: with both sources
  // read it is reported as no records, but with one missing nothing is said, since the
  // prescriptions may be in the part that failed. The patient line stays in either case, so that
  // another patient can still be tried. The upload button sits outside the list and remains
  // visible throughout.
  const page = useEPrescriptionSelection();
  const { patient, previewed } = page;
  return (
    <View style={viewStyles.container}>
      <Header title="SELECT FROM MY PRESCRIPTIONS" leftIcon="backArrow" onPressLeftIcon={page.goBack} />
      <View style={styles.fill}>
        {!page.isLoading && (
          <ScrollView bounces={false} contentContainerStyle={styles.content}>
            {page.records.length > 0 && <Hints />}
            {patient && <PatientLine patient={patient} onChange={page.setPatient} />}
            {page.records.length > 0 ? (
              <Records page={page} />
            ) : (
              !page.isAnyMissing && (
                <Card heading={common.uhOh} description={common.noRecords} cardContainer={styles.none} />
              )
            )}
          </ScrollView>
        )}
      </View>
      <View style={styles.bottom}>
        <Button title="UPLOAD" disabled={!page.canUpload} onPress={page.upload} />
      </View>
      {previewed && (
        <RecordPreview
          record={{ url: previewed.uploadedUrl, isPdf: isPdf(previewed) }}
          isSelected={page.isSelected(previewed)}
          onSelect={() => page.select(previewed)}
          onClose={page.closePreview}
        />
      )}
      {page.isLimitTold && (
        <BottomPopUp title={common.uhOh} description={limitText} onPressBack={page.closeLimit}>
          <View style={styles.answer}>
            <Button title={common.okGotIt} onPress={page.closeLimit} />
          </View>
        </BottomPopUp>
      )}
      <Spinner visible={page.isLoading} />
    </View>
  );
}

/**
 * Shown by the page only when there are cards to press. The text itself serves as the key, so the
 * two hints must differ.
 */
const Hints = () => (
  <View style={styles.hints}>
    {[texts.clickOnIconText, texts.longPressPreviewText].map((hint) => (
      <View key={hint} style={styles.hint}>
        <TrackerBig style={styles.bullet} />
        <Text style={styles.text}>{hint}</Text>
      </View>
    ))}
  </View>
);

/**
 * Shows the patient and opens the list to pick another. Whether the list is open is kept here, as
 * nothing else on the page needs it; the patient belongs to the hook and changes through onChange.
 * Adding a family member is switched off in this list, unlike the one among the booking details.
 */
function PatientLine({ patient, onChange }: { patient: Patient; onChange: (patient: Patient) => void }) {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <View style={styles.patient}>
      <Text style={styles.label}>Patient</Text>
      <Touchable {...generateTestID('button-patient')} onPress={() => setIsOpen(true)}>
        <Text style={styles.name}>{patientText(patient)}</Text>
      </Touchable>
      {isOpen && (
        <PatientListOverlay
          source={AppRoutes.YourOrdersTest}
          patientSelected={patient}
          subTitle=""
          isAddMemberOptionDisable
          showCloseIcon
          onPressDone={(chosen) => {
            // Closing comes first because a new patient starts a load, and the page then unmounts
            // this line together with its overlay.
            close();
            onChange(chosen);
          }}
          onCloseIconPress={close}
          onPressClose={close}
          onPressAndroidBack={close}
        />
      )}
    </View>
  );
}

/**
 * Lays the records out in the sequence the hook gives them. Each card is told whether it is
 * selected and keeps no tick of its own, so a selection made in the preview shows up here as well.
 * The type of page is taken from the hook's return value and needs no upkeep when the hook
 * changes.
 */
const Records = ({ page }: { page: ReturnType<typeof useEPrescriptionSelection> }) => (
  <>
    <SectionName leftText={`${texts.EPrescriptionText}s`} isInside />
    <View style={styles.grid}>
      {page.records.map((record) => (
        <SelectEprescriptionCard
          key={record.id}
          selected={page.isSelected(record)}
          isPdf={isPdf(record)}
          url={record.uploadedUrl}
          heading={record.doctorName}
          date={record.date}
          onPressCard={() => page.press(record)}
          onLongPressCard={() => page.preview(record)}
        />
      ))}
    </View>
  </>
);

/**
 * The gap between columns is a share of the grid's width while rows are a fixed 16 apart. The area
 * above the button has flex 1, which keeps the button at the bottom of the screen for short and
 * long lists, and during loading too.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { gap: 16, padding: 20 },
  none: { margin: 0 },
  hints: { gap: 4 },
  hint: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  bullet: { width: 12, height: 12 },
  text: { ...fonts.IBMPlexSansMedium(14), flexShrink: 1, lineHeight: 20, color: colors.SHERPA_BLUE },
  patient: { gap: 4 },
  label: { ...fonts.IBMPlexSansMedium(12), color: colors.SHERPA_BLUE },
  name: {
    ...fonts.IBMPlexSansSemiBold(15),
    paddingVertical: 8,
    borderBottomWidth: 2,
    borderColor: colors.APP_GREEN,
    color: colors.SHERPA_BLUE,
  },
  grid: { flexDirection: 'row', flexWrap: 'wrap', columnGap: '5%', rowGap: 16 },
  bottom: { alignItems: 'center', padding: 16 },
  answer: { padding: 20 },
});
