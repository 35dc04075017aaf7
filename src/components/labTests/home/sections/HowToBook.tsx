/*
 * Shows an entry in the page that opens a sheet with the steps to book a test. The press hands the
 * steps as children to the alert of the UI context, and the same context supplies the function
 * that closes it. The steps come from a table and scroll under a heading that stays in place. No
 * state is kept here: whether the sheet is open is up to the context.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { CachedImage } from '@/components/ui/CachedImage';
import { Remove } from '@/components/ui/icons/Remove';
import { WorkflowIcon } from '@/components/ui/icons/WorkflowIcon';
import { ListCard } from '@/components/ui/ListCard';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { diagnostics } from '@/config/strings/labTests';
import { stepsToBookArray } from '@/config/tables/labTestHome';
import { divisionFactorOf } from '@/config/tables/layout';
import { generateTestID } from '@/helpers/testId';

/** The way to a lab test, told in a sheet. */
export function HowToBook() {
  // Both functions come from one context, so the close button inside the sheet ends the alert that
  // the entry opened.
  const { showVelAlert, hideVelAlert } = useUIElements();
  return (
    <ListCard
      title={diagnostics.stepsToBook}
      titleStyle={styles.entry}
      leftIcon={<WorkflowIcon />}
      onPress={() => showVelAlert({ removeTopIcon: true, children: <Steps onClose={hideVelAlert} /> })}
    />
  );
}

/**
 * Draws the head and, below it, one row for each entry of the table. The heading of a step is its
 * key, so headings must differ. Styles of the cards are looked up by index: step 0 gets a minimum
 * height of 108, step 1 gets 118, and from step 2 on the lookup gives undefined, which adds no
 * style. A longer table therefore needs more entries in `raisedSteps`.
 */
function Steps({ onClose }: { onClose: () => void }) {
  // The sheet takes a share of the window's height, and the hook draws it again when the window
  // changes. The fixed height bounds the scroll view, so that long steps scroll instead of
  // stretching the sheet.
  const { height } = useWindowDimensions();
  return (
    <View style={{ height: height / divisionFactorOf(height) }}>
      <View style={styles.head}>
        <Text {...generateTestID('stepsToBook')} role="heading" aria-level={2} style={styles.heading}>
          HOW IT WORKS
        </Text>
        <Touchable {...generateTestID('button-remove')} accessibilityLabel="Close" onPress={onClose}>
          <Remove />
        </Touchable>
      </View>
      <ScrollView bounces={false} contentContainerStyle={styles.steps}>
        {stepsToBookArray.map(({ heading, subtext, image }, index) => (
          <View key={heading} style={[styles.step, raisedSteps[index]]}>
            <CachedImage source={image} resizeMode="contain" style={styles.picture} />
            <View style={styles.words}>
              <Text style={styles.title}>{heading}</Text>
              <Text style={styles.text}>{subtext}</Text>
            </View>
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

/** All steps but the last lie on a card. */
const raisedSteps = [
  { ...viewStyles.cardViewStyle, minHeight: 108 },
  { ...viewStyles.cardViewStyle, minHeight: 118 },
];

const styles = StyleSheet.create({
  entry: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20 },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 12,
    paddingHorizontal: 20,
  },
  heading: { ...fonts.IBMPlexSansSemiBold(16), color: colors.SHERPA_BLUE },
  steps: { gap: 6, paddingTop: 2, paddingHorizontal: 20 },
  step: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 6, paddingHorizontal: 12 },
  picture: { width: 64, height: 64 },
  words: { flex: 1, gap: 4 },
  title: { ...fonts.IBMPlexSansSemiBold(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansRegular(13), lineHeight: 18, color: colors.SHERPA_BLUE },
});
