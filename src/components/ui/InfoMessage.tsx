/*
 * Draws an icon and a text side by side on a tinted background, by default as a card, and leaves
 * the caller to restyle each part.
 */
import type { ReactNode } from 'react';
import {
  StyleSheet,
  View,
  type ImageStyle,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { InfoIconRed } from './icons/InfoIconRed';
import { Text } from './Text';
import { colors, fonts, viewStyles } from './theme';

type InfoMessageProps = {
  content?: string | null;
  textStyle?: StyleProp<TextStyle>;
  /**
   * Reaches only the default icon; one that is passed in brings its own look.
   */
  iconStyle?: StyleProp<ImageStyle>;
  /**
   * The default icon steps in for null or undefined only, so false draws no icon at all.
   */
  icon?: ReactNode;
  /** Drawn in place of `icon`. */
  iconComponent?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * The tint and containerStyle come later in the style list and therefore win over the card's own
   * values.
   */
  isCard?: boolean;
};

/** A notice of one line; nothing where there is nothing to say. */
export function InfoMessage({ content, isCard = true, ...props }: InfoMessageProps) {
  // Null, undefined and an empty text all end here, before the row, so no padded empty box is left
  // behind.
  if (!content) return null;
  return (
    <View style={[styles.row, isCard && viewStyles.cardViewStyle, styles.background, props.containerStyle]}>
      {props.iconComponent ?? props.icon ?? <InfoIconRed style={[styles.icon, props.iconStyle]} />}
      <Text style={[styles.text, props.textStyle]}>{content}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 10 },
  background: { backgroundColor: colors.TEST_CARD_BUTTOM_BG },
  icon: { width: 18, height: 18 },
  text: { ...fonts.IBMPlexSansMedium(10), flex: 1, lineHeight: 16, color: colors.SHERPA_BLUE, opacity: 0.7 },
});
