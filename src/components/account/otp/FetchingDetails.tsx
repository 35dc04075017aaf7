/*
 * Draws an opaque white layer with the logo, a loader and two texts over its parent. It holds no
 * state and no timer: CodePage mounts it while step is 'signingIn', and it goes away when the step
 * changes or the page is left.
 */
import { StyleSheet, View } from 'react-native';
import { Loader } from '@/components/ui/icons/Loader';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { VeloraLogo } from '@/components/ui/VeloraLogo';
import { generateTestID } from '@/helpers/testId';
import { otpTexts } from './texts';

/** Covers the screen from the correct code until the next screen stands. */
export function FetchingDetails() {
  return (
    <View style={styles.layer}>
      <VeloraLogo resizeMode="contain" style={styles.logo} />
      <Loader />
      <Text {...generateTestID('PleaseWait')} style={styles.wait}>
        {otpTexts.pleaseWait}
      </Text>
      <Text {...generateTestID('whileFetching')} style={styles.reason}>
        {otpTexts.fetchingDetails}
      </Text>
    </View>
  );
}

/**
 * absoluteFill stretches the layer over the parent without moving the form below it. zIndex orders
 * it among its siblings, and on Android elevation affects that order too.
 */
const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 20,
    elevation: 1001,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.WHITE,
  },
  logo: { width: 116, height: 86, marginBottom: 24 },
  wait: { ...fonts.IBMPlexSansBold(18), lineHeight: 26, marginTop: 24, color: colors.SHERPA_BLUE },
  reason: {
    ...fonts.IBMPlexSansRegular(15),
    lineHeight: 22,
    marginTop: 4,
    textAlign: 'center',
    color: colors.SHERPA_BLUE,
  },
});
