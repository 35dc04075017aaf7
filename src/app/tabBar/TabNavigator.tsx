import {
  createNavigatorFactory,
  DefaultTheme,
  TabRouter,
  useNavigationBuilder,
  type DefaultNavigatorOptions,
  type EventMapBase,
  type NavigationProp,
  type ParamListBase,
  type TabNavigationState,
  type TypedNavigator,
} from '@react-navigation/native';
import { useState, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { useIsEnlarged } from '@/components/ui/useIsEnlarged';

type TabOptions = {
  title: string;
  /** What a screen reader says in place of the title. */
  accessibilityLabel: string;
  icon: (isShown: boolean) => ReactElement;
};

type State = TabNavigationState<ParamListBase>;

type TabNavigatorProps = DefaultNavigatorOptions<
  ParamListBase,
  string | undefined,
  State,
  TabOptions,
  EventMapBase,
  NavigationProp<ParamListBase>
> & { onPress: (name: string) => void };

/** One page at a time over a bar of tabs. A page is drawn when it is first opened, and then stays. */
function TabNavigator({ onPress, ...navigator }: TabNavigatorProps) {
  const { state, descriptors, navigation, render } = useNavigationBuilder(TabRouter, navigator);
  const { bottom } = useSafeAreaInsets();
  const isEnlarged = useIsEnlarged();
  const shown = state.routes[state.index]?.key ?? '';
  const [opened, setOpened] = useState([shown]);
  if (!opened.includes(shown)) setOpened([...opened, shown]);

  return render(
    <View style={styles.frame}>
      <View style={styles.pages}>
        {state.routes.map(({ key }) =>
          opened.includes(key) ? (
            <View
              key={key}
              aria-hidden={key !== shown}
              style={[StyleSheet.absoluteFill, key !== shown && styles.hidden]}
            >
              {descriptors[key]?.render()}
            </View>
          ) : null,
        )}
      </View>
      <View role="tablist" style={[styles.bar, { paddingBottom: bottom }]}>
        {state.routes.map(({ key, name, params }) => {
          const { title, accessibilityLabel, icon } = descriptors[key]!.options;
          const isShown = key === shown;
          return (
            <Touchable
              key={key}
              role="tab"
              isChosen={isShown}
              accessibilityLabel={accessibilityLabel}
              testID={name}
              style={styles.tab}
              onPress={() => {
                onPress(name);
                if (!isShown) navigation.navigate(name, params);
              }}
            >
              <View style={styles.icon}>{icon(isShown)}</View>
              <Text
                numberOfLines={1}
                style={[styles.label, isEnlarged && styles.smallLabel, isShown && styles.shownLabel]}
              >
                {title}
              </Text>
            </Touchable>
          );
        })}
      </View>
    </View>,
  );
}

type TabTypes = {
  ParamList: ParamListBase;
  NavigatorID: string | undefined;
  State: State;
  ScreenOptions: TabOptions;
  EventMap: EventMapBase;
  NavigationList: Record<string, NavigationProp<ParamListBase>>;
  Navigator: typeof TabNavigator;
};

export const Tabs: TypedNavigator<TabTypes> = createNavigatorFactory(TabNavigator)();

const styles = StyleSheet.create({
  frame: { flex: 1 },
  pages: { flex: 1, overflow: 'hidden', backgroundColor: DefaultTheme.colors.background },
  hidden: { display: 'none' },
  bar: {
    flexDirection: 'row',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: DefaultTheme.colors.border,
    backgroundColor: colors.WHITE,
  },
  // Each as wide as its label asks: equal ones would cut the longest on a small phone.
  tab: { flexGrow: 1, flexShrink: 1, alignItems: 'center', minHeight: 49, paddingVertical: 5 },
  icon: { height: 28, alignItems: 'center', justifyContent: 'center' },
  label: { ...fonts.IBMPlexSansMedium(12), textAlign: 'center', color: colors.LIGHT_BLUE_DOWN },
  smallLabel: { fontSize: 8 },
  shownLabel: { color: colors.BUTTON_ORANGE },
});
