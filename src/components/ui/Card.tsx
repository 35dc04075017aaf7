/*
 * Stacks an optional heading, description, icon button and children in a padded panel. A part
 * without its prop leaves no gap, so the panel serves as a bare notice or as a frame around other
 * content. It keeps no state, and presses go straight to the parent's handler.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { generateTestID } from '@/helpers/testId';
import { Text } from './Text';
import { colors, fonts, viewStyles } from './theme';
import { Touchable } from './Touchable';

type CardProps = {
  heading?: string;
  description?: string;
  /** Its press runs `onClickButton`; the button is named after the heading. */
  buttonIcon?: ReactNode;
  onClickButton?: () => void;
  /**
   * Keeps the button on screen but takes its press handler away and announces it as disabled.
   */
  disableButton?: boolean;
  cardContainer?: StyleProp<ViewStyle>;
  headingTextStyle?: StyleProp<TextStyle>;
  descriptionTextStyle?: StyleProp<TextStyle>;
  children?: ReactNode;
};

/** A panel with something to say, above all that there is nothing to show. */
export function Card(props: CardProps) {
  const { heading, description, buttonIcon, onClickButton, disableButton } = props;
  // The `!!` turns an empty string into false. Without it, `'' && ...` would leave a bare string
  // inside the View, and React Native accepts strings only inside a Text.
  return (
    <View style={[styles.card, props.cardContainer]}>
      {!!heading && <Text style={[styles.heading, props.headingTextStyle]}>{heading}</Text>}
      {!!description && <Text style={[styles.description, props.descriptionTextStyle]}>{description}</Text>}
      {!!buttonIcon && (
        <Touchable
          {...generateTestID('button-cardIcon')}
          accessibilityLabel={heading}
          aria-disabled={disableButton}
          onPress={disableButton ? undefined : onClickButton}
          style={styles.button}
        >
          {buttonIcon}
        </Touchable>
      )}
      {props.children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, margin: 20, padding: 16 },
  heading: { ...fonts.IBMPlexSansSemiBold(36), color: colors.SHERPA_BLUE },
  description: { ...fonts.IBMPlexSansMedium(17), lineHeight: 24, color: colors.SKY_BLUE },
  button: { alignSelf: 'flex-end', alignItems: 'center', justifyContent: 'center', width: 64, height: 64 },
});
