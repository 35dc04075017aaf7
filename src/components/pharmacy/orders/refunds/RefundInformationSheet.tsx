/*
 * Draws the sheet that explains one refund: the bank's number with a button to copy it, a timeline
 * of two steps, numbered notes and a button to close. `Timeline` turns the status into the text
 * and the looks of the second step, and `onDate` writes the dates of both steps. The sheet keeps
 * no state; its owner decides which refund it shows and closes it through `onClose`.
 */
import dayjs from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/shared/orders/medicines/Button';
import { CopyOrange } from '@/components/ui/icons/CopyOrange';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { refunds as texts } from '@/config/strings/returns';
import { generateTestID } from '@/helpers/testId';
import { copyText } from '@/platform/clipboard';
import { Divider } from '../parts/Divider';
import type { Refund } from './refund';

// Adds tokens such as `Do`, which writes 3 as 3rd. It has to run before `onDate` formats a date.
dayjs.extend(advancedFormat);

type RefundInformationSheetProps = {
  refundDetails?: Refund;
  /**
   * Null or undefined leaves the block out, while an empty list still shows its title. The notes
   * are numbered by their place from 1, and a null one keeps its number: [null, 'x'] gives '1. '
   * and '2. x'.
   */
  refundNotes?: readonly (string | null)[] | null;
  onClose: () => void;
};

/**
 * Without a date the label stands alone; the check matters because `dayjs(undefined)` means now
 * and would show today. Nothing is put between the two, so a space has to be part of the label.
 */
const onDate = (label: string, date?: string | null) =>
  label + (date ? dayjs(date).format(texts.Do_MMMM_YYYY) : '');

/** Explains one refund: when it began, when it arrives, and by which number the bank finds it. */
export function RefundInformationSheet({ refundDetails, refundNotes, onClose }: RefundInformationSheetProps) {
  // The owner has no refund to pass while nothing is being explained.
  if (!refundDetails) return null;
  // Missing or empty, it hides the whole row, so the copy button never stands there without a
  // number.
  const { rrn } = refundDetails;
  return (
    <View style={styles.sheet}>
      <Text role="heading" aria-level={2} style={styles.title}>
        {texts.refund_info}
      </Text>
      <Divider />
      {!!rrn && (
        <View style={styles.reference}>
          <View style={styles.fill}>
            <Text style={styles.label}>Bank reference number</Text>
            <Text numberOfLines={1} style={styles.number}>
              {rrn}
            </Text>
          </View>
          <Touchable
            {...generateTestID(`button-${texts.copy_to_use}`)}
            accessibilityLabel={texts.copy_to_use}
            onPress={() => void copyText(rrn)}
            style={styles.copy}
          >
            <CopyOrange />
            <Text style={styles.copyText}>{texts.copy_to_use}</Text>
          </Touchable>
        </View>
      )}
      <Timeline refund={refundDetails} />
      {refundNotes && (
        <ScrollView bounces={false} style={styles.notes} contentContainerStyle={styles.noteList}>
          <Text style={styles.noteTitle}>{texts.note}</Text>
          {refundNotes.map((note, at) => (
            <Text key={note} style={styles.text}>
              {`${at + 1}. ${note ?? ''}`}
            </Text>
          ))}
        </ScrollView>
      )}
      <Button title="OKAY" onPress={onClose} />
    </View>
  );
}

/**
 * The first step is always drawn as done; only the line and the second step depend on the status.
 */
function Timeline({ refund }: { refund: Refund }) {
  const isDone = refund.refundStatus === 'REFUND_SUCCESSFUL';
  const hasFailed = refund.refundStatus === 'REFUND_FAILED';
  // Only the two final statuses use `completedDate`. Any other, a missing one too, counts as under
  // way: 'REFUND_REQUEST_RAISED' gives the expected label with `expectedRefundTime`, a dashed line
  // and a hollow dot. A failed refund has a coloured dot but keeps the dashed line, as that turns
  // solid only on success.
  const end =
    isDone || hasFailed
      ? onDate(isDone ? texts.refund_completed : texts.refund_failed, refund.completedDate)
      : onDate(texts.refund_expected, refund.expectedRefundTime);
  return (
    <View style={styles.timeline}>
      <View style={styles.step}>
        <View style={[styles.dot, styles.done]} />
        <Text style={styles.text}>{onDate(texts.refund_initiated, refund.createdDate)}</Text>
      </View>
      <View style={[styles.line, !isDone && styles.dashed]} />
      <View style={styles.step}>
        <View style={[styles.dot, isDone ? styles.done : hasFailed ? styles.failed : styles.expected]} />
        <Text style={styles.text}>{end}</Text>
      </View>
    </View>
  );
}

/**
 * `sheet` and `notes` may both shrink, so long notes scroll instead of pushing the button away.
 * `line` has no width of its own: its two borders of 1 make it 2 wide, and the margin of 6 puts
 * its middle at 7, under the centre of a dot of 14.
 */
const styles = StyleSheet.create({
  sheet: {
    ...viewStyles.sheet,
    flexShrink: 1,
    padding: 20,
  },
  title: { ...fonts.IBMPlexSansSemiBold(16), color: colors.SHERPA_BLUE },
  reference: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 16 },
  fill: { flex: 1, gap: 2 },
  label: { ...fonts.IBMPlexSansRegular(12), color: colors.SHERPA_BLUE },
  number: { ...fonts.IBMPlexSansSemiBold(14), color: colors.SHERPA_BLUE },
  copy: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  copyText: { ...fonts.IBMPlexSansBold(13), color: colors.DARK_ORANGE },
  timeline: { marginVertical: 20 },
  step: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  dot: { width: 14, height: 14, borderRadius: 7 },
  done: { backgroundColor: colors.CONSULT_SUCCESS_TEXT },
  failed: { backgroundColor: colors.INPUT_FAILURE_TEXT },
  expected: { borderWidth: 2, borderColor: colors.GREY, opacity: 0.5 },
  line: {
    width: 0,
    height: 28,
    marginLeft: 6,
    borderWidth: 1,
    borderColor: colors.CONSULT_SUCCESS_TEXT,
  },
  dashed: { borderStyle: 'dashed' },
  text: { ...fonts.IBMPlexSansMedium(14), flexShrink: 1, lineHeight: 20, color: colors.SHERPA_BLUE },
  notes: { flexGrow: 0, flexShrink: 1, marginBottom: 20 },
  noteList: { gap: 4 },
  noteTitle: { ...fonts.IBMPlexSansSemiBold(14), color: colors.SHERPA_BLUE },
});
