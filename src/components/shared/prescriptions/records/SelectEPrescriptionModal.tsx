/*
 * Shows the family's records in a layer over the screen, lets the user tick or preview them, and
 * hands the ticked ones to the caller. The outer component loads the records and stays mounted
 * while hidden; the inner one exists only while the picker is open, so its own state starts anew
 * each time. One set of ticks serves the sections and the preview alike. Each way out goes through
 * `onSubmit`, and the caller must then set `isVisible` to false.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Card } from '@/components/ui/Card';
import { Header } from '@/components/ui/Header';
import { TrackerBig } from '@/components/ui/icons/TrackerBig';
import { Spinner } from '@/components/ui/Spinner';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { TopLayer } from '@/components/ui/TopLayer';
import { generateTestID } from '@/helpers/testId';
import { CommonLogEvent } from '@/platform/logging';
import type { Entry } from './model';
import { RecordPreview } from './RecordPreview';
import { Section } from './Section';
import type { ChosenRecord } from './types';
import { useRecordsToPick } from './useRecordsToPick';
import { useTicks } from './useTicks';
import { SafeAreaView } from '@/components/ui/SafeAreaView';
import { ScrollView } from '@/components/ui/ScrollView';

type SelectEPrescriptionModalProps = {
  /**
   * Is also passed to the loading hook, as the sign that records are wanted.
   */
  isVisible: boolean;
  /** Runs with what was chosen, or with nothing when the user goes back; the caller hides the picker. */
  onSubmit: (records: ChosenRecord[]) => void;
  /** What is attached already. */
  selectedEprescriptionIds?: readonly string[];
  /** For whom they are picked, where that may be another than the selected patient. */
  patientId?: string;
  /** Leaves out what belongs to others of the family. */
  isOwnOnly?: boolean;
  /** Offers lab reports too. */
  showLabResults?: boolean;
};

/** Lets the user choose among the prescriptions and records that the hospital has of the family. */
export function SelectEPrescriptionModal(props: SelectEPrescriptionModalProps) {
  const { isVisible, onSubmit, patientId, isOwnOnly = false, showLabResults = false } = props;
  // Who opens it again finds the records as they were, until newer ones are there.
  const records = useRecordsToPick({ isWanted: isVisible, showLabResults, patientId, isOwnOnly });
  // Has to follow the hook, which must run while the picker is hidden too.
  if (!isVisible) return null;
  return (
    <TopLayer
      aria-label="Select from my prescriptions"
      animationType="slide"
      onRequestClose={() => onSubmit([])}
    >
      <RecordPicker records={records} attached={props.selectedEprescriptionIds ?? []} onSubmit={onSubmit} />
    </TopLayer>
  );
}

type RecordPickerProps = Pick<SelectEPrescriptionModalProps, 'onSubmit'> & {
  /**
   * Taken from the hook itself, so a change of what it returns shows up here when types are
   * checked.
   */
  records: ReturnType<typeof useRecordsToPick>;
  attached: readonly string[];
};

/**
 * Must stay a component of its own: that way its hooks are set up on opening and dropped on
 * closing.
 */
function RecordPicker({ records, attached, onSubmit }: RecordPickerProps) {
  const { recent, older, healthRecords, discharges, isLoading } = records;
  // The four lists share one set of ticks, so a prescription and a report can be handed over
  // together.
  const ticks = useTicks([...recent, ...older, ...discharges, ...healthRecords], attached);
  // The entry under preview; undefined means that no preview is open.
  const [previewed, setPreviewed] = useState<Entry>();
  // Spread into each section, so that a tick or a long press works the same in all of them.
  const shared = { ticks, onPreview: setPreviewed };
  const hasPrescriptions = recent.length + older.length + healthRecords.length > 0;

  const upload = () => {
    // The log is not waited for, so it does not hold up the handing over.
    void CommonLogEvent('SELECT_PRESCRIPTION_MODAL', 'Formatted e prescription');
    // Only the `record` of an entry leaves the picker; heading, key and address for the preview
    // serve the display.
    onSubmit(ticks.ticked.map(({ record }) => record));
  };

  // While loading, the sections are held back and the spinner shows. After a failed load the
  // notice of no records stays away, since nothing is known about whether there are any. The
  // preview gets its tick from `ticks` on each render, so its label changes as soon as the entry
  // is toggled, and the card behind it changes too.
  return (
    <SafeAreaView style={viewStyles.container}>
      <Header
        title="SELECT FROM MY PRESCRIPTIONS"
        leftIcon="backArrow"
        onPressLeftIcon={() => onSubmit([])}
      />
      <ScrollView bounces={false} style={styles.fill} contentContainerStyle={styles.content}>
        {!isLoading && (
          <>
            {!records.hasFailed && !hasPrescriptions && <NoRecords />}
            <View style={styles.gap} />
            {hasPrescriptions && <Instructions />}
            <Section title="E-Prescriptions" testID="E-Prescription" entries={recent} {...shared} />
            <Section title="Health Records" entries={healthRecords} atFirst={12} {...shared} />
            <Section title="Discharge Summary" testID="Discharge summary" entries={discharges} {...shared} />
            <Section
              title="E-Prescriptions older than 6 months"
              testID="E-Prescription"
              entries={older}
              {...shared}
            />
          </>
        )}
      </ScrollView>
      <View style={styles.bottom}>
        <Button title="UPLOAD" disabled={!ticks.isAnyTicked} onPress={upload} />
      </View>
      <Spinner visible={isLoading} />
      {previewed && (
        <RecordPreview
          record={previewed}
          isSelected={ticks.isTicked(previewed)}
          onSelect={() => ticks.toggle(previewed)}
          onClose={() => setPreviewed(undefined)}
          ignoresBackKey
        />
      )}
    </SafeAreaView>
  );
}

const NoRecords = () => (
  <Card
    heading="Uh oh! :("
    description="No Records Found!"
    cardContainer={styles.none}
    headingTextStyle={styles.small}
    descriptionTextStyle={styles.small}
  />
);

/**
 * The text is also the React key of its line, so no two may be alike.
 */
const steps = [
  { text: 'Click on icon to select prescription.', testID: 'select prescription' },
  { text: 'Long press to preview prescription.', testID: 'preview prescription' },
];

const Instructions = () => (
  <View style={styles.steps}>
    {steps.map(({ text, testID }) => (
      <View key={text} style={styles.step}>
        <TrackerBig style={styles.bullet} />
        <Text {...generateTestID(testID)} style={styles.words}>
          {text}
        </Text>
      </View>
    ))}
  </View>
);

/**
 * `flexShrink` on the words lets a long instruction wrap beside its bullet instead of running over
 * the edge.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  none: { boxShadow: 'none' },
  small: { fontSize: 14 },
  content: { paddingBottom: 12 },
  gap: { height: 16 },
  words: { ...fonts.IBMPlexSansMedium(14), flexShrink: 1, lineHeight: 20, color: colors.SHERPA_BLUE },
  steps: { gap: 4, marginHorizontal: 20, marginBottom: 8 },
  step: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  bullet: { width: 12, height: 12 },
  bottom: { alignItems: 'center', padding: 16 },
});
