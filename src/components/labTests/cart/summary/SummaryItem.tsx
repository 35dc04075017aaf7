/*
 * Draws one test with its name, number of parameters, price and report message, and a single
 * button that adds or removes it. The button is built once and placed in one of two rows: beside
 * the cashback ribbon if the item has one, otherwise beside the message. It holds no state, so the
 * button changes when the parent passes another isInCart.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ClockIcon } from '@/components/ui/icons/ClockIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { diagnostics } from '@/config/strings/labTests';
import type { DiagnosticsCartItem } from '@/helpers/labTests/types';
import { generateTestID } from '@/helpers/testId';
import { CardFrame, ItemName } from '../../cards/CardFrame';
import { CashbackRibbon } from '../../cards/CashbackRibbon';
import { countText } from '../../cards/model';
import { ribbonOf, type Ribbon } from '../../cards/ribbon';
import { SummaryPrice } from './SummaryPrice';

type SummaryItemProps = {
  item: DiagnosticsCartItem;
  /**
   * Bears on the price, on the ribbon and on the ribbon's width.
   */
  isMember: boolean;
  /**
   * Switches the button's words, colours, test id and callback together, so one render offers
   * either onAdd or onRemove.
   */
  isInCart: boolean;
  /** When its report comes. */
  message?: string;
  /** On a card of its own. */
  isCard?: boolean;
  /**
   * Given to the frame and to the name, so a press on either opens the same thing.
   */
  onPress: () => void;
  onAdd: () => void;
  onRemove: () => void;
};

/** A test in the cart, or one that can be added to it. */
export function SummaryItem(props: SummaryItemProps) {
  const { item, isMember, isInCart, message, onPress } = props;
  const name = item.name ?? '';
  const ribbon = ribbonOf(item, isMember);
  const { width } = useWindowDimensions();
  // The label carries the test's name because the visible word is the same on every row.
  const control = (
    <Touchable
      {...generateTestID(isInCart ? 'button-remove' : 'button-add')}
      accessibilityLabel={`${isInCart ? diagnostics.removeFromCart : diagnostics.addToCart} ${name}`}
      onPress={isInCart ? props.onRemove : props.onAdd}
      style={[styles.control, isInCart && styles.remove]}
    >
      <Text style={[styles.controlText, isInCart && styles.removeText]}>
        {isInCart ? diagnostics.removeFromCart : diagnostics.addToCart}
      </Text>
    </Touchable>
  );
  // The count falls through zeros as well as missing values: no parameterCount but 3 inclusions
  // gives 3, and an empty list gives 1. The message row is also drawn without a message when there
  // is no ribbon, since the button needs a place; with a ribbon and no message it is left out.
  return (
    <CardFrame testID="button-summaryItem" onPress={onPress} style={!props.isCard && styles.plain}>
      <View style={styles.row}>
        <View style={styles.name}>
          <ItemName isWhole name={name} onPress={onPress} />
          <Text style={styles.text}>{countText(item.parameterCount || item.inclusions?.length || 1)}</Text>
        </View>
        <SummaryPrice item={item} isMember={isMember} />
      </View>
      {(!!message || !ribbon) && (
        <View style={styles.row}>
          <View style={styles.message}>
            {!!message && <ClockIcon style={styles.clock} />}
            <Text style={[styles.text, styles.words]}>{message}</Text>
          </View>
          {!ribbon && control}
        </View>
      )}
      {ribbon && (
        <View style={styles.row}>
          <CashbackRibbon {...ribbon} width={width / ribbonShare(ribbon, isMember)} />
          {control}
        </View>
      )}
    </CardFrame>
  );
}

/** Which part of the screen's width the texts take. */
function ribbonShare({ leftText, cashbackText }: Ribbon, isMember: boolean) {
  // The result divides the screen's width, so a larger number means a narrower ribbon. With both
  // texts on a screen 370 wide, a member's ribbon takes 200 and anyone else's about 172.
  if (leftText && cashbackText) return isMember ? 1.85 : 2.15;
  // One short text needs less: 370 / 3.7 gives 100 for a non-member.
  if (leftText) return isMember ? 2.9 : 3.7;
  // Reached when there is no left text. Here the non-member's ribbon is the slightly wider one.
  return isMember ? 2.6 : 2.5;
}

/**
 * plain takes the card look off a row in the list; the shadow needs both entries, elevation for
 * Android and shadowOpacity for iOS. The name's limit of 70% keeps room for the price. The remove
 * styles come later in their arrays and so override the colours before them.
 */
const styles = StyleSheet.create({
  plain: { paddingHorizontal: 4, borderRadius: 0, elevation: 0, shadowOpacity: 0 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  name: { flexShrink: 1, maxWidth: '70%', gap: 4 },
  text: { ...fonts.IBMPlexSansRegular(12), lineHeight: 16, color: colors.SHERPA_BLUE },
  message: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  words: { flexShrink: 1 },
  clock: { width: 14, height: 14 },
  control: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 76,
    minHeight: 36,
    borderWidth: 1,
    borderColor: colors.APP_YELLOW,
    borderRadius: 5,
    paddingHorizontal: 10,
    backgroundColor: colors.WHITE,
  },
  controlText: { ...fonts.IBMPlexSansBold(12), color: colors.APP_YELLOW },
  remove: { backgroundColor: colors.APP_YELLOW },
  removeText: { color: colors.WHITE },
});
