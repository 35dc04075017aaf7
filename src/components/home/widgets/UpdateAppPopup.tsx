/*
 * Blocks the application with a modal that asks for an update. It shows the message from the
 * server's answer and has one button, which opens the link from the same answer. There is no way
 * to close it from within: it goes away only when the parent stops passing the answer or stops
 * rendering it.
 */
import { Linking, Modal, StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { generateTestID } from '@/helpers/testId';

/**
 * Each level may be null or absent, so reading it takes optional access all the way down.
 */
export type DeprecatedAppAnswer = {
  data?: {
    isAppVersionDeprecated?: { message?: string | null; redirectURI?: string | null } | null;
  } | null;
};

/** This version may no longer be used: nothing but the update leads on. */
export function UpdateAppPopup({ depricatedAppData }: { depricatedAppData?: DeprecatedAppAnswer | null }) {
  // Any answer object opens the popup, even one without a message. The parent must therefore pass
  // one only when the version is refused.
  if (!depricatedAppData) return null;
  // The empty object keeps the destructuring from throwing when the answer has no such field; both
  // values are then undefined.
  const { message, redirectURI } = depricatedAppData.data?.isAppVersionDeprecated ?? {};
  // The modal has no visible prop and so is shown as soon as it is rendered. If the link fails to
  // open, the error is swallowed and the popup stays, ready for another press.
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="none"
      onRequestClose={stay}
    >
      <View style={styles.backdrop}>
        <View style={styles.box}>
          <Text {...generateTestID('Update your app')} role="heading" aria-level={1} style={styles.heading}>
            Update your app
          </Text>
          <Text
            {...generateTestID('updateMessage')}
            accessibilityLabel={message ?? ''}
            style={styles.message}
          >
            {message}
          </Text>
          <Button
            title="Update now"
            onPress={() => void Linking.openURL(redirectURI ?? '').catch(() => {})}
            style={styles.button}
          />
        </View>
      </View>
    </Modal>
  );
}

/**
 * Android calls this for the back button. Doing nothing is what keeps the popup open.
 */
const stay = () => {};

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  box: {
    width: '90%',
    minHeight: 200,
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    padding: 24,
    borderRadius: 10,
    backgroundColor: colors.WHITE,
  },
  heading: { ...fonts.IBMPlexSansBold(18), color: colors.LIGHT_BLUE },
  message: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, textAlign: 'center', color: colors.LIGHT_BLUE },
  button: { width: 200 },
});
