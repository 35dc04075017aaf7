/*
 * Draws one line of a patient's cart as a pressable card, with the name and price on top and the
 * details below. Wording, counts and clashing names come from helpers, so the component only
 * decides which rows appear; a row whose data is missing is left out. It keeps no state: presses
 * go to the callbacks of the parent. The prop `taken` changes two places together, the button at
 * the end of the top row and the list of tests at the bottom.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { Maybe } from '@/common/maybe';
import { ClockBlue } from '@/components/ui/icons/ClockBlue';
import { Cross } from '@/components/ui/icons/Cross';
import { TestInfoIcon } from '@/components/ui/icons/TestInfoIcon';
import { Touchable } from '@/components/ui/Touchable';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts } from '@/components/ui/theme';
import { diagnosticsCartPage } from '@/config/strings/labTestCart';
import { cartItemCardHelpers, type ConflictNames } from '@/helpers/labTests/inclusions';
import type { PricedItem } from '@/helpers/labTests/items';
import type { DiagnosticsCartItem } from '@/helpers/labTests/types';
import { generateTestID } from '@/helpers/testId';
import { countOf, nameFormater } from '@/helpers/text';
import { CardFrame, ItemName } from '../../cards/CardFrame';
import { CashbackRibbon } from '../../cards/CashbackRibbon';
import { ribbonOf, ribbonPart } from '../../cards/ribbon';
import { packageTests } from '../../checkout/items/model';
import { SummaryPrice } from '../summary/SummaryPrice';
import type { ReportFact } from './model';

/**
 * `reportGenItem` and `reportTat` are optional because the card can be drawn without them. Their
 * rows show up once a non-empty text is there.
 */
type CartItemCardProps = {
  cartItem: DiagnosticsCartItem;
  /** The place in its list. */
  index: number;
  /**
   * Goes into the price, the ribbon and the helpers alike, so the three agree on whether member
   * terms apply.
   */
  isOrvanaSubscribed: boolean;
  reportGenItem?: ReportFact;
  reportTat?: { preOrderReportTATMessage?: Maybe<string> };
  /** Items that this one has replaced, because they share tests. */
  duplicateArray: readonly ConflictNames[];
  /** The item is a package that has just taken the place of others. */
  taken?: { packages: readonly PricedItem[]; before: readonly DiagnosticsCartItem[] };
  onPressCard: () => void;
  /**
   * Just one of this and `onPressUndo` can be reached at a time: the cross is drawn without
   * `taken`, the undo button with it.
   */
  onPressRemove: () => void;
  onPressUndo: () => void;
};

/** One test or package of a patient in the cart. */
export function CartItemCard(props: CartItemCardProps) {
  const { cartItem, isOrvanaSubscribed: isMember, reportGenItem, reportTat, taken } = props;
  // The hook draws the card again when the window changes size, so the ribbon keeps its share of
  // the width. That width is divided by the result of `ribbonPart`: a part of 2 on a window of 360
  // gives 180.
  const { width } = useWindowDimensions();
  // The empty string keeps a nameless item from being read out as "Remove undefined".
  const name = cartItem.name ?? '';
  const helpers = cartItemCardHelpers(props.duplicateArray, cartItem, reportTat, reportGenItem, isMember);
  // The count is compared with undefined and not tested for truth, so a count of 0 would still get
  // its "Includes" row. The array is empty when nothing clashes, which hides the block about
  // common parameters.
  const { inclusionCount, inclusionsArray } = helpers;
  const ribbon = ribbonOf(cartItem, isMember);
  // Stays undefined for an ordinary item, which hides the list. For a taken package, `known` is
  // printed first and `others` indented under "Other Tests". The names serve as React keys, so
  // each has to be unique within its list.
  const tests = taken && packageTests(taken.packages, [cartItem], taken.before);
  return (
    <CardFrame
      testID="button-cartItemCard"
      onPress={props.onPressCard}
      style={[styles.card, props.index === 0 && styles.first]}
    >
      <View style={styles.row}>
        <ItemName isWhole name={name} onPress={props.onPressCard} style={styles.name} />
        <SummaryPrice item={cartItem} isMember={isMember} isPlain />
        {taken ? (
          <TextButton
            title={diagnosticsCartPage.undo}
            testID="undo"
            accessibilityLabel={`${diagnosticsCartPage.undo} ${name}`}
            onPress={props.onPressUndo}
          />
        ) : (
          <Touchable
            {...generateTestID('button-cross')}
            accessibilityLabel={`Remove ${name}`}
            onPress={props.onPressRemove}
          >
            <Cross style={styles.cross} />
          </Touchable>
        )}
      </View>
      {inclusionCount !== undefined && (
        <Text style={styles.text}>{`Includes ${countOf(inclusionCount, 'test')}`}</Text>
      )}
      {!!reportTat?.preOrderReportTATMessage && (
        <View style={styles.fact}>
          <ClockBlue style={styles.icon} />
          <Text style={styles.text}>{reportTat.preOrderReportTATMessage}</Text>
        </View>
      )}
      {!!reportGenItem?.itemPrepration && (
        <View style={styles.fact}>
          <TestInfoIcon style={styles.icon} />
          <Text style={styles.text}>{reportGenItem.itemPrepration}</Text>
        </View>
      )}
      {ribbon && (
        <CashbackRibbon
          {...ribbon}
          width={width / ribbonPart(isMember, ribbon.leftText, ribbon.cashbackText, 1.8)}
        />
      )}
      {inclusionsArray.length > 0 && (
        <View>
          <Text style={styles.text}>Has common parameters with </Text>
          {inclusionsArray.map((other) => (
            <Text key={other} style={styles.text}>{`⬤ ${nameFormater(other)}`}</Text>
          ))}
        </View>
      )}
      {tests && (
        <View>
          {tests.known.map((test) => (
            <Text key={test} style={styles.text}>{`• ${test}`}</Text>
          ))}
          {tests.others.length > 0 && <Text style={styles.text}>• Other Tests</Text>}
          {tests.others.map((test) => (
            <Text key={test} style={[styles.text, styles.other]}>{`• ${test}`}</Text>
          ))}
        </View>
      )}
    </CardFrame>
  );
}

/**
 * `card` flattens the frame so that neighbours join into one list: `elevation` removes the shadow
 * on Android, `shadowOpacity` on iOS. `first` applies at index 0 only.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 0, elevation: 0, shadowOpacity: 0 },
  first: { paddingTop: 8 },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 10 },
  name: { flex: 1 },
  cross: { width: 14, height: 14, marginTop: 2 },
  text: { ...fonts.IBMPlexSansRegular(12), flexShrink: 1, lineHeight: 18, color: colors.SHERPA_BLUE },
  other: { marginLeft: 12 },
  fact: { flexDirection: 'row', gap: 6 },
  icon: { width: 16, height: 16 },
});
