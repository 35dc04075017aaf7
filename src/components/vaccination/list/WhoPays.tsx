/*
 * Shows one scrolling page with two ways on: a button for those who pay themselves and, below the
 * dividing line, a text button for those with an employer's plan. It keeps no state and decides
 * nothing, since each press goes straight to a callback of the parent.
 */
import { StyleSheet } from 'react-native';
import { Button } from '@/components/ui/Button';
import { SyringLarge } from '@/components/ui/icons/SyringLarge';
import { ScrollView } from '@/components/ui/ScrollView';
import { Separator } from '@/components/ui/Separator';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts } from '@/components/ui/theme';
import { vaccineBooking } from '@/config/strings/vaccination';

/**
 * Both are handed on unchanged as press handlers, so whatever has to happen before the page is
 * left, such as noting the choice, belongs in them.
 */
type WhoPaysProps = { onPaySelf: () => void; onOpenCorporate: () => void };

/** Parts those who book by themselves from those whose employer may pay. */
export const WhoPays = ({ onPaySelf, onOpenCorporate }: WhoPaysProps) => (
  <ScrollView contentContainerStyle={styles.page}>
    <Text style={styles.text}>{vaccineBooking.retail_customer_cowin_text}</Text>
    <SyringLarge style={styles.picture} resizeMode="contain" />
    <Button title={vaccineBooking.retail_vaccination_booking} onPress={onPaySelf} />
    <Separator style={styles.line} />
    <Text style={styles.text}>{vaccineBooking.retail_customer_corporate_text}</Text>
    <TextButton
      title={` ${vaccineBooking.enroll_corporate_cta_text}`}
      testID={vaccineBooking.enroll_corporate_cta_text}
      onPress={onOpenCorporate}
    />
  </ScrollView>
);

/**
 * The line adds its margin of 10 to the page's gap of 20, so it stands 30 away from its
 * neighbours.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: 20, paddingVertical: 24, paddingHorizontal: 16 },
  text: { ...fonts.IBMPlexSansMedium(15), lineHeight: 22, textAlign: 'center', color: colors.SHERPA_BLUE },
  picture: { width: 160, height: 160 },
  line: { marginVertical: 10 },
});
