/*
 * Sums up an order from its three parts before it is booked: the wish gives vaccine, dose and
 * city, the site its name and address, the slot its time and price. It keeps no state and books
 * nothing itself; the edit link only calls `onEdit`. A note on cancelling follows below the card.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { News } from '@/components/ui/News';
import { SectionName } from '@/components/ui/SectionName';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { vaccineBooking } from '@/config/strings/vaccination';
import { cancellationWindow, dateOfVisit } from '../labels';
import type { Order } from './book';

type ConfirmationProps = { order: Order; onEdit: () => void };

/** What is about to be booked. */
export function Confirmation({ order, onEdit }: ConfirmationProps) {
  // The vaccine may be empty, as it is optional for some doses, and then has no line. The date is
  // the slot's own, and the site's only where the slot has null or none.
  const { wish, site, slot } = order;
  // Any other payment type shows no amount at all. Of these two, only `COD` adds the line on
  // paying at the site.
  const isPaid = slot.payment_type === 'IN_APP_PURCHASE' || slot.payment_type === 'COD';
  // A price of 499 gives " ₹ 499", and a missing one " ₹ 0". The space in front parts it from the
  // label in what `News` says, where the two are joined directly.
  const amount = ` ₹ ${slot.selling_price ?? 0}`;
  return (
    <>
      <View style={styles.card}>
        <SectionName
          leftText={vaccineBooking.detail_confirmation}
          rightText={vaccineBooking.edit}
          onPressRightText={onEdit}
          isInside
        />
        <Block title={vaccineBooking.vaccine_details.toUpperCase()}>
          {!!wish.vaccine && <Text style={styles.text}>{wish.vaccine}</Text>}
          <Text style={styles.text}>{wish.dose}</Text>
        </Block>
        <Block title={vaccineBooking.vaccination_site.toUpperCase()}>
          <Text style={styles.text}>{site.name}</Text>
          <Text style={styles.text}>{site.address}</Text>
          <Text style={styles.text}>{wish.city}</Text>
        </Block>
        <Block title={vaccineBooking.date_and_slot}>
          <Text style={styles.text}>{dateOfVisit(slot.start_date_time ?? site.date)}</Text>
          <Text style={styles.text}>{slot.session_name}</Text>
        </Block>
        {isPaid && (
          <News role="status" says={`${vaccineBooking.amount}${amount}`}>
            <Block title={vaccineBooking.amount}>
              <Text style={styles.text}>{amount}</Text>
              {slot.payment_type === 'COD' && <Text style={styles.text}>Pay on site </Text>}
            </Block>
          </News>
        )}
      </View>
      <Text style={styles.note}>
        <Text style={styles.noteTitle}>Please Note </Text>
        {`\nBooking cancellation is allowed till ${cancellationWindow()} before the scheduled vaccination slot time. After that, the booking cannot be cancelled or refunded.`}
      </Text>
    </>
  );
}

/**
 * One titled group of the card; its children stand below each other as separate lines.
 */
const Block = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.block}>
    <Text style={styles.blockTitle}>{title}</Text>
    {children}
  </View>
);

/**
 * `noteTitle` sets only the font, since a text inside another takes over its colour and line
 * height.
 */
const styles = StyleSheet.create({
  card: viewStyles.pageCard,
  block: { ...viewStyles.lightSeparatorStyle, gap: 2, paddingVertical: 12 },
  blockTitle: { ...fonts.IBMPlexSansMedium(12), color: colors.TEXT_LIGHT_BLUE },
  text: { ...fonts.IBMPlexSansMedium(15), lineHeight: 21, color: colors.SHERPA_BLUE },
  note: { ...fonts.IBMPlexSansRegular(13), margin: 20, lineHeight: 19, color: colors.SHERPA_BLUE },
  noteTitle: { ...fonts.IBMPlexSansSemiBold(13) },
});
