import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { generateTestID } from '@/helpers/testId';
import { ifKnown } from '@/helpers/text';
import { Text } from './Text';
import { colors, fonts } from './theme';
import { Touchable } from './Touchable';
import { useIsEnlarged } from './useIsEnlarged';

export type SectionNameProps = {
  leftText: string;
  /** Cuts the title where it needs more lines. */
  leftTextLines?: number;
  /** Names the title for tests, which know it by its text otherwise. */
  testID?: string;
  rightText?: string;
  leftTextStyle?: StyleProp<TextStyle>;
  rightTextStyle?: StyleProp<TextStyle>;
  onPressRightText?: () => void;
  leftImage?: ReactNode;
  /** Within a card or a page that keeps the distance from the edge itself. */
  isInside?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The title over a section of a page, with a way to more of it. */
export function SectionName(props: SectionNameProps) {
  const { leftText, rightText, onPressRightText } = props;
  const right = !!rightText && <Text style={[styles.more, props.rightTextStyle]}>{rightText}</Text>;
  return (
    <View
      style={[styles.row, useIsEnlarged() && styles.enlarged, props.isInside && styles.inside, props.style]}
    >
      {props.leftImage}
      <Text
        {...generateTestID(props.testID ?? leftText)}
        role="heading"
        aria-level={2}
        numberOfLines={props.leftTextLines}
        style={[styles.title, props.leftTextStyle]}
      >
        {leftText}
      </Text>
      {right && onPressRightText ? (
        <Touchable aria-label={`${rightText}${ifKnown`: ${leftText}`}`} onPress={onPressRightText}>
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
  },
  enlarged: { flexWrap: 'wrap' },
  inside: { marginHorizontal: 0 },
  title: {
    ...fonts.IBMPlexSansSemiBold(16),
    flexGrow: 1,
    flexShrink: 1,
    lineHeight: 22,
    color: colors.FILTER_CARD_LABEL,
  },
  more: { ...fonts.IBMPlexSansBold(13), color: colors.APP_YELLOW },
});
