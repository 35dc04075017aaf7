/*
 * Shows a message with a picture once the page is mounted, as long as the cart still has
 * showMultiPatientMsg set. Closing it clears that flag in the cart, which keeps the message from
 * coming up on the next mount.
 */
import { useEffect, useEffectEvent } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { diagnosticsCartPage } from '@/config/strings/labTestCart';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';

const { multiPatientMsg } = diagnosticsCartPage;

/** Explains, until it was read, that an order may be for several people. */
export function useFamilyMessage() {
  const { showMultiPatientMsg, setShowMultiPatientMsg } = useDiagnosticsCart();
  const { showVelAlert, hideVelAlert } = useUIElements();
  const show = useEffectEvent(() => {
    if (!showMultiPatientMsg) return;
    // Used for the button and for a press outside, so both ways of closing count as having read
    // it.
    const close = () => {
      hideVelAlert();
      setShowMultiPatientMsg(false);
    };
    showVelAlert({
      removeTopIcon: true,
      onPressOutside: close,
      children: <FamilyMessage onClose={close} />,
    });
  });
  // The empty list means one run per mount. The flag is read at that moment, and setting it later
  // does not open the message.
  useEffect(() => show(), []);
}

const FamilyMessage = ({ onClose }: { onClose: () => void }) => (
  <View style={styles.content}>
    <Text style={styles.text}>{multiPatientMsg}</Text>
    <Image
      source={require('@/images/labTests/family_tests.webp')}
      alt=""
      resizeMode="contain"
      style={styles.picture}
    />
    <Button title="OK, GOT IT" onPress={onClose} />
  </View>
);

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 16, paddingTop: 24, paddingHorizontal: 20 },
  text: { ...fonts.IBMPlexSansMedium(16), lineHeight: 23, textAlign: 'center', color: colors.SHERPA_BLUE },
  picture: { width: 200, height: 110 },
});
