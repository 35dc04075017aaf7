/*
 * Draws an alert from one options object inside a `BottomPopUp`. The caller's `children` come
 * first and a row of actions after them; with neither, a single button confirms. It keeps no
 * state, so the alert goes away only when the caller, reached through the callbacks, stops
 * rendering it.
 */
import { StyleSheet, View } from 'react-native';
import { generateTestID } from '@/helpers/testId';
import { BottomPopUp } from './BottomPopUp';
import { Button } from './Button';
import { PopUpButton } from './PopUpButton';
import { Text } from './Text';
import { colors, fonts, viewStyles } from './theme';
import { Touchable } from './Touchable';
import type { AlertAction, VelAlertOptions } from './UIElementsContext';

/**
 * `onHide` serves only the confirming button, and only while the options bring no `onPressOk`. One
 * that is given takes its place and has to hide the alert itself.
 */
type GlobalAlertProps = { options: VelAlertOptions; onPressOutside: () => void; onHide: () => void };

/** The one alert of the application. Its actions do not close it: they call `hideVelAlert`. */
export function GlobalAlert({ options, onPressOutside, onHide }: GlobalAlertProps) {
  // An empty `CTAs` list counts as none, so `[]` without children gives the "OK, GOT IT" button.
  // Children alone are enough to take that button away, even when there are no actions.
  const { children, CTAs = [], onPressOk = onHide } = options;
  return (
    <BottomPopUp
      title={options.title}
      titleStyle={options.titleStyle}
      description={options.description}
      descriptionStyle={options.descriptionStyle}
      physical={options.physical}
      physicalText={options.physicalText}
      removeTopIcon={options.removeTopIcon}
      showCloseIcon={options.showCloseIcon}
      onCloseIconPress={options.onCloseIconPress}
      opacity={options.opacity}
      style={options.style}
      onPressBack={onPressOutside}
    >
      {children}
      {!children && !CTAs.length && <PopUpButton title="OK, GOT IT" testID="alert" onPress={onPressOk} />}
      {CTAs.length > 0 && (
        <View style={[styles.actions, options.ctaContainerStyle]}>
          {CTAs.map((action, index) => (
            <Action key={`${index} ${action.text}`} {...action} />
          ))}
        </View>
      )}
    </BottomPopUp>
  );
}

/**
 * An 'orange-link' is bare text, a 'white-button' is a button with the card's look and orange
 * words, and any other type is a plain `Button`. The action's own styles come last, so they win
 * over those of its type.
 */
function Action({ text, type, onPress, style, textStyle }: AlertAction) {
  if (type === 'orange-link') {
    return (
      <Touchable {...generateTestID(text)} onPress={onPress} style={[styles.link, style]}>
        <Text style={[styles.orangeText, textStyle]}>{text}</Text>
      </Touchable>
    );
  }
  const white = type === 'white-button';
  return (
    <Button
      title={text}
      onPress={onPress}
      style={[styles.action, white && styles.whiteButton, style]}
      titleTextStyle={[white && styles.orangeText, textStyle]}
    />
  );
}

/**
 * Buttons share the row equally through `flex: 1`: two of them each get half of what the gap of 16
 * leaves. A link has no `flex` and is as wide as its words.
 */
const styles = StyleSheet.create({
  actions: { flexDirection: 'row', justifyContent: 'center', gap: 16, marginTop: 20, marginHorizontal: 20 },
  action: { flex: 1, width: undefined, height: undefined, minHeight: 40 },
  link: { justifyContent: 'center', minHeight: 40 },
  whiteButton: { ...viewStyles.cardViewStyle },
  orangeText: { ...fonts.IBMPlexSansBold(13), color: colors.APP_YELLOW, textAlign: 'center' },
});
