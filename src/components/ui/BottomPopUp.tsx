/*
 * Lays a dialog over a page: a dimmed layer, a touchable backdrop that fills it, and a card at its
 * bottom edge. The caller owns whether it is open, because nothing here hides it; backdrop, cross
 * and back key just call the handlers they were given. While it is mounted it handles focus
 * through the layer's ref and, where allowed, listens to the back key. The card holds the title,
 * then the description or the caller's own content in its place, then the children.
 */
import { use, useId, useRef, type ComponentRef, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { generateTestID } from '@/helpers/testId';
import { CrossPopup } from './icons/CrossPopup';
import { Mascot } from './icons/Mascot';
import { KeyboardRoom } from './KeyboardRoom';
import { ScrollView } from './ScrollView';
import { Text } from './Text';
import { colors, fonts, viewStyles } from './theme';
import { Touchable, TouchArea } from './Touchable';
import { useBackPress } from './useBackPress';
import { useDialogFocus } from './useDialogFocus';
import { useIsEnlarged } from './useIsEnlarged';

/**
 * A missing onPressBack leaves both the backdrop and the back key without effect, so such a popup
 * needs another way out, such as a button among the children.
 */
type BottomPopUpProps = {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  description?: string;
  descriptionStyle?: StyleProp<TextStyle>;
  /** With `physical`, `physicalText` stands in place of the description. */
  physical?: boolean;
  /**
   * It is not put in a scroll view, unlike the description, so long content must scroll by itself.
   */
  physicalText?: ReactNode;
  children?: ReactNode;
  /**
   * Hides the mascot and gives the title back the 100 points of right margin kept free for it.
   */
  removeTopIcon?: boolean;
  showCloseIcon?: boolean;
  closeIconStyle?: StyleProp<ViewStyle>;
  onCloseIconPress?: () => void;
  /** Runs on a tap beside the card and on the back key. */
  onPressBack?: () => void;
  /** The back key acts on the page below. */
  ignoresBackKey?: boolean;
  /**
   * Runs on a tap on the card itself, which does not count as a tap beside it.
   */
  onCardClick?: () => void;
  opacity?: number;
  style?: StyleProp<ViewStyle>;
};

/** A card that rises from the bottom over its dimmed parent. Draw it last in a view that fills the screen. */
export function BottomPopUp(props: BottomPopUpProps) {
  // An empty title or description counts as none: the checks below turn it into false, since a
  // bare empty string must not stand outside a Text.
  const { title, description, opacity = 1, onPressBack } = props;
  const layer = useRef<ComponentRef<typeof View>>(null);
  // Unique to this popup, so that two open at once do not point screen readers at each other's
  // text. Description and physicalText share it because one excludes the other.
  const words = useId();
  // The context is read directly so that a missing provider gives 0. With an inset of 34 the
  // card's bottom padding becomes 16 + 34 = 50, which keeps its content clear of the system's bar.
  const bottomInset = use(SafeAreaInsetsContext)?.bottom ?? 0;
  useDialogFocus(layer);
  // Both conditions must hold for the back key to be taken; otherwise the first argument is false.
  useBackPress(Boolean(onPressBack) && !props.ignoresBackKey, () => onPressBack?.());

  return (
    <View
      ref={layer}
      role="dialog"
      aria-modal
      aria-label={title}
      // When a dialog opens browsers read its name, and its text only if this tells them where it stands.
      {...((props.physical || description) && { 'aria-describedby': words })}
      tabIndex={-1}
      style={[styles.layer, props.style, useIsEnlarged() && styles.enlarged]}
    >
      <Touchable
        {...generateTestID('button-bottomPopup')}
        accessibilityLabel="Close"
        tabIndex={-1}
        opacity={opacity}
        onPress={onPressBack && (() => onPressBack())}
        style={StyleSheet.absoluteFill}
      />
      <KeyboardRoom style={styles.room}>
        {props.showCloseIcon && (
          <Touchable
            {...generateTestID('button-cross')}
            accessibilityLabel="Close"
            onPress={props.onCloseIconPress}
            style={[styles.closeButton, props.closeIconStyle]}
          >
            <CrossPopup style={styles.closeIcon} />
          </Touchable>
        )}
        <TouchArea
          {...generateTestID('button-congrats')}
          opacity={opacity}
          onPress={props.onCardClick}
          style={[styles.card, { paddingBottom: 16 + bottomInset }]}
        >
          {!!title && (
            <Text
              {...generateTestID('title1')}
              accessibilityLabel={title}
              role="heading"
              aria-level={2}
              style={[styles.title, !props.removeTopIcon && styles.besideMascot, props.titleStyle]}
            >
              {title}
            </Text>
          )}
          {props.physical ? (
            <View id={words}>{props.physicalText}</View>
          ) : (
            !!description && (
              <ScrollView bounces={false} style={[styles.descriptionArea, !title && styles.first]}>
                <Text
                  id={words}
                  {...generateTestID('description')}
                  accessibilityLabel={description}
                  style={[styles.description, props.descriptionStyle]}
                >
                  {description}
                </Text>
              </ScrollView>
            )
          )}
          {props.children}
          {!props.removeTopIcon && <Mascot style={styles.mascot} />}
        </TouchArea>
      </KeyboardRoom>
    </View>
  );
}

/**
 * The layer's top padding keeps the card at least 150 below the top, or 16 on an enlarged page,
 * where text needs the height. The room lets touches through with box-none, so that taps beside
 * the card reach the backdrop. Card and description area may both shrink: a long description
 * scrolls while title and children stay in view.
 */
const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 5,
    elevation: 500,
    justifyContent: 'flex-end',
    paddingTop: 150,
    outlineStyle: 'solid',
    outlineWidth: 0,
    backgroundColor: 'rgba(0, 0, 0, 0.2)',
  },
  enlarged: { paddingTop: 16 },
  room: { ...viewStyles.sheetColumn, flexShrink: 1, pointerEvents: 'box-none' },
  closeButton: {
    width: 40,
    height: 40,
    marginLeft: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
  closeIcon: { width: 28, height: 28 },
  card: {
    ...viewStyles.sheet,
    ...viewStyles.shadowStyle,
    flexShrink: 1,
  },
  title: {
    ...fonts.IBMPlexSansSemiBold(18),
    marginTop: 24,
    marginHorizontal: 20,
    color: colors.SHERPA_BLUE,
  },
  besideMascot: { marginRight: 100 },
  descriptionArea: { flexGrow: 0, flexShrink: 1, marginTop: 8 },
  first: { marginTop: 24 },
  description: {
    ...fonts.IBMPlexSansMedium(17),
    lineHeight: 24,
    marginHorizontal: 20,
    color: colors.SKY_BLUE,
  },
  mascot: { position: 'absolute', top: -32, right: 20 },
});
