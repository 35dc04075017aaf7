/*
 * Shows one message in a layer fixed 100 above the bottom edge. It has no timer, so whoever
 * renders it decides how long it stays.
 */
import { StyleSheet } from 'react-native';
import { News } from '@/components/ui/News';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';

/** A short notice over the lower part of the screen. */
export const CustomToast = ({ toastMsg }: { toastMsg: string }) => (
  <News role="alert" style={styles.layer}>
    <Text style={styles.text}>{toastMsg}</Text>
  </News>
);

/**
 * The layer lets touches through to what lies beneath. Hidden overflow clips the text's background
 * to its rounded corners on iOS.
 */
const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    right: 20,
    bottom: 100,
    left: 20,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  text: {
    ...fonts.IBMPlexSansMedium(14),
    lineHeight: 20,
    overflow: 'hidden',
    paddingVertical: 10,
    paddingHorizontal: 20,
    borderRadius: 20,
    color: colors.WHITE,
    backgroundColor: colors.COMMON_TOAST_BG,
  },
});
