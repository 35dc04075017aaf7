/*
 * Draws the bar at the top of a page, with controls on both sides of a title. Normally the two
 * `Side`s share the room that the title leaves, which keeps it in the middle, and each measures
 * its content so as not to get narrower than that. When `useIsEnlarged` reports true, the centring
 * is given up and the bar may wrap and grow in height. `LeftControl` and `RightIcon` turn the
 * names given in the props into elements.
 */
import { useState, type ComponentProps, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { generateTestID } from '@/helpers/testId';
import { AccountButton } from './AccountButton';
import { CartButton } from './CartButton';
import { BackArrow } from './icons/BackArrow';
import { BackArrowWhite } from './icons/BackArrowWhite';
import { HomeIcon } from './icons/HomeIcon';
import { Remove } from './icons/Remove';
import { Text } from './Text';
import { colors, fonts, viewStyles } from './theme';
import { Touchable } from './Touchable';
import { useIsEnlarged } from './useIsEnlarged';
import { VeloraLogo } from './VeloraLogo';

/**
 * One element serves both as a left and as a right icon. React elements are not changed after they
 * are made, so it may stand in several places at once.
 */
const smallLogo = <VeloraLogo resizeMode="contain" style={{ width: 57, height: 37 }} />;

/**
 * The keys are the names that `leftIcon` accepts, so an entry added here widens that prop as well.
 * The label names the button for screen readers, since a picture has no words.
 */
const leftIcons = {
  backArrow: { label: 'Back', picture: <BackArrow /> },
  close: { label: 'Close', picture: <Remove /> },
  backArrowWhite: { label: 'Back', picture: <BackArrowWhite /> },
  homeIcon: { label: 'Home', picture: <HomeIcon /> },
  logo: { label: 'Home', picture: smallLogo },
};

/** What stands beside the title until it is measured: an icon. */
const ICON_WIDTH = 25;

type HeaderProps = {
  container?: StyleProp<ViewStyle>;
  /** A text button in place of the left icon. */
  leftText?: { title: string; onPress?: () => void };
  leftIcon?: keyof typeof leftIcons;
  onPressLeftIcon?: () => void;
  leftComponent?: ReactNode;
  titleComponent?: ReactNode;
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  /**
   * Spread after the title's defaults, so it can replace the single line or the heading level. Its
   * style comes last, after `titleStyle`.
   */
  titleTextProps?: ComponentProps<typeof Text>;
  titleTextViewStyle?: StyleProp<ViewStyle>;
  rightText?: { title: string; onPress?: () => void; style?: StyleProp<TextStyle> };
  /** "logo", "circleHelp" (the text "HELP") or an element of its own. */
  rightIcon?: ReactNode;
  /**
   * Used for "circleHelp" alone. The logo takes no press, and an element of its own has to bring
   * its own handler.
   */
  onPressRightIcon?: () => void;
  rightComponent?: ReactNode;
  showCartIcon?: boolean;
  showMyAccount?: boolean;
};

export function Header(props: HeaderProps) {
  const { title, rightText } = props;
  const isEnlarged = useIsEnlarged();
  // An empty title counts as none. Without centring the sides start from the width of their
  // content, and the middle takes a share of the spare room too.
  const isCentred = !!(title || props.titleComponent) && !isEnlarged;
  // The order of the styles matters. `highBar` follows `container`, so a fixed height from the
  // caller gives way to 'auto' and the bar can grow, while the caller's colour stays.
  // `narrowMiddle` follows the caller's style for the same reason.
  return (
    <View style={[styles.bar, props.container, isEnlarged && styles.highBar]}>
      <Side isCentring={isCentred}>
        <LeftControl {...props} />
        {props.leftComponent}
      </Side>
      <View
        style={[
          styles.middle,
          isCentred && styles.asWideAsTheTitle,
          props.titleTextViewStyle,
          isEnlarged && styles.narrowMiddle,
        ]}
      >
        {props.titleComponent}
        {!!title && (
          <Text
            role="heading"
            aria-level={1}
            numberOfLines={1}
            {...props.titleTextProps}
            style={[
              styles.title,
              isEnlarged && styles.narrowTitle,
              props.titleStyle,
              props.titleTextProps?.style,
            ]}
          >
            {title}
          </Text>
        )}
      </View>
      <Side isCentring={isCentred} style={styles.right}>
        {rightText && (
          <Touchable
            {...generateTestID('headerRightTitle')}
            accessibilityLabel={rightText.title}
            onPress={rightText.onPress}
          >
            <Text style={[styles.title, rightText.style]}>{rightText.title}</Text>
          </Touchable>
        )}
        <RightIcon icon={props.rightIcon} onPress={props.onPressRightIcon} />
        {props.rightComponent}
        {props.showCartIcon && <CartButton />}
        {props.showMyAccount && <AccountButton />}
      </Side>
    </View>
  );
}

/**
 * While centring, `style` goes on the measured inner view as well, because the controls lie in
 * that one and need the gap between them.
 */
type SideProps = { isCentring: boolean; style?: StyleProp<ViewStyle>; children: ReactNode };

/** Takes half of what the title leaves, which keeps that in the middle, or more where it needs more. */
function Side({ isCentring, style, children }: SideProps) {
  // Called before the early return, because hooks must run in each render. The icon width holds
  // until the first layout reports the real one.
  const [minWidth, setMinWidth] = useState(ICON_WIDTH);
  if (!isCentring) return <View style={[styles.side, style]}>{children}</View>;
  // Both sides start at 0 and grow alike. If 320 are free and the title part takes 120, each side
  // gets 100; if the right content measures 130, that side keeps 130 and the left gets 70. The
  // inner view does not shrink, so it reports what the content needs, not what it was given.
  // Rounding up keeps a fraction from being cut off.
  return (
    <View style={[styles.side, style, { flexBasis: 0, minWidth }]}>
      <View
        onLayout={({ nativeEvent }) => setMinWidth(Math.ceil(nativeEvent.layout.width))}
        style={[styles.content, style]}
      >
        {children}
      </View>
    </View>
  );
}

/**
 * A text goes before an icon: `leftIcon` is then not drawn, and a press runs the text's own
 * `onPress` instead of `onPressLeftIcon`.
 */
function LeftControl({ leftText, leftIcon, onPressLeftIcon }: HeaderProps) {
  if (leftText) {
    return (
      <Touchable
        {...generateTestID('button-headerLeftTitle')}
        accessibilityLabel={leftText.title}
        onPress={leftText.onPress}
      >
        <Text {...generateTestID('leftTitle')} numberOfLines={1} style={styles.title}>
          {leftText.title}
        </Text>
      </Touchable>
    );
  }
  const icon = leftIcon && leftIcons[leftIcon];
  // The handler is called without the press event, so one with an optional parameter does not
  // receive the event as its value. The touch area reaches 20 beyond the icon on each side.
  return (
    <Touchable
      {...generateTestID('button-logoOrBAck')}
      accessibilityLabel={icon?.label}
      hitSlop={20}
      onPress={onPressLeftIcon && (() => onPressLeftIcon())}
      style={styles.leftIcon}
    >
      {icon?.picture}
    </Touchable>
  );
}

/**
 * The two reserved words are handled first, and anything else is returned as it is; undefined
 * draws nothing. Other words must come inside a `Text`, because React Native does not draw a bare
 * string in a `View`.
 */
function RightIcon({ icon, onPress }: { icon: ReactNode; onPress?: () => void }) {
  if (icon === 'logo') return smallLogo;
  if (icon !== 'circleHelp') return icon;
  return (
    <Touchable {...generateTestID('help')} onPress={onPress}>
      <Text style={styles.help}>HELP</Text>
    </Touchable>
  );
}

/**
 * `asWideAsTheTitle` stops the middle from growing, which leaves all spare room to the sides.
 * `narrowMiddle` starts from a width of 90 instead, and the bar wraps when that does not fit
 * beside the controls.
 */
const styles = StyleSheet.create({
  bar: {
    ...viewStyles.lightSeparatorStyle,
    flexDirection: 'row',
    alignItems: 'center',
    height: 56,
    paddingHorizontal: 20,
    backgroundColor: colors.WHITE,
  },
  highBar: {
    flexWrap: 'wrap',
    alignContent: 'center',
    rowGap: 8,
    height: 'auto',
    minHeight: 56,
    paddingVertical: 6,
  },
  side: { flexGrow: 1, flexShrink: 0, flexDirection: 'row', alignItems: 'center' },
  content: { flexShrink: 0, flexDirection: 'row', alignItems: 'center' },
  middle: { flexGrow: 1, flexShrink: 1, alignItems: 'center', paddingHorizontal: 8 },
  asWideAsTheTitle: { flexGrow: 0 },
  narrowMiddle: { flexBasis: 90, paddingRight: 0 },
  right: { justifyContent: 'flex-end', gap: 20 },
  leftIcon: { height: 35, justifyContent: 'center' },
  title: {
    ...fonts.IBMPlexSansSemiBold(13),
    letterSpacing: 0.5,
    color: colors.SHERPA_BLUE,
    textAlign: 'center',
  },
  // Lets the longest word fit beside the arrow.
  narrowTitle: { letterSpacing: 0 },
  help: { ...fonts.IBMPlexSansBold(13), color: colors.APP_YELLOW },
});
