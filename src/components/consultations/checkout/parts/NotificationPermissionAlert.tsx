/*
 * Lays a card with a short explanation and one button over the page. It neither asks the system
 * for the permission nor hides itself: both callbacks go straight to the owner, who has to do the
 * asking and stop rendering the alert.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Overlay } from '@/components/ui/Overlay';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';

/**
 * onPressOutside is handed to the overlay as its onClose, so it runs for whatever the overlay
 * treats as closing. It means that the user left without pressing Allow.
 */
type NotificationPermissionAlertProps = { onPressOutside: () => void; onButtonPress: () => void };

/** Asks for notifications, so that the doctor can call. */
export function NotificationPermissionAlert(props: NotificationPermissionAlertProps) {
  return (
    <Overlay name="Allow Notifications" onClose={props.onPressOutside}>
      <View style={styles.card}>
        <Text role="heading" aria-level={2} style={styles.title}>
          Allow Notifications
        </Text>
        <Text numberOfLines={3} style={styles.text}>
          Please allow Velorahub to send notifications. Without this permission, doctor will not be able to
          call you.
        </Text>
        <Button title="Allow" onPress={props.onButtonPress} style={styles.button} />
      </View>
    </Overlay>
  );
}

/**
 * The height is a minimum, so the card can grow with large type. The explanation cannot: it is cut
 * off after three lines.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    width: '88%',
    minHeight: 200,
    padding: 20,
    borderRadius: 10,
    backgroundColor: colors.WHITE,
  },
  title: { ...fonts.IBMPlexSansSemiBold(17), color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansMedium(13), lineHeight: 20, textAlign: 'center', color: colors.SHERPA_BLUE },
  button: { width: 150 },
});
