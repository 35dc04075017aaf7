/*
 * Draws one row of the timeline: the date, the mark with its line, and the title with everything
 * that belongs below it. lookOf derives the look from the step's place in the whole list, and
 * StepMark draws that look. The same look decides whether the message and the courier link appear,
 * so a title that occurs twice bears its message at the latest step alone. With enlarged text the
 * date moves from its own column to below the title.
 */
import dayjs from 'dayjs';
import type { ReactNode } from 'react';
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { useIsEnlarged } from '@/components/ui/useIsEnlarged';
import { orders } from '@/config/strings/pharmacyOrders';
import { getOrderStatusText } from '@/helpers/orderStatus';
import { generateTestID } from '@/helpers/testId';
import { capitalizeWords } from '@/helpers/text';
import { firstTitle, lookOf, type Place } from './model';
import { StepMark } from './StepMark';
import { StepMessage, type OrderMessage } from './StepMessage';

type OrderProgressCardProps = Place & {
  /** The day and the time of the step as texts; without them, and without a description, there is no date. */
  date?: string;
  time?: string;
  /**
   * Its text is not drawn; a description merely makes the date block appear when date or time is
   * missing.
   */
  description?: string;
  /** The step bears the order's current message. */
  showCurrentStatusDesc?: boolean;
  getOrderDescription?: OrderMessage | null;
  renderCourierTrackingCta: () => ReactNode;
  showReUploadPrescription?: boolean;
  reUploadPrescription: () => void;
  orderType?: string | null;
  /**
   * Holds for the order as a whole; the card shows the note only if its title is the one that
   * firstTitle gives for the order type.
   */
  showNewItemsDescription?: boolean;
  newItemsDescription?: OrderMessage;
  /** A note under a step that is done. */
  msgForDoneStatus?: { msg: string } | false;
  /**
   * Reports the place of the whole row, as it is handed to the outermost view.
   */
  onLayout?: (event: LayoutChangeEvent) => void;
};

/**
 * Titles are compared as display texts, since the card receives no status code. This one is shown
 * exactly as it stands, while the others are capitalized.
 */
const READY_AT_STORE = getOrderStatusText('READY_AT_STORE');

/** One step in the life of an order. */
export function OrderProgressCard(props: OrderProgressCardProps) {
  const { status, date, isStatusDone, showReUploadPrescription = false, msgForDoneStatus } = props;
  // Undefined on steps that do not bear the message, which also switches off the courier link and
  // the extra component below.
  const message = props.showCurrentStatusDesc ? props.getOrderDescription : undefined;
  const look = lookOf(props);
  // Colours the headings of the messages: the failure colour while a prescription has to be
  // uploaded again, otherwise green.
  const accent = showReUploadPrescription ? colors.INPUT_FAILURE_TEXT : colors.APP_GREEN;
  // dayjs reads undefined as the present moment, so a missing date must become null, which is
  // invalid and shows no time.
  const at = dayjs(props.statusDate || null);
  const isEnlarged = useIsEnlarged();
  // The date and time props only decide whether the block exists; the visible texts are formatted
  // from statusDate. A planned step gets the block without texts, and its fixed width keeps the
  // marks of all such rows in one column.
  const when = ((date && props.time) || props.description) && (
    <View style={!isEnlarged && styles.when}>
      {isStatusDone && !!date && date !== 'Invalid date' && (
        <Text style={styles.date}>{at.format('MMM D').toUpperCase()}</Text>
      )}
      {isStatusDone && at.isValid() && <Text style={styles.time}>{at.format('HH:mm')}</Text>}
    </View>
  );
  return (
    <View onLayout={props.onLayout} style={styles.row}>
      {!isEnlarged && when}
      <StepMark {...look} />
      <View style={styles.texts}>
        <Text {...generateTestID(status)} style={[styles.title, look.isFailure && styles.failed]}>
          {status === READY_AT_STORE ? status : capitalizeWords(status)}
        </Text>
        {isEnlarged && when}
        {!!message?.description && look.isLatest && (
          <StepMessage {...message} accent={accent} isLink={look.hasCourier} />
        )}
        {!!message?.description && look.hasCourier && props.renderCourierTrackingCta()}
        {message?.component}
        {props.showCurrentStatusDesc && showReUploadPrescription && (
          <Touchable
            {...generateTestID('button-reUploadPrescription')}
            onPress={props.reUploadPrescription}
            style={styles.upload}
          >
            <Text style={styles.uploadText}>{orders.Re_upload_cta_txt}</Text>
          </Touchable>
        )}
        {props.showNewItemsDescription && status === firstTitle(props.orderType) && (
          <StepMessage {...props.newItemsDescription} accent={accent} />
        )}
        {!!msgForDoneStatus && <Text style={styles.note}>{msgForDoneStatus.msg}</Text>}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  when: { width: 52 },
  date: { ...fonts.IBMPlexSansBold(12), lineHeight: 18, color: colors.SHERPA_BLUE },
  time: { ...fonts.IBMPlexSansRegular(11), lineHeight: 16, color: colors.SHERPA_BLUE },
  texts: { flex: 1, gap: 4, paddingLeft: 6, paddingBottom: 16 },
  title: { ...fonts.IBMPlexSansMedium(14.5), lineHeight: 19, color: colors.SHERPA_BLUE },
  failed: { color: colors.INPUT_FAILURE_TEXT },
  note: { ...fonts.IBMPlexSansRegular(12), lineHeight: 18, color: colors.SHERPA_BLUE_FOR_ORDER_SUMMARY },
  upload: { alignSelf: 'flex-end', paddingVertical: 4 },
  uploadText: { ...fonts.IBMPlexSansBold(14), color: colors.TANGERINE_YELLOW },
});
