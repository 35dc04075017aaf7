import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { Text } from './Text';
import { colors, viewStyles } from './theme';
import { Touchable, type TouchableProps } from './Touchable';

type TextButtonProps = Omit<TouchableProps, 'children'> & {
  title: string;
  /** Draws a line around it: what a card is there for. */
  isBoxed?: boolean;
  textStyle?: StyleProp<TextStyle>;
};

/** A small button of words alone, for what a card or dialog offers besides. */
export const TextButton = ({
  title,
  testID = title,
  isBoxed,
  textStyle,
  style,
  ...props
}: TextButtonProps) => (
  <Touchable
    accessibilityLabel={title.trim()}
    {...props}
    testID={`button-${testID}`}
    style={[isBoxed && styles.box, style]}
  >
    <Text testID={title.trim()} style={[viewStyles.yellowTextStyle, textStyle]}>
      {title}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 36,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.APP_YELLOW,
  },
});
