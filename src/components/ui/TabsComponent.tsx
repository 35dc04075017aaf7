/*
 * Draws a row of tabs with titles, icons or both, either sharing the width or scrolling sideways.
 * The selection is not kept here: a press reports title and index, and the row changes once the
 * caller passes a new `selectedTab`. When the page is enlarged, fixed heights and equal widths
 * give way, so that longer words still fit.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { isIphone5s } from '@/platform/logging';
import { generateTestID } from '@/helpers/testId';
import { ScrollView } from './ScrollView';
import { Text } from './Text';
import { colors, fonts } from './theme';
import { Touchable } from './Touchable';
import { useIsEnlarged } from './useIsEnlarged';

/**
 * The title is also the identity for selection and the spoken label, even where only icons are
 * shown.
 */
type Tab = { title: string; selectedIcon?: ReactNode; unselectedIcon?: ReactNode };

type TabsComponentProps = {
  data: readonly Tab[];
  /** A title. The row shows it as selected; a press only tells `onChange`. */
  selectedTab?: string;
  /**
   * Called on each press, also for the tab already selected. The index tells tabs of equal title
   * apart.
   */
  onChange: (title: string, index: number) => void;
  /**
   * Takes precedence over `showIcons` when both are set.
   */
  showTitleAndIcons?: boolean;
  showIcons?: boolean;
  scrollable?: boolean;
  /**
   * An exact height normally, but only a minimum when the page is enlarged.
   */
  height?: number;
  style?: StyleProp<ViewStyle>;
  tabViewStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  titleStyle?: StyleProp<TextStyle>;
  selectedTitleStyle?: StyleProp<TextStyle>;
};

export function TabsComponent(props: TabsComponentProps) {
  const { data, selectedTab, onChange, showTitleAndIcons, showIcons, scrollable, height = 54 } = props;

  const isEnlarged = useIsEnlarged();
  const tabs = data.map((tab, index) => {
    // Without a `selectedTab`, or with one that matches no title, no tab is selected.
    const selected = tab.title === selectedTab;
    const icon = selected ? tab.selectedIcon : tab.unselectedIcon;
    // Only scrolling rows need these margins, as their tabs take the width of their content. With
    // three tabs the left and right margins are 20/15, 15/15 and 15/20, which leaves 30 between
    // neighbours; a single tab gets 20 on both sides.
    const gaps = scrollable && {
      marginLeft: index === 0 ? 20 : 15,
      marginRight: index === data.length - 1 ? 20 : 15,
    };
    // Later styles win: `textStyle` overrides the defaults, and the style for the tab's own state
    // overrides `textStyle`. Beside an icon the title gets a small left margin, and the outer gaps
    // move to the row around both.
    const title = (
      <Text
        style={[
          styles.title,
          { fontSize: isIphone5s() ? 14 : 16 },
          selected && styles.selectedTitle,
          props.textStyle,
          showTitleAndIcons ? styles.besideIcon : gaps,
          selected ? props.selectedTitleStyle : props.titleStyle,
        ]}
      >
        {tab.title}
      </Text>
    );
    // In a row that does not scroll, tabs have equal widths by default. Enlarged, they start from
    // the width of their content and share what is left, so a long title gets more room than a
    // short one.
    return (
      <Touchable
        // Two tabs may have one title.
        key={index}
        {...generateTestID('button-tabsComp')}
        role="tab"
        accessibilityLabel={tab.title}
        aria-selected={selected}
        opacity={0.5}
        onPress={() => onChange(tab.title, index)}
        style={[
          styles.tab,
          !scrollable && (isEnlarged ? styles.neededShare : styles.equalShare),
          selected && styles.selected,
          isEnlarged ? { minHeight: height } : { height },
          props.tabViewStyle,
        ]}
      >
        {showTitleAndIcons ? (
          <View style={[styles.row, gaps]}>
            {icon}
            {title}
          </View>
        ) : showIcons ? (
          <View style={styles.icon}>{icon}</View>
        ) : (
          title
        )}
      </Touchable>
    );
  });

  // A given `style` replaces `holder` rather than adding to it, so the white background goes
  // unless the caller sets one. Only icon rows wrap when enlarged, and only if they do not scroll.
  return (
    <View role="tablist" style={props.style ?? styles.holder}>
      {scrollable ? (
        <ScrollView horizontal bounces={false} showsHorizontalScrollIndicator={false} style={styles.full}>
          {tabs}
        </ScrollView>
      ) : (
        <View style={[styles.row, styles.clipped, isEnlarged && showIcons && styles.rows]}>{tabs}</View>
      )}
    </View>
  );
}

/**
 * Each tab carries a clear bottom border as thick as the selected one's, so that selecting changes
 * the colour without shifting the content.
 */
const styles = StyleSheet.create({
  holder: { backgroundColor: colors.WHITE },
  full: { width: '100%' },
  row: { flexDirection: 'row', alignItems: 'center' },
  rows: { flexWrap: 'wrap' },
  clipped: { overflow: 'hidden' },
  tab: {
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 4,
    borderBottomColor: colors.CLEAR,
  },
  equalShare: { flex: 1 },
  neededShare: { flexGrow: 1, flexShrink: 1, paddingHorizontal: 6 },
  selected: { borderBottomColor: colors.APP_GREEN },
  icon: { marginTop: 18, marginBottom: 10 },
  title: { ...fonts.IBMPlexSansMedium(16), color: colors.LIGHT_BLUE_OPACITY },
  selectedTitle: { color: colors.LIGHT_BLUE },
  besideIcon: { marginLeft: 10 },
});
