/*
 * Draws the top bar over the uploaded prescriptions, with a way back, a title and a DELETE action.
 * It keeps no state and asks no question before a deletion; both presses go straight to the
 * callbacks, and the caller has to ask the user.
 */
import { StyleSheet, View } from 'react-native';
import { BackArrow } from '@/components/ui/icons/BackArrow';
import { pharmaColors } from '@/components/ui/pharmaColors';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

type UploadedPrescriptionsHeaderProps = {
  /**
   * Cut to one line, since the height of the bar is fixed.
   */
  title: string;
  onPressBack: () => void;
  /**
   * Gets no id: the caller has to know which prescription is shown at the moment of the press.
   */
  onPressDelete: () => void;
};

export const UploadedPrescriptionsHeader = (props: UploadedPrescriptionsHeaderProps) => (
  <View style={styles.bar}>
    <Touchable
      {...generateTestID('button-back')}
      accessibilityLabel="Back"
      hitSlop={20}
      onPress={props.onPressBack}
    >
      <BackArrow />
    </Touchable>
    <Text role="heading" aria-level={1} numberOfLines={1} style={styles.title}>
      {props.title}
    </Text>
    <Touchable {...generateTestID('button-DELETE')} onPress={props.onPressDelete}>
      <Text style={styles.action}>DELETE</Text>
    </Touchable>
  </View>
);

/**
 * flex 1 gives the title the width that is left over, which keeps DELETE at the right edge.
 */
const styles = StyleSheet.create({
  bar: {
    ...viewStyles.lightSeparatorStyle,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    height: 56,
    paddingHorizontal: 20,
    backgroundColor: colors.WHITE,
  },
  title: { ...fonts.IBMPlexSansSemiBold(15), flex: 1, color: pharmaColors.defaultText },
  action: { ...fonts.IBMPlexSansBold(13), color: pharmaColors.defaultButtonColor },
});
