/*
 * Draws the card at the head of a case sheet: the doctor's name, the kind of consultation, its day
 * and a download button. Each text goes through a small helper that leaves out empty ones. The
 * card keeps no state and hands the press on the button to its caller.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { WhiteDownloadIcon } from '@/components/ui/icons/WhiteDownloadIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { common } from '@/config/strings/common';
import { dateFormatterDDMM } from '@/helpers/dates';
import { storedDayRead } from '@/helpers/days';
import type { CaseSheet } from './caseSheet';

type SummaryCardProps = { details: CaseSheet['details']; onDownload: () => void };

/** Which doctor was seen, how and on which day. */
export function SummaryCard({ details: { appointment }, onDownload }: SummaryCardProps) {
  // The fallback to an empty object lets a missing appointment give undefined fields instead of
  // throwing. The name line then disappears, and the kind reads "Physical Consult", as it does for
  // every type other than ONLINE.
  const { doctorInfo, appointmentType, appointmentDateTime: date } = appointment ?? {};
  // Tests the date first, so that the date helpers are not called with null.
  const day = date ? dateFormatterDDMM(storedDayRead(date), common.date_placeholder_text) : '';
  return (
    <View style={styles.card}>
      <Line text="Prescription" style={styles.title} />
      <Line text={doctorInfo?.displayName ?? ''} style={styles.name} />
      <Line
        text={appointmentType === 'ONLINE' ? 'Online Consult' : 'Physical Consult'}
        style={styles.small}
      />
      <Line text={`Checkup Date on ${day}`} style={styles.small} />
      <View style={styles.line} />
      <Button
        title="DOWNLOAD"
        leftIcon={<WhiteDownloadIcon size="sm" />}
        onPress={onDownload}
        style={styles.button}
      />
    </View>
  );
}

/**
 * An empty text gives false rather than an empty Text element, which would still take up a line
 * and the card's gap of 4.
 */
const Line = ({ text, style }: { text: string; style: object }) =>
  !!text && <Text style={style}>{text}</Text>;

const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, gap: 4, margin: 20, padding: 16 },
  title: { ...fonts.IBMPlexSansSemiBold(18), lineHeight: 24, color: colors.SHERPA_BLUE },
  name: { ...fonts.IBMPlexSansMedium(16), lineHeight: 22, color: colors.SHERPA_BLUE },
  small: { ...fonts.IBMPlexSansRegular(13), lineHeight: 18, color: colors.TEXT_LIGHT_BLUE },
  button: { gap: 8 },
  line: { ...viewStyles.lightSeparatorStyle, marginVertical: 8 },
});
