/*
 * Draws the text of one item's card from the values that reviewItemOf has already worked out and
 * formatted, so no price is calculated here. The total is made once and placed in one of two rows:
 * beside the name, or in the second row when a new package needs the first for its undo button. A
 * free item loses its total and its patient count with the unit price, but keeps its other facts.
 */
import { StyleSheet, View } from 'react-native';
import { ClockBlue } from '@/components/ui/icons/ClockBlue';
import { TestInfoIcon } from '@/components/ui/icons/TestInfoIcon';
import { UserOutline } from '@/components/ui/icons/UserOutline';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts } from '@/components/ui/theme';
import { diagnosticsCartPage, diagnosticsCoupons } from '@/config/strings/labTestCart';
import type { reviewItemOf } from './model';

type ItemLinesProps = {
  name: string;
  item: ReturnType<typeof reviewItemOf>;
  /** Nothing is to be paid, so nothing is said of prices. */
  isFree?: boolean;
  onUndo: () => void;
};

/**
 * The coupon has three states: undefined draws no line, a saved amount draws the saving in green,
 * and a coupon without a saved amount draws the text for one that was not applied.
 */
export function ItemLines({ name, item, isFree, onUndo }: ItemLinesProps) {
  const { isNewPackage, includes, preparation, reportTime, coupon } = item;
  // False for a free item, which React draws as nothing, so both places can use it without a check
  // of their own.
  const total = !isFree && <Text style={styles.total}>{item.total}</Text>;
  return (
    <>
      <View style={styles.row}>
        <Text style={styles.name}>{name}</Text>
        {isNewPackage ? (
          <TextButton title={diagnosticsCartPage.undo} testID="undo" onPress={onUndo} />
        ) : (
          total
        )}
      </View>
      {(!!includes || isNewPackage) && (
        <View style={styles.row}>
          <Text style={styles.text}>{includes}</Text>
          {isNewPackage && total}
        </View>
      )}
      <View style={styles.row}>
        <View style={styles.facts}>
          {!!preparation && (
            <View style={styles.fact}>
              <TestInfoIcon style={styles.icon} />
              <Text style={styles.text}>{preparation}</Text>
            </View>
          )}
          {!!reportTime && (
            <View style={styles.fact}>
              <ClockBlue style={styles.icon} />
              <Text style={styles.text}>{reportTime}</Text>
            </View>
          )}
        </View>
        {!isFree && (
          <View style={styles.count}>
            <UserOutline style={styles.icon} />
            <Text style={styles.unit}>
              {item.patientCount} X {item.unitPrice}
            </Text>
          </View>
        )}
      </View>
      {coupon && (
        <Text style={coupon.saved ? styles.saving : styles.text}>
          {coupon.saved
            ? `${diagnosticsCartPage.couponSavings}${coupon.saved}`
            : diagnosticsCoupons.couponNotApplied}
        </Text>
      )}
    </>
  );
}

/**
 * The rows wrap and the facts keep a width of at least 100, so a wide count moves to the next line
 * instead of squeezing them; its automatic left margin then holds it at the right edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 12, rowGap: 4 },
  name: { ...fonts.IBMPlexSansSemiBold(14), flex: 1, lineHeight: 20, color: colors.SHERPA_BLUE },
  total: { ...fonts.IBMPlexSansBold(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansRegular(12), flexShrink: 1, lineHeight: 18, color: colors.SHERPA_BLUE },
  facts: { flex: 1, minWidth: 100, gap: 6 },
  fact: { flexDirection: 'row', gap: 6 },
  icon: { width: 16, height: 16 },
  count: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 4, marginLeft: 'auto' },
  unit: { ...fonts.IBMPlexSansMedium(12), lineHeight: 18, color: colors.SHERPA_BLUE },
  saving: { ...fonts.IBMPlexSansSemiBold(12), lineHeight: 18, color: colors.APP_GREEN },
});
