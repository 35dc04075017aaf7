/*
 * Draws a card whose lower row leads to the user's orders and, where a recent order is passed in,
 * a heading and a book-again row above it. MyOrdersCard decides which parts appear, and BookAgain
 * words its row from the line items of that order. Nothing is loaded or remembered here: texts,
 * order and both press handlers come in as props.
 */
import { StyleSheet, View } from 'react-native';
import type { Maybe } from '@/common/maybe';
import { ArrowRightYellow } from '@/components/ui/icons/ArrowRightYellow';
import { BookAgainIcon } from '@/components/ui/icons/BookAgainIcon';
import { Separator } from '@/components/ui/Separator';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { diagnostics } from '@/config/strings/labTests';
import { isSmallDevice } from '@/helpers/deviceFacts';
import { generateTestID } from '@/helpers/testId';
import { nameFormater, trimTextWithEllipsis } from '@/helpers/text';

/**
 * The name shares its row with an icon and a suffix such as “+2 more”, so small devices get the
 * lower limit.
 */
const LONGEST_NAME = isSmallDevice ? 30 : 32;

/**
 * The list, its entries and their names may each be null or absent, so readers have to guard at
 * all three levels.
 */
type RecentOrder = {
  diagnosticOrderLineItems?: Maybe<readonly Maybe<{ itemName?: Maybe<string> }>[]>;
};

type MyOrdersCardProps = {
  headingText: string;
  bottomText: string;
  /** Empty for a user without orders. */
  recentDiagnosticOrder?: RecentOrder;
  /** The way to order by prescription stands below. */
  hasUploadPrescription: boolean;
  onPressBookAgain: () => void;
  onPressMyOrders: () => void;
};

/** The way to what the user has ordered before. */
export function MyOrdersCard({ recentDiagnosticOrder: order, ...props }: MyOrdersCardProps) {
  // An object without keys counts as no order too: `{}` is truthy, so the key count is what hides
  // the heading and the book-again row in that case.
  return (
    <View style={[styles.card, { marginBottom: props.hasUploadPrescription ? 12 : 22 }]}>
      {!!order && Object.keys(order).length > 0 && (
        <>
          <Text style={styles.heading}>{props.headingText}</Text>
          <BookAgain order={order} onPress={props.onPressBookAgain} />
          <Separator />
        </>
      )}
      <Touchable
        {...generateTestID('button-myOrders')}
        accessibilityLabel={props.bottomText}
        onPress={props.onPressMyOrders}
        style={styles.row}
      >
        <Text style={[styles.action, styles.fill]}>{props.bottomText}</Text>
        <ArrowRightYellow />
      </Touchable>
    </View>
  );
}

function BookAgain({ order, onPress }: { order: RecentOrder; onPress: () => void }) {
  // The first item gives the name and the others are just counted: three items show the first name
  // and “+2 more”. A null list becomes [], which leaves `first` undefined and `others` empty.
  const [first, ...others] = order.diagnosticOrderLineItems ?? [];
  const action = nameFormater(diagnostics.bookAgain, 'upper');
  // Where the name is missing, filter(Boolean) drops it before the join, so the label is the
  // action alone with no colon behind it. The action line is then centred, as no name stands above
  // it.
  return (
    <Touchable
      {...generateTestID('button-bookAgain')}
      accessibilityLabel={[action, first?.itemName].filter(Boolean).join(': ')}
      onPress={onPress}
      style={styles.row}
    >
      <BookAgainIcon />
      <View style={styles.fill}>
        {!!first?.itemName && (
          <Text {...generateTestID(first.itemName)} style={styles.name}>
            {trimTextWithEllipsis(first.itemName, LONGEST_NAME)}{' '}
            {others.length > 0 && <Text style={styles.more}>+{others.length} more</Text>}
          </Text>
        )}
        <View style={[styles.again, !first?.itemName && styles.centred]}>
          <Text style={styles.action}>{action}</Text>
          <ArrowRightYellow />
        </View>
      </View>
    </Touchable>
  );
}

/**
 * `overflow` keeps the tinted heading within the outline of the card. `fill` gives the text the
 * width that the icon or arrow beside it leaves over.
 */
const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, marginHorizontal: 16, overflow: 'hidden' },
  heading: {
    ...fonts.IBMPlexSansMedium(13),
    lineHeight: 18,
    paddingHorizontal: 16,
    paddingVertical: 8,
    color: colors.SHERPA_BLUE,
    backgroundColor: colors.PALE_LIGHT_GRAY,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44, padding: 12 },
  fill: { flex: 1 },
  name: { ...fonts.IBMPlexSansMedium(13), lineHeight: 18, color: colors.SHERPA_BLUE },
  more: { color: colors.APP_GREEN },
  again: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  centred: { justifyContent: 'center' },
  action: { ...fonts.IBMPlexSansBold(13), lineHeight: 20, color: colors.APP_YELLOW },
});
