/*
 * Draws a menu around its anchor and decides how each option looks. A press on the anchor, or
 * showMenu, leads through useMenu to isOpen, which opens the popover. Each option is then drawn by
 * MenuProfile or MenuOption, with the look that lookOf works out from its key and place. A chosen
 * option closes the menu and goes to the caller.
 */
import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { AnchoredPopover } from './AnchoredPopover';
import { MenuOption } from './MenuOption';
import { MenuProfile } from './MenuProfile';
import type { MaterialMenuOption, MenuRowProps } from './menuRow';
import { ScrollView } from './ScrollView';
import { colors, viewStyles } from './theme';
import { Touchable } from './Touchable';
import { useMenu } from './useMenu';

type MaterialMenuProps<Option extends MaterialMenuOption> = {
  /** The anchor: a press on it opens the menu. */
  children?: ReactNode;
  options?: Option[] | null;
  /** The options when `options` is empty. */
  defaultOptions?: Option[];
  /** Opens the menu whenever it turns true. */
  showMenu?: boolean;
  /**
   * Runs each time the menu opens, whatever opened it.
   */
  profileClickCleverTapEvent?: () => void;
  onPress: (option: Option) => void;
  menuHidden?: () => void;
  /** Draws the options as a family's profiles. */
  showProfilePic?: boolean;
  /** The key of the selected option. */
  selectedText?: string | number | null;
  selectedTextStyle?: StyleProp<TextStyle>;
  /**
   * Draws the first option as a heading, which also wins over selectedTextStyle.
   */
  firstOptionText?: boolean;
  showItemDifferentColor?: boolean;
  /**
   * Marks the option with the key 'ALL' as new. Only MenuProfile draws that mark.
   */
  isFromHealthRecordsHome?: boolean;
  itemContainer?: StyleProp<ViewStyle>;
  itemTextStyle?: StyleProp<TextStyle>;
  lastContainerStyle?: StyleProp<ViewStyle>;
  /**
   * Has no effect together with showProfilePic.
   */
  lastTextStyle?: StyleProp<TextStyle>;
  menuContainerStyle?: StyleProp<ViewStyle>;
  scrollViewContainerStyle?: StyleProp<ViewStyle>;
  bottomPadding?: StyleProp<ViewStyle>;
};

/** A menu that opens at the control that it wraps. */
export function MaterialMenu<Option extends MaterialMenuOption>(props: MaterialMenuProps<Option>) {
  const { selectedText, showProfilePic } = props;
  // An empty list counts like a missing one, so both lead to defaultOptions.
  const options = (props.options?.length ? props.options : props.defaultOptions) ?? [];
  const { isOpen, open, close } = useMenu(props.showMenu, props.menuHidden);
  // As an effect event it reads the latest callback, while the effect depends on isOpen alone. A
  // new callback on a later render therefore reports no second opening.
  const onOpen = useEffectEvent(() => props.profileClickCleverTapEvent?.());
  useEffect(() => {
    if (isOpen) onOpen();
  }, [isOpen]);

  const choose = (option: Option) => {
    close();
    props.onPress(option);
  };

  const lookOf = (
    option: Option,
    index: number,
  ): Pick<MenuRowProps, 'selected' | 'containerStyle' | 'textStyle'> => {
    // Compared strictly: the key 1 is not selected by '1'.
    const selected = option.key === selectedText;
    // Profiles count on '+add Member' as the final option, which MenuProfile leaves undrawn, so
    // the last visible one stands before it. Of four options that is index 2, and index 3 without
    // profiles.
    const last = index === options.length - (showProfilePic ? 2 : 1);
    // In both lists a later style wins over an earlier one.
    return {
      selected,
      containerStyle: [props.itemContainer, last && props.lastContainerStyle],
      textStyle: [
        props.showItemDifferentColor && [styles.green, last && styles.red],
        props.itemTextStyle,
        selected && props.selectedTextStyle,
        props.firstOptionText && index === 0 && styles.heading,
        last && !showProfilePic && props.lastTextStyle,
      ],
    };
  };
  const Row = showProfilePic ? MenuProfile : MenuOption;

  return (
    <AnchoredPopover
      anchor={
        <Touchable testID="skuReminderList" aria-expanded={isOpen} onPress={open}>
          {props.children}
        </Touchable>
      }
      isOpen={isOpen}
      onClose={close}
      style={props.menuContainerStyle}
    >
      <ScrollView role="menu" bounces={false} style={[styles.list, props.scrollViewContainerStyle]}>
        {options.map((option, index) => (
          <Row
            key={option.key}
            option={option}
            {...lookOf(option, index)}
            isNew={Boolean(props.isFromHealthRecordsHome) && option.key === 'ALL'}
            onPress={() => choose(option)}
          />
        ))}
        <View style={[styles.end, props.bottomPadding]} />
      </ScrollView>
    </AnchoredPopover>
  );
}

const styles = StyleSheet.create({
  list: { maxHeight: 200, minWidth: 150 },
  end: { height: 25 },
  green: { ...viewStyles.text('M', 16, colors.APP_GREEN) },
  red: { color: colors.REMOVE_RED },
  heading: { ...viewStyles.text('SB', 16, colors.LIGHT_BLUE) },
});
