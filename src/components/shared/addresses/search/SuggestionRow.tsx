/*
 * Shows one suggestion as a row that can be tapped: an icon beside a heading and a second text cut
 * to a single line. The parent gives the data and decides what a tap does; the row keeps no state.
 */
import { StyleSheet, View } from 'react-native';
import { LocationIcon } from '@/components/ui/icons/LocationIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import type { Suggestion } from './model';

type SuggestionRowProps = {
  suggestion: Suggestion;
  /** Names the second line for tests, which otherwise find it by its text. */
  secondLineID?: string;
  onPress: () => void;
};

/**
 * The default of `secondLineID` reads `address2`, so `suggestion` must be unpacked before it. The
 * spoken label joins both texts with a comma, as the row is one button.
 */
export const SuggestionRow = ({
  suggestion: { address1, address2 },
  secondLineID = address2,
  onPress,
}: SuggestionRowProps) => (
  <Touchable
    {...generateTestID('button-locationView')}
    accessibilityLabel={`${address1}, ${address2}`}
    onPress={onPress}
    style={styles.row}
  >
    <LocationIcon />
    <View style={styles.texts}>
      <Text style={styles.heading}>{address1}</Text>
      <Text testID={secondLineID} numberOfLines={1} style={styles.text}>
        {address2}
      </Text>
    </View>
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  texts: { flex: 1 },
  heading: { ...fonts.IBMPlexSansSemiBold(15), lineHeight: 22, color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansRegular(13), lineHeight: 19, color: colors.TEXT_LIGHT_BLUE },
});
