/*
 * Draws one order as a card: a status tag on top, then an icon for the line of business, a title,
 * up to three lines of details and an arrow. The texts are derived from the order by helpers on
 * each render, so the card holds no state. The body is built once and put into a touchable or a
 * plain view, depending on whether a press handler was given.
 */
import { StyleSheet, View } from 'react-native';
import type { OrderRecord, StatusCategories } from '@/components/shared/help/records';
import { ArrowRight } from '@/components/ui/icons/ArrowRight';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { getBuWiseOrderId, getStorePickupItemName } from '@/helpers/help/orders';
import { generateTestID } from '@/helpers/testId';
import { dateOf, statusTextOf, subtitleOf } from './orderCard';
import { TicketStatusIndicator } from './TicketStatusIndicator';
import { iconOf, unitOf } from './units';

type OrderDetailCardProps = {
  orderDetail: OrderRecord;
  /** Names the line of business above the card. */
  isHeadingBU?: boolean;
  /** Without it the card only shows the order. */
  onorderClick?: () => void;
  /**
   * Shown unless this is false, even on a card that cannot be pressed.
   */
  isForwardIcon?: boolean;
  /**
   * As long as this is null or undefined, dateOf gives undefined and the card has no date line.
   */
  statusCategoriesData?: StatusCategories | null;
};

/** An order or appointment that the user may need help with. */
export function OrderDetailCard(props: OrderDetailCardProps) {
  const { orderDetail: order, isHeadingBU, onorderClick, isForwardIcon = true } = props;
  const { BU } = order;
  // Undefined for medicines and for lab tests without a patient's name; the line is then left out.
  const subtitle = subtitleOf(order);
  // Label and value come apart because the value alone is set in bold.
  const date = dateOf(order, props.statusCategoriesData);
  // Shared by both branches below, so the card looks the same whether or not it can be pressed.
  const content = (
    <>
      <TicketStatusIndicator orderStatus={statusTextOf(order)} />
      <View style={styles.row}>
        <View style={styles.icon}>{iconOf({ codeKey: unitOf(BU) })}</View>
        <View style={styles.texts}>
          <Text style={styles.title}>{getStorePickupItemName(BU, order)}</Text>
          {!!subtitle && <Text style={styles.details}>{subtitle}</Text>}
          <Text style={styles.details}>{getBuWiseOrderId(BU, order)}</Text>
          {date && (
            <Text style={styles.details}>
              {date.label}
              <Text style={styles.date}>{date.value}</Text>
            </Text>
          )}
        </View>
        {isForwardIcon && <ArrowRight />}
      </View>
    </>
  );
  // The heading stays outside the touchable, so it is no part of the button. The double negation
  // turns the name into a boolean, which keeps an empty string from becoming a child of the View.
  return (
    <View>
      {isHeadingBU && !!BU && (
        <Text role="heading" aria-level={3} style={styles.heading}>
          {BU.toUpperCase()}
        </Text>
      )}
      {onorderClick ? (
        <Touchable {...generateTestID('button-orderDetailCard')} onPress={onorderClick} style={styles.card}>
          {content}
        </Touchable>
      ) : (
        <View style={styles.card}>{content}</View>
      )}
    </View>
  );
}

/**
 * The row wraps: where the icon's 44, the gap of 12 and the texts' least width of 90 do not fit,
 * that is below 146, the texts move to a line of their own.
 */
const styles = StyleSheet.create({
  heading: { ...fonts.IBMPlexSansSemiBold(12), marginTop: 4, marginBottom: 8, color: colors.TEXT_LIGHT_BLUE },
  card: {
    marginBottom: 12,
    paddingHorizontal: 12,
    paddingTop: 8,
    paddingBottom: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.LIGHT_BORDER_COLOR,
    backgroundColor: colors.WHITE,
  },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  icon: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colors.LIGHT_BORDER_COLOR,
  },
  // On enlarged pages the icon stands above them.
  texts: { flex: 1, gap: 2, minWidth: 90 },
  title: { ...fonts.IBMPlexSansSemiBold(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  details: { ...fonts.IBMPlexSansRegular(12), lineHeight: 18, color: colors.TEXT_LIGHT_BLUE },
  date: fonts.IBMPlexSansBold(12),
});
