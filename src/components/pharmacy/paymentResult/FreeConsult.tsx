/*
 * Shows a card about the doctor's call when a consultation was chosen as the way to get a
 * prescription. The name comes from the parent, but the choice is read from the shared app data,
 * so the parent may render the card whenever it has a name.
 */
import { StyleSheet, View } from 'react-native';
import { VelorahubIcon } from '@/components/ui/icons/VelorahubIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { settings } from '@/config/settings';
import { generateTestID } from '@/helpers/testId';
import { useAppCommonData } from '@/providers/AppCommonData';

/** Tells that a doctor calls, who writes the prescription that the order still needs. */
export function FreeConsult({ name }: { name: string }) {
  const { selectedPrescriptionType } = useAppCommonData();
  // Another choice, or none yet, leaves no trace of the card on the page.
  if (selectedPrescriptionType !== 'CONSULT') return null;
  return (
    <View style={styles.card}>
      <Text {...generateTestID('freeConsult')} role="heading" aria-level={2} style={styles.title}>
        {` Free Consult Booked for ${name}`}
      </Text>
      <View style={styles.row}>
        <VelorahubIcon style={styles.icon} resizeMode="contain" />
        <Text {...generateTestID('freeConsultNumbers')} style={[styles.text, styles.fill]}>
          {`To help with your free prescription an Velora Doctor will call you within 15-20 mins from one of these numbers: ${settings.phones.freeConsults}. Please attend the call for timely processing of your order`}
        </Text>
      </View>
      <Text {...generateTestID('freeConsultNote')} style={styles.text}>
        <Text style={styles.strong}>Note:</Text> Delivery TAT will be on hold till consult is completed
      </Text>
    </View>
  );
}

/**
 * `fill` gives the long sentence the width that the icon leaves, so that it wraps inside the row.
 * `strong` changes just the font, as it is meant for a word nested in `text`.
 */
const styles = StyleSheet.create({
  card: { ...viewStyles.frame, gap: 10, padding: 16 },
  row: { flexDirection: 'row', gap: 12 },
  icon: { width: 32, height: 32 },
  title: { ...fonts.IBMPlexSansSemiBold(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansMedium(12), lineHeight: 17, color: colors.SHERPA_BLUE },
  fill: { flex: 1 },
  strong: { ...fonts.IBMPlexSansSemiBold(12) },
});
