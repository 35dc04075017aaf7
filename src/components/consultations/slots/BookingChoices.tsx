/*
 * Draws what the user decides besides the time: the terms, the WhatsApp choice, the checkbox for
 * sharing records and, for a hospital visit, a note. It keeps no state of its own. The flags come
 * in from the parent and a tap goes back up through the toggle functions, so a checkbox looks
 * different only after the parent has rendered it again with the new flag.
 */
import { StyleSheet, View } from 'react-native';
import { WhatsAppStatus } from '@/components/shared/booking/WhatsAppStatus';
import { CheckBox } from '@/components/ui/icons/CheckBox';
import { CheckBoxFilled } from '@/components/ui/icons/CheckBoxFilled';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { common } from '@/config/strings/common';
import { generateTestID } from '@/helpers/testId';
import { Consent } from './Consent';
import { VisitNote } from './VisitNote';

const SHARE = common.sharePHR;

type BookingChoicesProps = {
  hasWhatsApp: boolean;
  toggleWhatsApp: () => void;
  sharesRecords: boolean;
  toggleRecords: () => void;
  isVisit: boolean;
};

/** The choices beside the time: whether to share records and to get messages. */
export function BookingChoices(props: BookingChoicesProps) {
  // The capital letter matters, since JSX takes a lowercase tag for a built-in element and not for
  // a variable. The icon and aria-checked read the same flag, so what is seen and what a screen
  // reader announces cannot differ.
  const Box = props.sharesRecords ? CheckBoxFilled : CheckBox;
  return (
    <View style={styles.area}>
      <Consent />
      <WhatsAppStatus isSelected={props.hasWhatsApp} onPress={props.toggleWhatsApp} />
      <Touchable
        {...generateTestID('button-shareRecords')}
        accessibilityLabel={SHARE}
        role="checkbox"
        aria-checked={props.sharesRecords}
        onPress={props.toggleRecords}
        style={styles.row}
      >
        <View style={styles.target}>
          <Box resizeMode="contain" style={styles.box} />
        </View>
        <Text style={styles.text}>{SHARE}</Text>
      </Touchable>
      {props.isVisit && <VisitNote />}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { gap: 14, paddingHorizontal: 20, paddingVertical: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  // The box itself stands at the edge of the page.
  target: { width: 25, height: 25, marginLeft: -6, alignItems: 'center', justifyContent: 'center' },
  box: { width: 18, height: 18 },
  text: { ...fonts.IBMPlexSansMedium(12), flexShrink: 1, color: colors.SHERPA_BLUE },
});
