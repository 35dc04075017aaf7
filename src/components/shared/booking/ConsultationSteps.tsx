/*
 * Explains a consultation as a numbered list of steps joined by a dashed line, followed by a row
 * that opens the guideline. The content comes from the constant `steps`; the component draws it
 * and drops the last step when no medicines are ordered. Its only state is whether the guideline
 * is shown.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pdf } from '@/components/ui/icons/Pdf';
import { RightArrowBlue } from '@/components/ui/icons/RightArrowBlue';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { consultPayment } from '@/config/strings/appointments';
import { medicine_homepage } from '@/config/strings/pharmacy';
import { generateTestID } from '@/helpers/testId';
import { ConsultationGuideline } from './invoice/ConsultationGuideline';

/**
 * The order step must stay last, since a false `hasOrders` cuts off the last entry. `line` is the
 * least height of the explanation, and thereby of the dashed line on its left edge; longer text
 * stretches both. The last step has no text and so no line leading on from it. Titles serve as
 * keys and have to differ.
 */
const steps = [
  {
    title: consultPayment.beforeConsultation,
    text: consultPayment.stepOne,
    more: consultPayment.stepOneSubheading,
    line: 56,
  },
  { title: consultPayment.consultation, text: consultPayment.stepTwo, line: 56 },
  { title: consultPayment.postConsultation, text: consultPayment.stepThree, line: 30 },
  { title: medicine_homepage.orderMedicineText },
];

/** What happens before, during and after the consultation. `hasOrders`: medicines are ordered afterwards. */
export function ConsultationSteps({ hasOrders = true }: { hasOrders?: boolean }) {
  // The guideline is mounted only while this is true, so closing it removes it altogether.
  const [isGuidelineShown, setGuidelineShown] = useState(false);
  // `!!text` keeps an empty string from being rendered straight into the `View`, where React
  // Native accepts text only within `Text`.
  return (
    <View style={styles.card}>
      <Text role="heading" aria-level={2} style={styles.heading}>
        {consultPayment.knowConsultation}
      </Text>
      <Text style={styles.text}>{consultPayment.receiveCallText}</Text>
      <View style={styles.steps}>
        {(hasOrders ? steps : steps.slice(0, -1)).map(({ title, text, more, line }, index) => (
          <View key={title}>
            <View style={styles.head}>
              <View style={styles.dot}>
                <Text {...generateTestID(String(index + 1))} style={styles.number}>
                  {index + 1}
                </Text>
              </View>
              <Text style={styles.label}>{title}</Text>
            </View>
            {!!text && (
              <Text {...generateTestID(text)} style={[styles.text, styles.explanation, { minHeight: line }]}>
                {text}
                {!!more && <Text style={[styles.faded, styles.more]}>{more}</Text>}
              </Text>
            )}
          </View>
        ))}
      </View>
      <Text style={styles.text}>{consultPayment.detailedGuidelines}</Text>
      <Touchable
        {...generateTestID('button-guidelines')}
        onPress={() => setGuidelineShown(true)}
        style={styles.row}
      >
        <Pdf />
        <Text {...generateTestID(consultPayment.viewGuideline)} style={[styles.text, styles.link]}>
          {consultPayment.viewGuideline}
          <Text style={styles.faded}>{consultPayment.download}</Text>
        </Text>
        <RightArrowBlue size="sm" />
      </Touchable>
      {isGuidelineShown && <ConsultationGuideline onClose={() => setGuidelineShown(false)} />}
    </View>
  );
}

/**
 * Diameter of the numbered dot, from which the dashed line is placed. Half of it, 10, puts the
 * line under the middle of the dot. The explanation then starts at 10 + 1 + 17 = 28, which is
 * margin, line and padding. That equals the dot of 20 plus the gap of 8 in `head`, so a changed
 * gap also needs a change to the 7 in `explanation`.
 */
const DOT = 20;

const styles = StyleSheet.create({
  card: { ...viewStyles.frame, gap: 10, padding: 16 },
  heading: { ...fonts.IBMPlexSansSemiBold(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansMedium(12), lineHeight: 17, color: colors.SHERPA_BLUE },
  faded: { color: colors.SLATE_GRAY },
  more: { fontSize: 11 },
  steps: { gap: 2 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  dot: {
    alignItems: 'center',
    justifyContent: 'center',
    width: DOT,
    height: DOT,
    borderRadius: DOT / 2,
    backgroundColor: colors.SHERPA_BLUE,
  },
  number: { ...fonts.IBMPlexSansBold(11), lineHeight: 14, color: colors.WHITE },
  label: {
    ...fonts.IBMPlexSansSemiBold(12),
    flexShrink: 1,
    lineHeight: 17,
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 12,
    overflow: 'hidden',
    color: colors.SHERPA_BLUE,
    backgroundColor: colors.APP_OFF_BACKGROUND,
  },
  explanation: {
    marginLeft: DOT / 2,
    paddingTop: 2,
    // With the line itself it begins where the label does.
    paddingLeft: DOT / 2 + 7,
    borderLeftWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.SHERPA_BLUE,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  link: { flex: 1 },
});
