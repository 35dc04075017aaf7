/*
 * Draws a round mark that holds a dot while `isFilled` is true; the caller keeps that state.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/ui/theme';

export const Ring = ({ isFilled }: { isFilled: boolean }) => (
  <View style={styles.ring}>{isFilled && <View style={styles.filling} />}</View>
);

/**
 * Each radius is half the width, which makes circles. Inside the border 16 remain, so the dot of
 * 10 has 3 around it.
 */
const styles = StyleSheet.create({
  ring: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 10,
    borderColor: colors.APP_GREEN,
  },
  filling: { width: 10, height: 10, borderRadius: 5, backgroundColor: colors.APP_GREEN },
});
