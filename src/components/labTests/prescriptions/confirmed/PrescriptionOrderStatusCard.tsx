/*
 * Shows the success banner of a confirmed upload: a picture across the whole card, an icon, the
 * heading and, if the date is known, when the order was made. The date passes from the prop
 * through networkRead into a formatted line. Nothing else here depends on it, so the banner can
 * also stand without an order.
 */
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { PaymentSuccess } from '@/components/ui/icons/PaymentSuccess';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { diagnosticsUploadPrescription } from '@/config/strings/labTestPrescriptions';
import { NON_CART_REVIEW_PAGE_DATE_FORMAT } from '@/config/tables/uploads';
import { networkRead } from '@/helpers/days';
import { generateTestID } from '@/helpers/testId';

const { uploadConfirmed } = diagnosticsUploadPrescription;

type PrescriptionOrderStatusCardProps = {
  /** Unknown while the order could not be read. */
  createdDate?: unknown;
};

export function PrescriptionOrderStatusCard({ createdDate }: PrescriptionOrderStatusCardProps) {
  // The hook follows rotation and resizing, so the card keeps at least 40% of the current window
  // height: 800 gives 320. As a minimum it still lets larger text stretch the card.
  const { height } = useWindowDimensions();
  // A missing date is not parsed at all, and the line below is then left out. The time is
  // formatted on the 12-hour clock, so 15:05 reads 03:05 PM.
  const ordered = createdDate ? networkRead(createdDate as string) : undefined;
  return (
    <View style={[styles.card, { minHeight: height * 0.4 }]}>
      <Image
        source={require('@/images/labTests/prescription_order.webp')}
        alt=""
        resizeMode="cover"
        style={styles.picture}
      />
      <PaymentSuccess style={styles.icon} />
      <View>
        <Text role="heading" aria-level={1} style={styles.title}>
          {uploadConfirmed}
        </Text>
        {ordered && (
          <Text {...generateTestID('orderedOn')} style={styles.text}>
            {`Ordered on ${ordered.format(`${NON_CART_REVIEW_PAGE_DATE_FORMAT} | hh:mm A`)}`}
          </Text>
        )}
      </View>
    </View>
  );
}

/**
 * The picture is taken out of the layout and drawn first, so the icon and words lie centred on top
 * of it; placed after them it would cover them.
 */
const styles = StyleSheet.create({
  card: { alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24 },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  icon: { width: 56, height: 56 },
  title: {
    ...fonts.IBMPlexSansSemiBold(17),
    lineHeight: 24,
    textAlign: 'center',
    color: colors.SHERPA_BLUE,
  },
  text: {
    ...fonts.IBMPlexSansMedium(13),
    marginTop: 6,
    lineHeight: 18,
    textAlign: 'center',
    color: colors.SHERPA_BLUE,
  },
});
