/*
 * Draws one card with a labelled row per entry of the switches table and leaves all state to the
 * hook. A press on a toggle goes to toggle, the back arrow to leave, and the rows are drawn again
 * from the values that the hook gives back.
 */
import { StyleSheet, View } from 'react-native';
import { Header } from '@/components/ui/Header';
import { ToggleOff } from '@/components/ui/icons/ToggleOff';
import { ToggleOn } from '@/components/ui/icons/ToggleOn';
import { ScrollView } from '@/components/ui/ScrollView';
import { Spinner } from '@/components/ui/Spinner';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { useIsEnlarged } from '@/components/ui/useIsEnlarged';
import { generateTestID } from '@/helpers/testId';
import { switches } from './model';
import { useNotificationSettings } from './useNotificationSettings';

/** For enlarged pages: browsers begin no new line after a slash by themselves. */
const breakable = (text: string) => text.replace('/', '/\u200B');

/** Which messages the selected patient gets; leaving the screen saves. */
export function NotificationSettings() {
  // After a failed load shown is undefined: the rows keep their labels but have no switch, so
  // unknown settings are not presented as off.
  const { shown, isBusy, leave, toggle } = useNotificationSettings();
  const isEnlarged = useIsEnlarged();
  // During the first load every switch shows as off below the spinner, and toggle ignores presses
  // until real values exist.
  return (
    <View style={viewStyles.container}>
      <Header leftIcon="backArrow" onPressLeftIcon={leave} title="NOTIFICATION SETTINGS" />
      <View style={styles.fill}>
        <ScrollView bounces={false}>
          <View style={styles.card}>
            {switches.map(({ text, field }, index) => (
              <View key={field} style={[styles.row, index > 0 && styles.parted]}>
                <Text {...generateTestID(text)} style={styles.text}>
                  {isEnlarged ? breakable(text) : text}
                </Text>
                {shown && (
                  <Touchable
                    {...generateTestID(shown[field] ? 'button-toggleOn' : 'button-toggleOff')}
                    role="switch"
                    aria-checked={shown[field]}
                    accessibilityLabel={text}
                    onPress={() => toggle(field)}
                  >
                    {shown[field] ? <ToggleOn /> : <ToggleOff />}
                  </Touchable>
                )}
              </View>
            ))}
          </View>
        </ScrollView>
        <Spinner visible={isBusy} />
      </View>
    </View>
  );
}

/**
 * The label takes the free width and pushes the toggle to the right edge. When both no longer fit
 * on one line the row wraps, and flex-end keeps the toggle on the right. The parted style applies
 * from the second row on, so six rows get five separator lines.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  card: { ...viewStyles.cardViewStyle, margin: 20, paddingHorizontal: 16 },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    alignItems: 'center',
    justifyContent: 'flex-end',
    columnGap: 12,
    minHeight: 56,
    paddingVertical: 8,
  },
  parted: { borderTopWidth: 0.5, borderColor: colors.SEPARATOR_LINE },
  text: { ...fonts.IBMPlexSansMedium(15), flex: 1, lineHeight: 21, color: colors.SHERPA_BLUE },
});
