/*
 * Draws a pressable row with a title and an arrow. The title also makes up the test id and the
 * accessibility label, so new wording changes how tests and screen readers find the row.
 */
import { StyleSheet } from 'react-native';
import { ArrowRight } from '@/components/ui/icons/ArrowRight';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

/** A row that leads on. */
export const VelListItem = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Touchable
    {...generateTestID(`button-${title}`)}
    accessibilityLabel={title}
    onPress={onPress}
    style={styles.row}
  >
    <Text style={styles.title}>{title}</Text>
    <ArrowRight />
  </Touchable>
);

/**
 * The shared card style is spread first, so the values after it win. The title takes the free
 * width, which keeps the arrow at the far edge.
 */
const styles = StyleSheet.create({
  row: {
    ...viewStyles.cardViewStyle,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    marginVertical: 6,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderWidth: 1,
    borderColor: colors.LIGHT_BORDER_COLOR,
  },
  title: { ...fonts.IBMPlexSansMedium(14), flex: 1, color: colors.SHERPA_BLUE },
});
