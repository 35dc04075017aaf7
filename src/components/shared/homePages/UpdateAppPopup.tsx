/*
 * Covers the screen with a request to update the app, once the caller hands in an answer about the
 * version. The message comes from that answer, and the button opens the address in it or else the
 * store page. The popup has no state and no way to close itself.
 */
import { Linking, StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Overlay } from '@/components/ui/Overlay';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { storePage } from '@/helpers/storePage';
import { generateTestID } from '@/helpers/testId';

export type DeprecatedAppAnswer = {
  data?: {
    isAppVersionDeprecated?: { message?: string | null; redirectURI?: string | null } | null;
  } | null;
};

/** This version may no longer be used: nothing but the update leads on. */
export function UpdateAppPopup({ depricatedAppData }: { depricatedAppData?: DeprecatedAppAnswer | null }) {
  // Any answer brings the box up, whatever its fields hold, so the caller decides by passing one
  // or null.
  if (!depricatedAppData) return null;
  // The empty object lets the destructuring work where the nested answer is null. Both values are
  // then undefined, which leaves the message blank and sends the button to storePage.
  const { message, redirectURI } = depricatedAppData.data?.isAppVersionDeprecated ?? {};
  return (
    <Overlay name="Update your app" animationType="none">
      <View style={styles.box}>
        <Text role="heading" aria-level={1} style={styles.heading}>
          Update your app
        </Text>
        <Text {...generateTestID('updateMessage')} accessibilityLabel={message ?? ''} style={styles.message}>
          {message}
        </Text>
        <Button
          title="Update now"
          onPress={() => void Linking.openURL(redirectURI || storePage()).catch(() => {})}
          style={styles.button}
        />
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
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
