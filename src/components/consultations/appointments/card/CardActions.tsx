/*
 * Draws the buttons under an appointment, with an optional apology and an explaining text above or
 * below them. It knows nothing of what a button does: a press hands the whole button object back
 * to the caller.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { common } from '@/config/strings/common';
import { generateTestID } from '@/helpers/testId';

/**
 * The least that a button needs here. Callers may add fields of their own, and the type parameter
 * keeps them in the object that onPress receives.
 */
type AnyButton = { title: string; Icon?: ComponentType };

type CardActionsProps<Button extends AnyButton> = {
  /**
   * Shows the request to pick another slot, above everything else.
   */
  isSorry?: boolean;
  /** Explains the buttons, above them or below. */
  text?: string;
  isTextBelow?: boolean;
  /**
   * Titles must differ within one card, as the title serves as the React key and as part of the
   * test id.
   */
  buttons: readonly Button[];
  onPress: (button: Button) => void;
};

/** The buttons of an appointment's card. */
export function CardActions<Button extends AnyButton>(props: CardActionsProps<Button>) {
  // The double negation turns an empty text into false, which React skips, so that no bare string
  // lands in a View.
  const text = !!props.text && <Text style={styles.text}>{props.text}</Text>;
  return (
    <View>
      {props.isSorry && <Text style={styles.sorry}>{common.pickAnotherSlotText}</Text>}
      {!props.isTextBelow && text}
      <View style={styles.buttons}>
        {props.buttons.map((button) => (
          <Touchable
            key={button.title}
            {...generateTestID(`button-${button.title}`)}
            accessibilityLabel={button.title}
            onPress={() => props.onPress(button)}
            style={styles.button}
          >
            {button.Icon && <button.Icon />}
            <Text style={viewStyles.yellowTextStyle}>{button.title}</Text>
          </Touchable>
        ))}
      </View>
      {props.isTextBelow && text}
    </View>
  );
}

const styles = StyleSheet.create({
  sorry: {
    ...fonts.IBMPlexSansMedium(12),
    lineHeight: 18,
    marginTop: 12,
    padding: 10,
    borderRadius: 5,
    overflow: 'hidden',
    color: colors.DEEP_RED,
    backgroundColor: colors.LIGHT_RED,
  },
  text: { ...fonts.IBMPlexSansMedium(12), lineHeight: 18, marginVertical: 6, color: colors.TEXT_LIGHT_BLUE },
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    columnGap: 24,
    marginTop: 4,
  },
  button: { flexDirection: 'row', alignItems: 'center', gap: 8, maxWidth: '100%', paddingVertical: 10 },
});
