/*
 * Shows the time of the visit, the address and, if there is one, the message about the reports. A
 * new booking or a resample takes its time from the chosen slot, a modified order from the order
 * itself, and `visitText` gets both to word it. The link in the heading leads back to the slots
 * through `review.editSlot`.
 */
import { StyleSheet, View } from 'react-native';
import { ClockBlue } from '@/components/ui/icons/ClockBlue';
import { readable } from '@/components/ui/readable';
import { SectionName } from '@/components/ui/SectionName';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { diagnosticsCartPage } from '@/config/strings/labTestCart';
import { formatAddressForApi } from '@/helpers/address';
import { generateTestID } from '@/helpers/testId';
import type { ReviewOrderPage } from './useReviewOrder';
import { visitText } from './visitText';

const { editSlot, editSlotAddress } = diagnosticsCartPage;

/** Where and when the samples are collected, and when the reports come. */
export function VisitSection({ page: { review, visit, slot } }: { page: ReviewOrderPage }) {
  // A resample has an order in `review.order` too, but its visit is booked anew, so only "modify"
  // counts here. Otherwise the heading would lose its link and the old order would go into the
  // text of the time.
  const order = review.mode === 'modify' ? review.order : undefined;
  const { reportTimeMessage } = visit.reports;
  // The page leaves `slot` undefined for a modified order, so a missing slot alone doesn't mean
  // that there is no visit. Only with neither slot nor order is nothing drawn, heading included.
  if (!slot && !order) return null;
  return (
    <>
      <SectionName
        leftText="Home Visit"
        rightText={
          order ? undefined : (review.mode === 'resample' ? editSlot : editSlotAddress).toUpperCase()
        }
        onPressRightText={review.editSlot}
        isInside
      />
      <View style={styles.card}>
        {visit.phleboMin !== 0 && (
          <Text {...generateTestID('timeSlot')} style={styles.time}>
            {visitText(slot, order, visit.slotDuration)}
          </Text>
        )}
        <Text {...generateTestID('APPOINTMENT TIME')} style={styles.text}>
          {formatAddressForApi(review.address)}
        </Text>
        {!!reportTimeMessage && (
          <View style={styles.report}>
            <ClockBlue style={styles.clock} />
            <Text {...generateTestID(reportTimeMessage)} style={styles.text}>
              {reportTimeMessage}
            </Text>
          </View>
        )}
      </View>
    </>
  );
}

/**
 * `flexShrink` lets a long report message wrap beside the clock icon instead of running out of the
 * row.
 */
const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, gap: 6, padding: 16 },
  time: { ...fonts.IBMPlexSansSemiBold(14), lineHeight: 20, color: readable.green },
  text: { ...fonts.IBMPlexSansRegular(13), flexShrink: 1, lineHeight: 19, color: colors.SHERPA_BLUE },
  report: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  clock: { width: 16, height: 16 },
});
