/*
 * Renders one order as a card whose wording, icon and available actions all come from `cardOf`;
 * the component itself decides just what to draw and which callback a tap reaches. The upper part
 * opens the order and holds the preparations and action buttons. The payment strip and the
 * preparations sheet are siblings of that touch area, not children, so tapping them does not count
 * as tapping the card. The one piece of local state is whether the sheet is open.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { InfoIconRed } from '@/components/ui/icons/InfoIconRed';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable, TouchArea } from '@/components/ui/Touchable';
import { diagnostics } from '@/config/strings/labTests';
import { generateTestID } from '@/helpers/testId';
import { ifKnown, nameFormater } from '@/helpers/text';
import { cardOf } from './model';
import { PreparationsSheet } from './PreparationsSheet';
import type { TestOrder } from './types';

/**
 * The button titles come from `cardOf`, not from these names: `action` calls `onPressBookNow`,
 * `secondAction` calls `onPressSecondOption`, and the payment strip calls `onPressPayNow`. The
 * parent therefore has to work out from the order what a press means.
 */
type HomePageOrderStatusCardProps = {
  orderDetail: TestOrder;
  onPressCard: () => void;
  onPressBookNow: () => void;
  onPressSecondOption: () => void;
  onPressPayNow: () => void;
};

/** How far an order is, and what the user can do about it. */
export function HomePageOrderStatusCard({ orderDetail, ...props }: HomePageOrderStatusCardProps) {
  // What is not named here stays in `card`: the patient's name, the preparations and
  // `isAfterCollection`. An empty `action`, `secondAction` or `payment` removes its control.
  const { heading, Icon, sentence, action, secondAction, payment, ...card } = cardOf(orderDetail);
  // `ifKnown` is a template tag: it receives `displayId` as a raw value beside the literal text,
  // so it can still tell a missing value from a string. An ordinary template would already have
  // turned it into "undefined".
  const title = `${card.patientName}${ifKnown` #${orderDetail.displayId}`} :`;
  // Kept per card, so opening one sheet leaves other cards alone. The sheet is unmounted when
  // closed and starts afresh next time.
  const [isSheetOpen, showSheet] = useState(false);
  return (
    <View style={styles.card}>
      {/* It holds controls: to a screen reader and a keyboard its first line is what opens the order. */}
      <TouchArea testID="button-homePageOrder" onPress={props.onPressCard} style={styles.content}>
        <View style={styles.head}>
          <Touchable
            accessibilityLabel={`Order${ifKnown` ${orderDetail.displayId}`}${ifKnown` of ${card.patientName}`}`}
            opacity={0.7}
            onPress={props.onPressCard}
            style={styles.fill}
          >
            <Text style={styles.patient}>{title}</Text>
          </Touchable>
          {Icon && <Icon resizeMode="contain" style={styles.icon} />}
        </View>
        <Text style={styles.heading}>{nameFormater(heading, 'upper')} !</Text>
        <View style={{ minHeight: card.isAfterCollection ? 60 : 30 }}>
          <Text style={styles.text}>{sentence}</Text>
        </View>
        {card.isAfterCollection ? (
          <View style={styles.spacer} />
        ) : (
          <Preparations preparations={card.preparations} onPressMore={() => showSheet(true)} />
        )}
        <View style={styles.actions}>
          {!!secondAction && <Action title={secondAction} onPress={props.onPressSecondOption} />}
          {!!action && <Action title={action} onPress={props.onPressBookNow} />}
        </View>
      </TouchArea>
      {!!payment && (
        <Touchable
          {...generateTestID('button-paymentLinking')}
          accessibilityLabel={`${diagnostics.payNowText}: ${payment}`}
          onPress={props.onPressPayNow}
          style={styles.payment}
        >
          <Text numberOfLines={2} style={[styles.text, styles.fill]}>
            {payment}
          </Text>
          <Text style={styles.action}>{diagnostics.payNowText}</Text>
        </Touchable>
      )}
      {/* In a browser a tap on what stands in the part above opens the order, wherever it is drawn. */}
      {isSheetOpen && <PreparationsSheet preparations={card.preparations} onClose={() => showSheet(false)} />}
    </View>
  );
}

/**
 * `TextButton` is handed a string in every case: should the formatter give null or undefined, the
 * title becomes empty.
 */
const Action = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <TextButton title={nameFormater(title, 'upper') ?? ''} onPress={onPress} />
);

type PreparationsProps = { preparations: readonly string[]; onPressMore: () => void };

/**
 * Keeps the list to a single line whatever its length. With three preparations the first is shown,
 * cut off if too long, followed by "+2 more"; with one there is no counter. `onPressMore` opens
 * the sheet, which gets the full list, including the first.
 */
function Preparations({ preparations, onPressMore }: PreparationsProps) {
  const [first, ...others] = preparations;
  // An empty list leaves `first` undefined, and the card then says that no preparation is needed.
  if (!first) return <Text style={styles.text}>{diagnostics.noPrepRequiredText}</Text>;
  return (
    <View style={styles.preparation}>
      <InfoIconRed style={styles.info} />
      <Text numberOfLines={1} style={[styles.text, styles.shrink]}>
        {first}
      </Text>
      {others.length > 0 && (
        <Touchable
          {...generateTestID('button-prepDataLength')}
          accessibilityLabel={`+${others.length} more special preparations`}
          onPress={onPressMore}
        >
          <Text style={styles.more}>+{others.length} more</Text>
        </Touchable>
      )}
    </View>
  );
}

/**
 * Cards may be stretched by their container: card and content both grow, and the automatic top
 * margin on `actions` takes up the spare height, which keeps the buttons at the bottom. The
 * sentence's minimum height of 60 after collection has room for three lines of 18, and 30 before
 * it has room for one; longer text still grows the card. `overflow: 'hidden'` clips the coloured
 * payment strip to the card's outline, and `minHeight` on `actions` holds their row open when
 * there are no buttons.
 */
const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, flexGrow: 1, overflow: 'hidden' },
  content: { flexGrow: 1, gap: 6, padding: 16 },
  fill: { flex: 1 },
  shrink: { flexShrink: 1 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 28 },
  icon: { width: 28, height: 28 },
  patient: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.TEXT_LIGHT_BLUE },
  heading: { ...fonts.IBMPlexSansSemiBold(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansRegular(13), lineHeight: 18, color: colors.SHERPA_BLUE },
  spacer: { height: 6 },
  preparation: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  info: { width: 16, height: 16 },
  more: { ...fonts.IBMPlexSansSemiBold(13), lineHeight: 18, color: colors.APP_GREEN },
  actions: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    columnGap: 20,
    minHeight: 24,
    marginTop: 'auto',
  },
  action: { ...fonts.IBMPlexSansBold(13), lineHeight: 24, color: colors.APP_YELLOW },
  payment: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 40,
    paddingHorizontal: 16,
    paddingVertical: 6,
    backgroundColor: '#fff3e0',
  },
});
