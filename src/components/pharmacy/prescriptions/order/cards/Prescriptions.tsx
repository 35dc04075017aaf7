/*
 * Shows the prescriptions that go with an order in one card, picked files first and health records
 * below them. Either group is left out when its list is empty, and with both empty the result
 * depends on the screen. There is no state here: the lists come in as props and go straight to the
 * cards, which get a tick and no remove handler.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import type { PickedFile } from '@/components/shared/prescriptions/upload/pick';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import type { EPrescription } from '@/helpers/pharmacy/ePrescriptions';
import { EPrescriptionCard } from '../../choose/EPrescriptionCard';
import { PhysicalPrescriptionCard } from '../parts/PhysicalPrescriptionCard';
import { Section } from './Section';

type PrescriptionsProps = {
  /** The "summary" says so if there are no prescriptions; other screens show nothing. */
  screen: string;
  /**
   * Goes on the outermost view of the note as well as of the section, so a caller's margins hold
   * in both cases.
   */
  style?: StyleProp<ViewStyle>;
  physicalPrescriptions: readonly PickedFile[];
  ePrescriptions: readonly EPrescription[];
};

/**
 * Only a length of exactly 1 keeps the singular: 3 files give "Physical Prescriptions". An empty
 * list would get the plural too, but both labels are drawn only for lists with entries.
 */
const inNumber = (word: string, { length }: readonly unknown[]) => (length === 1 ? word : `${word}s`);

/** The prescriptions that go with an order. */
export function Prescriptions(props: PrescriptionsProps) {
  const { screen, physicalPrescriptions: files, ePrescriptions: records } = props;
  if (!files.length && !records.length)
    return screen === 'summary' ? (
      <View style={[styles.note, props.style]}>
        <Text style={styles.text}>Items in your cart marked with 'Rx' need prescriptions</Text>
      </View>
    ) : null;

  // At least one list has entries from here on, so the card is never empty. The groups test
  // `length > 0` because a bare 0 would be rendered as text outside a Text, which React Native
  // rejects.
  return (
    <Section title="UPLOADED PRESCRIPTION" style={props.style}>
      <View style={styles.card}>
        {files.length > 0 && (
          <View>
            <Text style={styles.label}>{inNumber('Physical Prescription', files)}</Text>
            {files.map((item, i) => (
              <PhysicalPrescriptionCard key={i} item={item} i={i} arrayLength={files.length} showTick />
            ))}
          </View>
        )}
        {records.length > 0 && (
          <View style={styles.records}>
            <Text style={styles.label}>{`${inNumber('Prescription', records)} From Health Records`}</Text>
            {records.map(({ id, medicines, date, doctorName, forPatient }, i) => (
              <EPrescriptionCard
                key={id}
                {...{ medicines, date, doctorName, forPatient }}
                showTick
                style={i === 0 && styles.firstRecord}
              />
            ))}
          </View>
        )}
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, padding: 14 },
  records: { gap: 4, paddingBottom: 16 },
  firstRecord: { marginTop: 11 },
  label: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  note: { ...viewStyles.cardViewStyle, padding: 14 },
  text: { ...fonts.IBMPlexSansMedium(13), lineHeight: 20, color: colors.SHERPA_BLUE },
});
