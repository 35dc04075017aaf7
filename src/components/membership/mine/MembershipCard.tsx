/*
 * Draws one plan as a card: name and icon, the line about its end, a link to the invoice, the
 * benefits and a bar of buttons. It keeps no state and loads nothing; the caller hands in a
 * finished `PlanCard`, and a press gives back the button that was pressed. `isEnded` brings the
 * ribbon, the other wording and the faded benefits, while `isActive` alone decides whether the
 * name and the bar keep their colour.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { CachedImage } from '@/components/ui/CachedImage';
import { DownloadInvoiceIcon } from '@/components/ui/icons/DownloadInvoiceIcon';
import { EllipseBulletPoint } from '@/components/ui/icons/EllipseBulletPoint';
import { ExpiredBanner } from '@/components/ui/icons/ExpiredBanner';
import { Separator } from '@/components/ui/Separator';
import { Text } from '@/components/ui/Text';
import { colors, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { ifKnown } from '@/helpers/text';
import type { PlanButton, PlanCard } from './model';
import { Constant } from './texts';

type MembershipCardProps = {
  plan: PlanCard;
  /** Without it the buttons cannot be pressed, as on the card of a plan that has ended. */
  onPressButton?: (button: PlanButton) => void;
  /**
   * Gets no argument, so the caller has to bind the plan. The link appears only if the plan has an
   * `invoiceUrl`, and it also works on a card whose buttons do not.
   */
  onPressInvoice: () => void;
};

export function MembershipCard({ plan, onPressButton, ...props }: MembershipCardProps) {
  const { width } = useWindowDimensions();
  // A plan can be neither active nor ended. Its name and bar are then grey, but it has no ribbon
  // and keeps the wording of a running plan.
  const { name, isActive, isEnded, endDate } = plan;
  // An ended plan with the date 2025-09-30 reads "Your membership expired on 2025-09-30". Without
  // a date the line is left out below, as the sentence would break off.
  const ends = `${isEnded ? Constant.endedHelperText : Constant.cardHeaderHelperText} ${endDate}`;
  const faded = isEnded && styles.faded;
  // Benefits and button labels serve as React keys, so neither may repeat within a card. The third
  // benefit (`at === 2`) gets a width of its own, the window's divided by 1.7: about 229 in a
  // window of 390. Without `onPressButton` the buttons are still drawn, but they are announced as
  // disabled and a press does nothing.
  return (
    <View style={styles.card}>
      {isEnded && <ExpiredBanner style={styles.ribbon} />}
      <View style={[styles.content, isEnded && styles.belowRibbon]}>
        <View style={styles.row}>
          <Text role="heading" aria-level={3} style={[styles.name, !isActive && styles.faded]}>
            {name}
          </Text>
          <CachedImage source={{ uri: plan.icon }} resizeMode="contain" style={styles.icon} />
        </View>
        <View style={[styles.row, styles.wrapped]}>
          {!!endDate && <Text style={styles.ends}>{ends}</Text>}
          {!!plan.invoiceUrl && (
            <Touchable
              {...generateTestID('button-invoice')}
              accessibilityLabel={`Invoice${ifKnown` of ${name}`}`}
              onPress={props.onPressInvoice}
              style={styles.invoice}
            >
              <DownloadInvoiceIcon style={styles.download} />
              <Text style={styles.link}>Invoice</Text>
            </Touchable>
          )}
        </View>
        <Separator style={thinLine} />
        <Text style={[styles.benefits, faded]}>{Constant.cardBodyHeader}</Text>
        {plan.benefits.map((benefit, at) => (
          <View key={benefit} style={[styles.benefit, at === 2 && { width: width / 1.7 }]}>
            <EllipseBulletPoint style={styles.bullet} />
            <Text style={[styles.text, faded]}>{benefit}</Text>
          </View>
        ))}
      </View>
      {plan.buttons.length > 0 && (
        <View style={[styles.bar, !isActive && styles.greyBar]}>
          {plan.buttons.map((button) => (
            <Touchable
              key={button.label}
              {...generateTestID(`button-${button.label}`)}
              accessibilityLabel={`${button.label}${ifKnown`, ${name}`}`}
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

/**
 * Has to stand before `styles`, which calls it while the module loads; a `const` that is used
 * earlier throws.
 */
const text = (weight: 'B' | 'R', size: number, color: string, spacing = 0.35) =>
  viewStyles.text(weight, size, color, 1, 20, spacing);

/**
 * Exported for the page with the list, which draws the same line above its activation button. `as
 * const` keeps 'center' a literal type, which a style needs; as a plain string it would not
 * type-check.
 */
export const thinLine = {
  alignSelf: 'center',
  width: '90%',
  height: 0.5,
  opacity: 1,
  backgroundColor: '#D6CEE3',
} as const;

/**
 * In a style array the later entry wins, so `faded` and `greyBar` come last and replace only the
 * colour. `belowRibbon` likewise raises only the top padding, from 16 to 30, and leaves the other
 * sides.
 */
const styles = StyleSheet.create({
  card: viewStyles.cardViewStyle,
  ribbon: { position: 'absolute', top: 0, left: 0, width: 70, height: 67 },
  content: { gap: 10, padding: 16 },
  belowRibbon: { paddingTop: 30 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  wrapped: { flexWrap: 'wrap' },
  name: { ...text('B', 14, colors.LIGHT_BLUE), flex: 1 },
  faded: { color: colors.BORDER_BOTTOM_COLOR },
  icon: { width: 75, height: 75 },
  ends: { ...text('B', 10, '#9d3433', 0.17), flexShrink: 1 },
  invoice: { flexDirection: 'row', alignItems: 'center', gap: 4, marginLeft: 'auto' },
  download: { width: 12, height: 12 },
  link: text('B', 10, colors.DARK_TANGERINE, 0.17),
  benefits: text('R', 12, colors.BLACK_COLOR),
  benefit: { flexDirection: 'row', gap: 8 },
  bullet: { width: 10, height: 10, marginTop: 5 },
  text: { ...text('B', 13, colors.TURQUOISE_LIGHT_BLUE), flexShrink: 1 },
  bar: {
    flexDirection: 'row',
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 10,
    backgroundColor: colors.DARK_TANGERINE,
  },
  greyBar: { backgroundColor: colors.BORDER_BOTTOM_COLOR },
  button: { flex: 1, alignItems: 'center', paddingVertical: 12 },
  buttonText: text('B', 12, colors.WHITE),
});
