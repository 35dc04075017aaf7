/*
 * Draws a row of shortcuts from the options table and, on a press, reports it and then navigates.
 * An option with a tab opens that screen inside the tab bar's route, with the option's params; one
 * without a tab leads to the account page. Reports to the two home page services go through the
 * caller's props, while the diagnostics event and the log are sent from here.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { Navigation } from '@/common/navigation';
import type { Patient } from '@/providers/appCommonValues';
import { AppRoutes } from '@/common/routes';
import { fittedSize } from './fittedSize';
import { Text } from './Text';
import { colors, fonts } from './theme';
import { Touchable } from './Touchable';
import { DiagnosticCtaClicked } from '@/helpers/analytics/landingPages';
import type { CleverTapEvent, FirebaseEvent } from '@/helpers/analytics/names';
import { CommonLogEvent, DeviceHelper } from '@/platform/logging';
import { generateTestID } from '@/helpers/testId';
import { BadgeView } from './BadgeView';
import { tabBarOptions } from './tabBarOptions';

type BottomTabBarProps = {
  /** A popup lies where the shortcuts would be. */
  showPopUp?: boolean;
  postHomeFireBaseEvent: (event: FirebaseEvent, source: string) => void;
  postHomeCleverTapEvent: (event: CleverTapEvent, source: string) => void;
  currentPatient?: Patient;
  isDiagnosticOrvanaSubscription: boolean;
  /**
   * Left out or 0, it draws no badge.
   */
  phrNotificationCount?: number;
};

/**
 * Sent as the source with the events of both props, so changing it changes what the reports are
 * grouped by.
 */
const SOURCE = 'Menu';

/** Shortcuts to the main sections, for screens that lie over the tab bar. */
export function BottomTabBar(props: BottomTabBarProps) {
  const { width } = useWindowDimensions();
  const navigation = useNavigation<Navigation>();
  // Must stay below the hooks: React needs the same hooks in every render, also when a popup opens
  // or closes.
  if (props.showPopUp) return null;

  // Reports come before navigation. The option type is taken from the table, so a new field there
  // is known here at once.
  function open({ tab, params, firebase, cleverTap, log }: (typeof tabBarOptions)[number]) {
    if (tab === AppRoutes.TESTS)
      DiagnosticCtaClicked(props.currentPatient, props.isDiagnosticOrvanaSubscription, 'Bottom Bar');
    // The order depends on the option: without a tab cleverTap is told before firebase, with a tab
    // after it. The two conditions exclude each other, so the event goes out once, or not at all
    // if the option has none.
    if (!tab && cleverTap) props.postHomeCleverTapEvent(cleverTap, SOURCE);
    props.postHomeFireBaseEvent(firebase, SOURCE);
    if (tab && cleverTap) props.postHomeCleverTapEvent(cleverTap, SOURCE);
    // Not awaited, so a slow log does not hold up the navigation.
    void CommonLogEvent(AppRoutes.TabBar, log);
    if (tab) navigation.navigate(AppRoutes.TabBar, { screen: tab, params });
    else navigation.navigate(AppRoutes.MyAccount);
  }

  // The taller bar, 77 in place of 57, adds 20 points on phones of the iPhone X kind. With the
  // line on top the whole takes 78 or 58.
  return (
    <View style={[styles.bar, { height: DeviceHelper().isIphoneX() ? 77 : 57 }]}>
      {tabBarOptions.map((option) => {
        const { id, title, Icon } = option;
        return (
          <Touchable
            key={id}
            {...generateTestID(`button-${title}`)}
            accessibilityLabel={title}
            onPress={() => open(option)}
            style={styles.cell}
          >
            <View>
              <Icon />
              {option.tab === AppRoutes.HEALTH_RECORDS && (
                <BadgeView phrNotificationCount={props.phrNotificationCount} />
              )}
            </View>
            <Text style={[styles.title, { fontSize: fittedSize(9, width) }]}>{title}</Text>
          </Touchable>
        );
      })}
    </View>
  );
}

/**
 * At 20% width five cells fill one row; another number of options needs another width.
 */
const styles = StyleSheet.create({
  bar: {
    // The line lies above the height.
    boxSizing: 'content-box',
    flexDirection: 'row',
    borderTopWidth: 1,
    borderTopColor: colors.LIGHT_GRAY,
    backgroundColor: colors.WHITE,
  },
  cell: { width: '20%', alignItems: 'center', paddingTop: 5 },
  title: { ...fonts.IBMPlexSansMedium(), lineHeight: 11, textAlign: 'center', color: colors.LIGHT_BLUE },
});
