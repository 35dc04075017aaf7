/*
 * Draws a brand's menu as a horizontally scrolling row of tabs and reports presses to its parent,
 * which owns the choice. When the chosen tab has been laid out, its position is used to scroll the
 * row, without animation, so that the tab is in view.
 */
import { useRef, type ComponentRef } from 'react';
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import type { MenuEntry } from './model';

type MenuBarProps = {
  entries: readonly MenuEntry[];
  /** The index of the chosen entry. */
  chosen: number;
  /**
   * The index is the position in entries with nameless ones counted, and chosen is compared on the
   * same basis.
   */
  onPress: (entry: MenuEntry, index: number) => void;
};

export function MenuBar({ entries, chosen, onPress }: MenuBarProps) {
  const bar = useRef<ComponentRef<typeof ScrollView>>(null);
  // Each entry has a page of its own, on which the bar begins anew.
  const showChosen = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    bar.current?.scrollTo({ x: layout.x - EDGE, animated: false });
  // An entry without a name becomes an empty view that cannot be pressed. Only the chosen tab gets
  // a layout handler, so the others never move the bar.
  return (
    <ScrollView
      ref={bar}
      role="tablist"
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      style={styles.bar}
      contentContainerStyle={styles.entries}
    >
      {entries.map((entry, index) =>
        entry.name ? (
          <Touchable
            key={index}
            {...generateTestID('button-menuItems')}
            role="tab"
            accessibilityLabel={entry.name}
            aria-selected={index === chosen}
            onPress={() => onPress(entry, index)}
            onLayout={index === chosen ? showChosen : undefined}
            style={[styles.entry, index === chosen && styles.chosen]}
          >
            <Text style={[styles.name, index === chosen && styles.chosenName]}>{entry.name}</Text>
          </Touchable>
        ) : (
          <View key={index} />
        ),
      )}
    </ScrollView>
  );
}

/**
 * Serves as both the row's side padding and the scroll margin: a tab at x = 180 scrolls the bar to
 * 160 and so sits 20 from its left edge, while the first, at 20, gives 0.
 */
const EDGE = 20;

/**
 * Each tab has the 2 high bottom border, chosen or not, so choosing one changes the border's
 * colour without shifting the text.
 */
const styles = StyleSheet.create({
  bar: { flexGrow: 0, height: 49, backgroundColor: colors.WHITE },
  entries: { gap: 24, paddingHorizontal: EDGE },
  entry: { justifyContent: 'center', borderBottomWidth: 2, borderBottomColor: colors.CLEAR },
  chosen: { borderBottomColor: colors.SUCCESS_TEXT },
  name: { ...fonts.IBMPlexSansMedium(14), color: colors.SHERPA_BLUE },
  chosenName: fonts.IBMPlexSansBold(14),
});
