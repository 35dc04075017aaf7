/*
 * Draws the top row of a popup: a centred heading and a cross that calls onClose.
 */
import { StyleSheet, View } from 'react-native';
import { CrossPopup } from '@/components/ui/icons/CrossPopup';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

type PopupHeadProps = { heading: string; onClose: () => void };

/**
 * The row keeps no open or closed state, so whoever passes onClose must take the popup away.
 */
export const PopupHead = ({ heading, onClose }: PopupHeadProps) => (
  <View style={styles.row}>
    <Text role="heading" aria-level={1} style={styles.heading}>
      {heading}
    </Text>
    <Touchable {...generateTestID('button-closePopup')} accessibilityLabel="Close" onPress={onClose}>
      <CrossPopup style={styles.cross} />
    </Touchable>
  </View>
);

/**
 * The heading takes the width the cross leaves and centres its text in that, not in the whole row.
 * With flex-start the cross stays beside the first line when a long heading wraps.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  heading: {
    ...fonts.IBMPlexSansBold(15),
    flex: 1,
    lineHeight: 22,
    textAlign: 'center',
    color: colors.SHERPA_BLUE,
  },
  cross: { width: 24, height: 24 },
});
