/*
 * Shows the total saved with the plan and a breakdown by kind of service. The breakdown is driven
 * by a table whose entries each hold an icon, a label and a function that turns the savings into
 * text, so a new line needs just a new entry. When the plan has expired, texts turn to the ended
 * colour and icons fade.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View, type ImageStyle, type StyleProp } from 'react-native';
import { CachedImage } from '@/components/ui/CachedImage';
import { DoctorIcon } from '@/components/ui/icons/DoctorIcon';
import { EmergencyCall } from '@/components/ui/icons/EmergencyCall';
import { ExpressDeliveryLogo } from '@/components/ui/icons/ExpressDeliveryLogo';
import { HealthLogo } from '@/components/ui/icons/HealthLogo';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { BASE_CDN_URL } from '@/config/AppConfig';
import { rupees, exactRupees } from '@/helpers/money';
import type { OrvanaSavings } from '@/providers/appCommonValues';
import { sectionText } from './sectionText';

type IconProps = { style?: StyleProp<ImageStyle> };

/**
 * Wraps a remote picture in a component that takes a style, so the table can treat it like the
 * drawn icons.
 */
const DiagnosticsIcon = ({ style }: IconProps) => (
  <CachedImage
    source={{ uri: `${BASE_CDN_URL}/images/orvana/ic_diagnostics.png` }}
    resizeMode="contain"
    style={style}
  />
);

/**
 * A missing amount is shown as zero rupees, so a service without data keeps its line.
 */
const saved = (amount?: number) => (amount === undefined ? rupees(0) : exactRupees(amount));

/**
 * Labels double as React keys and must differ. The entries hold functions rather than values
 * because the table is built at load time, before there are any savings.
 */
const rows: { Icon: ComponentType<IconProps>; label: string; value: (savings: OrvanaSavings) => string }[] = [
  { Icon: HealthLogo, label: 'Total Savings on Pharmacy', value: (one) => saved(one.pharmaSavings) },
  { Icon: DoctorIcon, label: 'Total Savings on Doctor Consult', value: (one) => saved(one.consultSavings) },
  {
    Icon: DiagnosticsIcon,
    label: 'Total Savings on Diagnostics',
    value: (one) => saved(one.diagnosticsSavings),
  },
  {
    Icon: EmergencyCall,
    label: 'Free Emergency Calls Made',
    // A count of calls, not money, so it bypasses the rupee formatting. One call used of four
    // gives 1/4, and missing figures give 0/0.
    value: ({ callsUsed, callsTotal }) => `${callsUsed ?? 0}/${callsTotal ?? 0}`,
  },
  {
    Icon: ExpressDeliveryLogo,
    label: 'Total Delivery Charges Saved',
    value: (one) => saved(one.deliverySavings),
  },
];

type SavingsCardProps = { savings: OrvanaSavings; isExpired: boolean };

export function SavingsCard({ savings, isExpired }: SavingsCardProps) {
  // The total's amount is a nested text with a colour of its own, so this style has to be applied
  // to it again and isn't simply inherited from the outer text.
  const ended = isExpired && sectionText.ended;
  const total = exactRupees(savings.totalSavings);
  return (
    <View style={styles.band}>
      <Text style={[sectionText.heading, ended]}>
        {'Total Savings Using Orvana Plan  '}
        <Text style={[styles.amount, ended]}>{total}</Text>
      </Text>
      <View style={styles.card}>
        {rows.map(({ Icon, label, value }) => (
          <View key={label} style={styles.row}>
            <Icon style={[styles.icon, isExpired && sectionText.endedIcon]} />
            <Text style={[sectionText.body, styles.label, ended]}>{label}</Text>
            <Text style={[styles.amount, ended]}>{value(savings)}</Text>
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * The label may shrink to 90. Icon, label and two gaps then take 26 + 90 + 24 = 140, and an amount
 * that doesn't fit in the rest of the row wraps to the next line.
 */
const styles = StyleSheet.create({
  band: { gap: 12, padding: 20, backgroundColor: colors.PALE_GREEN },
  card: { ...viewStyles.cardViewStyle, gap: 12, padding: 16 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  icon: { width: 26, height: 26 },
  label: { flex: 1, minWidth: 90 },
  amount: { ...fonts.IBMPlexSansBold(14), lineHeight: 20, color: colors.APP_GREEN },
});
