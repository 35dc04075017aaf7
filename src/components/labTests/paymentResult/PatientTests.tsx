/*
 * Shows the tests of one order under the patient's name, with the order number beside it. Only the
 * first test is visible until the user presses the button, which is there only if there are more.
 * Each block keeps its own open or closed state, so opening one patient's tests leaves the others
 * as they are.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { patientNameText } from '../prescriptions/booking/patientText';
import { testsOf } from './model';

/**
 * The editOrderID is compared with the change id of the page. A test gets the NEW tag only if it
 * has one and the two are equal, so without a change id nothing is tagged.
 */
type Test = { itemId?: number | null; itemName?: string | null; editOrderID?: string | null };

export type PatientOrder = {
  /**
   * When it is null or zero, the heading stands without a number.
   */
  displayId?: number | null;
  patientObj?: { firstName?: string | null; lastName?: string | null; gender?: string | null } | null;
  diagnosticOrderLineItems?: readonly (Test | null)[] | null;
};

/**
 * Left out for an order that was not changed.
 */
type PatientTestsProps = { order: PatientOrder; changeId?: string | null };

/** The tests of one patient: the first, and the others on request. */
export function PatientTests({ order, changeId }: PatientTestsProps) {
  const [isExpanded, setExpanded] = useState(false);
  const tests = testsOf(order);
  // Also part of the button's accessibility label, so that the buttons of several patients can be
  // told apart.
  const title = `Tests for ${patientNameText(order.patientObj)}`;
  // Counts the tests that are hidden: three tests give "+ 2 MORE". With one test or none the text
  // is not used, as the button is not rendered. The leading space of " LESS" is trimmed for the
  // accessibility label.
  const button = isExpanded ? ' LESS' : `+ ${tests.length - 1} MORE`;
  return (
    <View style={styles.patient}>
      <View style={styles.row}>
        <Text role="heading" aria-level={2} style={styles.title}>
          {title}
        </Text>
        {!!order.displayId && (
          <Text {...generateTestID('orderNumber')} style={styles.text}>
            {`#${order.displayId}`}
          </Text>
        )}
      </View>
      {tests.length > 0 && (
        <View style={styles.box}>
          {(isExpanded ? tests : tests.slice(0, 1)).map(({ itemId, itemName, editOrderID }) => (
            <View key={itemId} style={styles.row}>
              <Text {...generateTestID('bullet')} style={styles.bullet}>
                ⬤
              </Text>
              <Text style={[styles.text, styles.name]}>{itemName}</Text>
              {!!editOrderID && editOrderID === changeId && <Text style={styles.tag}>NEW</Text>}
            </View>
          ))}
          {tests.length > 1 && (
            <Touchable
              {...generateTestID('button-moreTests')}
              aria-expanded={isExpanded}
              accessibilityLabel={`${button.trim()}, ${title}`}
              onPress={() => setExpanded(!isExpanded)}
              style={styles.more}
            >
              <Text style={styles.moreText}>{button}</Text>
            </Touchable>
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  patient: {
    gap: 8,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderTopWidth: 0.5,
    borderTopColor: 'rgba(2, 71, 91, 0.2)',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { ...fonts.IBMPlexSansSemiBold(14), flex: 1, lineHeight: 20, color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansMedium(13), lineHeight: 18, color: colors.SHERPA_BLUE },
  name: { flexShrink: 1 },
  box: { gap: 8, padding: 12, borderRadius: 4, backgroundColor: colors.GRAY_BGK },
  bullet: { fontSize: 6, lineHeight: 18, color: colors.SHERPA_BLUE },
  tag: {
    ...fonts.IBMPlexSansSemiBold(10),
    lineHeight: 14,
    paddingHorizontal: 6,
    borderRadius: 2,
    overflow: 'hidden',
    color: colors.WHITE,
    backgroundColor: colors.APP_GREEN,
  },
  more: { alignSelf: 'flex-end' },
  moreText: { ...fonts.IBMPlexSansBold(12), lineHeight: 18, color: colors.TANGERINE_YELLOW },
});
