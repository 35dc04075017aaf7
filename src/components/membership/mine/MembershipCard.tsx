import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { CachedImage } from '@/components/ui/CachedImage';
import { DownloadInvoiceIcon } from '@/components/ui/icons/DownloadInvoiceIcon';
import { EllipseBulletPoint } from '@/components/ui/icons/EllipseBulletPoint';
import { ExpiredBanner } from '@/components/ui/icons/ExpiredBanner';
import { Separator } from '@/components/ui/Separator';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import type { PlanButton, PlanCard } from './model';

type MembershipCardProps = {
  plan: PlanCard;
  /** Without it the buttons only show what the plan had. */
  onPressButton?: (button: PlanButton) => void;
  onPressInvoice: () => void;
  /** It was asked for and could not be had. */
  isInvoiceMissing: boolean;
};

const NO_INVOICE = 'The invoice could not be downloaded. Please try again.';

export function MembershipCard({ plan, onPressButton, ...props }: MembershipCardProps) {
  const { width } = useWindowDimensions();
  const { name, isActive, isEnded, endDate } = plan;
  const ends = `Your membership ${isEnded ? 'expired' : 'will expire'} on ${endDate}`;
  const faded = isEnded && styles.faded;
  return (
    <View style={styles.card}>
      {isEnded && <ExpiredBanner style={styles.ribbon} />}
      <View style={[styles.content, isEnded && styles.belowRibbon]}>
        <View style={styles.row}>
          <Text
            {...generateTestID(name)}
            role="heading"
            aria-level={3}
            style={[styles.name, !isActive && styles.faded]}
          >
            {name}
          </Text>
          <CachedImage source={{ uri: plan.icon }} resizeMode="contain" style={styles.icon} />
        </View>
        <View style={[styles.row, styles.wrapped]}>
          {!!endDate && (
            <Text {...generateTestID(ends)} style={styles.ends}>
              {ends}
            </Text>
          )}
          {!!plan.invoiceUrl && (
            <Touchable
              {...generateTestID('button-invoice')}
              accessibilityLabel={`Invoice of ${name}`}
              onPress={props.onPressInvoice}
              style={styles.invoice}
            >
              <DownloadInvoiceIcon style={styles.download} />
              <Text style={styles.link}>Invoice</Text>
            </Touchable>
          )}
        </View>
        {props.isInvoiceMissing && (
          <Text {...generateTestID(NO_INVOICE)} role="alert" style={styles.ends}>
            {NO_INVOICE}
          </Text>
        )}
        <Separator />
        {plan.benefits.length > 0 && <Text style={[styles.benefits, faded]}>Benefit Available</Text>}
        {plan.benefits.map((benefit, at) => (
          <View key={benefit} style={[styles.benefit, at === 2 && { width: width / 1.7 }]}>
            <EllipseBulletPoint style={styles.bullet} />
            <Text {...generateTestID(benefit)} style={[styles.text, faded]}>
              {benefit}
            </Text>
          </View>
        ))}
      </View>
      {plan.buttons.length > 0 && (
        <View style={[styles.bar, !isActive && styles.greyBar]}>
          {plan.buttons.map((button) => (
            <Touchable
              key={button.label}
              {...generateTestID(`button-${button.label}`)}
              accessibilityLabel={`${button.label}, ${name}`}
              aria-disabled={!onPressButton}
              onPress={() => onPressButton?.(button)}
              style={styles.button}
            >
              <Text style={styles.buttonText}>{button.label}</Text>
            </Touchable>
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, overflow: 'hidden' },
  ribbon: { position: 'absolute', top: 0, left: 0 },
  content: { gap: 10, padding: 16 },
  belowRibbon: { paddingTop: 44 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  wrapped: { flexWrap: 'wrap' },
  name: { ...fonts.IBMPlexSansBold(17), flex: 1, lineHeight: 24, color: colors.SHERPA_BLUE },
  faded: { color: colors.SHADE_GREY },
  icon: { width: 50, height: 40 },
  ends: { ...fonts.IBMPlexSansBold(11), flexShrink: 1, lineHeight: 16, color: colors.DEEP_RED },
  invoice: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  download: { width: 16, height: 16 },
  link: { ...fonts.IBMPlexSansBold(13), lineHeight: 18, color: colors.APP_YELLOW },
  benefits: { ...fonts.IBMPlexSansBold(13), lineHeight: 18, color: colors.SHERPA_BLUE },
  benefit: { flexDirection: 'row', gap: 8 },
  bullet: { width: 8, height: 8, marginTop: 6 },
  text: { ...fonts.IBMPlexSansMedium(13), flexShrink: 1, lineHeight: 20, color: colors.SHERPA_BLUE },
  bar: { flexDirection: 'row', backgroundColor: colors.APP_YELLOW },
  greyBar: { backgroundColor: colors.SHADE_GREY },
  button: { flex: 1, alignItems: 'center', paddingVertical: 12 },
  buttonText: { ...fonts.IBMPlexSansBold(14), lineHeight: 20, color: colors.WHITE },
});
