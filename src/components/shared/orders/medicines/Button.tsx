import { StyleSheet, View } from 'react-native';
import { ButtonStyles, type ButtonProps } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import { colors } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { useIsEnlarged } from '@/components/ui/useIsEnlarged';
import { generateTestID } from '@/helpers/testId';

type OrderButtonProps = Omit<ButtonProps, 'testID' | 'opacity'> & { title: string };

/** The orange button of the order screens. Unlike the kit's it acts on every tap: its user says when not to. */
export function Button(props: OrderButtonProps) {
  const { title, disabled = false } = props;
  return (
    <Touchable
      {...generateTestID(`button-${title}`)}
      accessibilityLabel={props.accessibilityLabel ?? title}
      aria-disabled={disabled}
      opacity={0.5}
      onPress={disabled ? undefined : props.onPress}
      style={[
        ButtonStyles.containerStyles,
        styles.button,
        props.style,
        useIsEnlarged() && ButtonStyles.enlarged,
        disabled && [styles.disabled, props.disabledStyle],
      ]}
    >
      {props.displayThorn && <View style={[ButtonStyles.thornStyle, props.thornStyle]} />}
      {props.leftIcon}
      <Text style={[ButtonStyles.titleTextStyle, props.titleTextStyle]}>{title}</Text>
      {props.rightIcon}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    backgroundColor: colors.BUTTON_ORANGE_NEW,
    shadowColor: 'black',
    shadowOffset: { width: 0, height: 3 },
    shadowOpacity: 0.2,
    shadowRadius: 3,
    elevation: 3,
  },
  disabled: { backgroundColor: colors.BUTTON_ORANGE_DISABLE_NEW },
});
