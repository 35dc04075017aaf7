/*
 * Tells the user in a popup that the enquiry failed and offers the help desk's mail address as a
 * link. Pressing the link opens a mail and leaves the popup where it is; the button hands control
 * back through onClose. The screen can adjust the blank before the address with gap.
 */
import { StyleSheet } from 'react-native';
import { CrossPopupRed } from '@/components/ui/icons/CrossPopupRed';
import { News } from '@/components/ui/News';
import { Overlay } from '@/components/ui/Overlay';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts } from '@/components/ui/theme';
import { common } from '@/config/strings/common';
import { generateTestID } from '@/helpers/testId';
import { openMail } from '@/helpers/values';
import { GrowIn } from './GrowIn';

/**
 * Opening a mail can fail, for instance without a mail app. The failure is swallowed, as the
 * address stays readable in the popup; without the catch it would become an unhandled rejection.
 */
const mail = () => void openMail(common.ticket_failed_email).catch(() => {});

type FailurePopupProps = {
  /** Stands before the help desk's address, after the blank that is there in any case. */
  gap?: string;
  /**
   * Called by the button alone: the overlay gets no close handler here, and the link does not
   * close anything.
   */
  onClose: () => void;
};

/** Says that the enquiry was not raised, and how to reach the help desk otherwise. */
export const FailurePopup = ({ gap, onClose }: FailurePopupProps) => (
  <Overlay name={common.ticket_failed_title}>
    <GrowIn style={styles.popup}>
      <News role="alert" style={styles.card}>
        <CrossPopupRed />
        <Text style={styles.title}>{` ${common.ticket_failed_title} `}</Text>
        <Text style={styles.text}>
          {common.ticket_failed_sorry}
          {gap}
          <Text {...generateTestID('link-helpDeskMail')} role="link" onPress={mail} style={styles.link}>
            {`${common.ticket_failed_email}.`}
          </Text>
          {common.ticket_failed_mention_info}
        </Text>
        <TextButton
          title={common.okay.toUpperCase()}
          testID="closeFailure"
          onPress={onClose}
          style={styles.button}
        />
      </News>
    </GrowIn>
  </Overlay>
);

/**
 * The width sits on the growing wrapper, so the card inside takes 80% of the overlay and scales as
 * a whole.
 */
const styles = StyleSheet.create({
  popup: { width: '80%' },
  card: {
    alignItems: 'center',
    padding: 20,
    borderRadius: 10,
    backgroundColor: colors.WHITE,
  },
  title: { ...fonts.IBMPlexSansSemiBold(16), marginTop: 12, color: colors.SHERPA_BLUE },
  text: {
    ...fonts.IBMPlexSansRegular(13),
    lineHeight: 20,
    marginTop: 8,
    textAlign: 'center',
    color: colors.SHERPA_BLUE,
  },
  link: { ...fonts.IBMPlexSansSemiBold(13), color: colors.BUTTON_TEAL_BLUE },
  button: { marginTop: 16, paddingVertical: 6, paddingHorizontal: 20 },
});
