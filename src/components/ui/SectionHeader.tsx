import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { generateTestID } from '@/helpers/testId';
import { Text } from './Text';
import { colors, fonts } from './theme';
import { Touchable } from './Touchable';

type SectionHeaderProps = {
  leftText: string;
  rightText?: string;
  leftTextStyle?: StyleProp<TextStyle>;
  rightTextStyle?: StyleProp<TextStyle>;
  onPressRightText?: () => void;
  leftImage?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

export function SectionHeader(props: SectionHeaderProps) {
  const { leftText, rightText, onPressRightText } = props;
  const right = !!rightText && (
    <Text {...generateTestID(rightText)} style={[styles.text, props.rightTextStyle]}>
      {rightText}
    </Text>
  );
  return (
    <View style={[styles.row, props.style]}>
      {props.leftImage}
      <Text
        {...generateTestID(leftText)}
        role="heading"
        aria-level={2}
        style={[styles.text, styles.left, props.leftTextStyle]}
      >
        {leftText}
      </Text>
      {right && onPressRightText ? (
        <Touchable aria-label={rightText} onPress={onPressRightText}>
          {right}
        </Touchable>
      ) : (
        right
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    marginHorizontal: 20,
    paddingBottom: 4,
    borderBottomWidth: 0.5,
    borderBottomColor: 'rgba(2, 71, 91, 0.3)',
  },
  text: { ...fonts.IBMPlexSansBold(13), color: colors.FILTER_CARD_LABEL },
  left: { flexShrink: 1 },
});
