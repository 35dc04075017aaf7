/*
 * Covers the screen with a spinner and two lines of text when the enquiry raised turns out to be a
 * duplicate. It takes no handler and offers no button, so whoever shows it has to lead the user
 * on.
 */
import { ActivityIndicator, StyleSheet } from 'react-native';
import { Overlay } from '@/components/ui/Overlay';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { needHelpQueryDetails as texts } from '@/config/strings/help';

/** Covers the screen while the user is led to the enquiry that is open already. */
export const TicketAlreadyExistPopup = () => (
  <Overlay name={texts.ticket_already_exists} style={styles.layer}>
    <ActivityIndicator size="large" color={colors.APP_GREEN} accessibilityLabel="Loading" />
    <Text role="alert" style={styles.title}>
      {texts.ticket_already_exists}
    </Text>
    <Text style={styles.text}>{texts.ticket_already_exists_redirect_message}</Text>
  </Overlay>
);

/**
 * The layer has its own background, so the dark texts stay legible whatever the screen beneath
 * shows.
 */
const styles = StyleSheet.create({
  layer: { backgroundColor: colors.WHITE_SMOKE },
  title: { ...fonts.IBMPlexSansMedium(18), marginTop: 24, color: colors.SHERPA_BLUE },
  text: {
    ...fonts.IBMPlexSansRegular(14),
    lineHeight: 20,
    marginTop: 8,
    marginHorizontal: 60,
    textAlign: 'center',
    color: colors.SHERPA_BLUE,
  },
});
