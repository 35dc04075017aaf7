/*
 * Tells the new day and time of a moved appointment in a pop-up, with a coloured band for the
 * moves that are left. It keeps no state: the parent passes in the values and learns through two
 * callbacks how the user leaves. `onClose` serves both the back press of the pop-up and a click on
 * its card, while the cross has a handler of its own, so the parent can tell the two apart.
 */
import { StyleSheet, View } from 'react-native';
import { BottomPopUp } from '@/components/ui/BottomPopUp';
import { AppointmentCalendarIcon } from '@/components/ui/icons/AppointmentCalendarIcon';
import { CrossGray } from '@/components/ui/icons/CrossGray';
import { TimeIcon } from '@/components/ui/icons/TimeIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { dateFormatterDDMM } from '@/helpers/dates';
import { generateTestID } from '@/helpers/testId';
import { ifKnown } from '@/helpers/text';
import { movesLeftText } from './model';

/**
 * `count` may be missing: `movesLeftText` takes null or undefined as 0 moves, so the band then
 * promises the full `MOST_MOVES`.
 */
type RescheduledNoticeProps = {
  /**
   * Feeds both rows: one format takes the day from it, the other the time, so half past three in
   * the afternoon reads "3:30 PM".
   */
  time: string;
  /**
   * `useNotices` gives '' for a missing name, so the sentence has to read well without one.
   */
  doctor: string;
  /** How often the appointment was moved. */
  count?: number | null;
  /**
   * Nothing else is called here on that press, so this handler has to close the notice itself.
   */
  onPressCross: () => void;
  onClose: () => void;
};

/** When an appointment is now, and how often it can still be moved. */
export const RescheduledNotice = ({ time, doctor, count, onPressCross, onClose }: RescheduledNoticeProps) => (
  <BottomPopUp
    title="APPOINTMENT RESCHEDULED"
    removeTopIcon
    ignoresBackKey
    onPressBack={onClose}
    onCardClick={onClose}
  >
    <Touchable
      {...generateTestID('button-closeNotice')}
      accessibilityLabel="Close"
      onPress={onPressCross}
      style={styles.cross}
    >
      <CrossGray />
    </Touchable>
    <Text numberOfLines={2} style={styles.text}>
      {`Your appointment${ifKnown` with ${doctor}`} has been rescheduled to:`}
    </Text>
    <View style={styles.row}>
      <AppointmentCalendarIcon />
      <Text style={styles.time}>{dateFormatterDDMM(time, 'dddd, DD MMMM YYYY')}</Text>
    </View>
    <View style={styles.row}>
      <TimeIcon />
      <Text style={styles.time}>{dateFormatterDDMM(time, 'h:mm A')}</Text>
    </View>
    <Text style={styles.band}>{movesLeftText(count)}</Text>
  </BottomPopUp>
);

/**
 * `cross` is positioned absolutely and takes no room from the text; `flex: 1` gives `time` the
 * rest of the row beside its icon.
 */
const styles = StyleSheet.create({
  cross: { position: 'absolute', top: 20, right: 20 },
  text: {
    ...fonts.IBMPlexSansMedium(15),
    lineHeight: 22,
    marginTop: 8,
    marginHorizontal: 20,
    color: colors.SHERPA_BLUE,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 12, marginHorizontal: 20 },
  time: { ...fonts.IBMPlexSansSemiBold(15), flex: 1, color: colors.SHERPA_BLUE },
  band: {
    ...fonts.IBMPlexSansMedium(13),
    lineHeight: 18,
    marginTop: 16,
    paddingVertical: 10,
    paddingHorizontal: 20,
    color: colors.SHERPA_BLUE,
    backgroundColor: colors.AQUA_BLUE,
  },
});
