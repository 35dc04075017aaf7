/*
 * Shows a small box with a tick in the middle of its parent, and leaves it to the parent when it
 * appears and goes.
 */
import { StyleSheet, View } from 'react-native';
import { WhiteTickIcon } from '@/components/ui/icons/WhiteTickIcon';
import { News } from '@/components/ui/News';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';

/** Says over the page that the product is in the cart; taps reach the page below. */
export const AddedNotice = () => (
  <View pointerEvents="none" style={styles.layer}>
    <News role="status" style={styles.box}>
      <WhiteTickIcon style={styles.icon} />
      <Text style={styles.text}>Added to cart</Text>
    </News>
  </View>
);

/**
 * The layer fills its parent without taking up room in the layout, so it has to come after the
 * content it is to cover.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderRadius: 8,
    backgroundColor: colors.LIGHT_BLUE,
  },
  icon: { width: 18, height: 18, resizeMode: 'contain' },
  text: { ...fonts.IBMPlexSansMedium(14), color: colors.WHITE },
});
