import { useRef, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { isIphone5s } from '@/platform/logging';
import { generateTestID } from '@/helpers/testId';
import { Text } from './Text';
import { colors, fonts } from './theme';
import { Touchable } from './Touchable';
import { useIsEnlarged } from './useIsEnlarged';

const QUIET_MS = 1000;

export type ButtonProps = {
  title?: string;
  /** The button's name for tests, in place of its title. */
  testID?: string;
  /** The name of the title for tests, where it is not the button's. */
  titleID?: string;
  /** What screen readers say in place of the title; it must begin with the title. */
  accessibilityLabel?: string;
  onPress?: () => void;
  disabled?: boolean;
  /** The lesser of two buttons: a white one with a line around it. */
  isOutlined?: boolean;
  style?: StyleProp<ViewStyle>;
  disabledStyle?: StyleProp<ViewStyle>;
  opacity?: number;
  titleTextStyle?: StyleProp<TextStyle>;
  leftIcon?: ReactNode;
  rightIcon?: ReactNode;
  displayThorn?: boolean;
  thornStyle?: StyleProp<ViewStyle>;
};

/** Acts on the first press of a burst; the next one counts after a second without a press. */
export function Button(props: ButtonProps) {
  const { title, testID = title, titleID = testID, disabled = false, isOutlined, onPress } = props;
  const lastPress = useRef(-Infinity);

  const press = () => {
    if (disabled) return;
    const isFirst = performance.now() - lastPress.current >= QUIET_MS;
    lastPress.current = performance.now();
    if (isFirst) onPress?.();
  };

  return (
    <Touchable
      {...generateTestID(`button-${testID}`)}
      accessibilityLabel={props.accessibilityLabel ?? title}
      aria-disabled={disabled}
      opacity={props.opacity || 0.5}
      onPress={press}
      style={[
        ButtonStyles.containerStyles,
        isOutlined && ButtonStyles.outlined,
        props.style,
        useIsEnlarged() && ButtonStyles.enlarged,
        disabled && [ButtonStyles.disabledStyle, props.disabledStyle],
      ]}
    >
      {props.displayThorn && <View style={[ButtonStyles.thornStyle, props.thornStyle]} />}
      {props.leftIcon}
      <Text
        {...generateTestID(titleID)}
        style={[
          ButtonStyles.titleTextStyle,
          isOutlined && !disabled && ButtonStyles.outlinedTitle,
          props.titleTextStyle,
        ]}
      >
        {title}
      </Text>
      {props.rightIcon}
    </Touchable>
  );
}

export const ButtonStyles = StyleSheet.create({
  containerStyles: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    width: '100%',
    height: 40,
    borderRadius: 10,
    backgroundColor: colors.BUTTON_BG,
  },
  enlarged: { flexShrink: 1, height: 'auto', minHeight: 40, padding: 8 },
  outlined: { borderWidth: 1, borderColor: colors.APP_YELLOW, backgroundColor: colors.WHITE },
  outlinedTitle: { color: colors.APP_YELLOW },
  disabledStyle: { borderColor: colors.BUTTON_DISABLED_BG, backgroundColor: colors.BUTTON_DISABLED_BG },
  titleTextStyle: {
    ...fonts.IBMPlexSansBold(isIphone5s() ? 12 : 14),
    color: colors.BUTTON_TEXT,
    textAlign: 'center',
  },
  thornStyle: {
    position: 'absolute',
    top: -4,
    width: 10,
    height: 10,
    borderRadius: 0,
    backgroundColor: colors.WHITE,
    transform: [{ rotate: '45deg' }],
  },
});
