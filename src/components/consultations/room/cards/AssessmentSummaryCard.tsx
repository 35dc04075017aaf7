/*
 * Draws a card from the answers that a chat message carries as its text, or nothing when none can
 * be read from it. The fixed answers come first, then one block for each symptom. Age, height and
 * weight keep their label even when the value is missing, while the other single answers drop
 * their whole row.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { common } from '@/config/strings/common';
import type { ChatMessage } from '../protocol';
import { assessmentIn } from './model';

/** What the patient has answered before the consultation. */
export function AssessmentSummaryCard({ record }: { record: ChatMessage }) {
  const assessment = assessmentIn(record.message);
  if (!assessment) return null;
  // The fixed answers may be missing and are checked below, but `dynamicQuestions` must be a list,
  // since it is mapped unchecked. Each detail of a symptom puts its values on lines of their own:
  // two values "a" and "b" become "\n• a\n• b", and anything but a list leaves the label alone.
  const { staticQuestions: known, dynamicQuestions } = assessment;
  return (
    <View style={styles.card}>
      <Text style={styles.heading}>{common.assessmentSummary}</Text>
      {known && (
        <>
          <SymptomRow label="Age: " value={known.age ?? ''} />
          <SymptomRow label="Height: " value={known.Height ?? ''} />
          <SymptomRow label="Weight: " value={known.Weight ?? ''} />
          <Given label="Medicine Allergies: " value={known.medicineAllergies} />
          <Given label="Food Allergies: " value={known.foodAllergies} />
        </>
      )}
      {dynamicQuestions.map(({ symptom = '', since, severity, howOften, details }, index) => (
        <Fragment key={index}>
          <Text style={styles.symptom}>{symptom}</Text>
          <Given label="Duration: " value={since} />
          <Given label="Severity: " value={severity} />
          <Given label="HowOften: " value={howOften} />
          {Object.entries(details ?? {}).map(([name, values]) => (
            <SymptomRow
              key={name}
              label={`${name}: `}
              value={Array.isArray(values) ? values.map((value) => `\n• ${value}`).join('') : ''}
            />
          ))}
        </Fragment>
      ))}
    </View>
  );
}

type RowProps = { label: string; value?: string | number | null };

/**
 * Label and value share one text, so a long value wraps beneath its label instead of forming a
 * second column.
 */
const SymptomRow = ({ label, value }: RowProps) => (
  <Text style={styles.row}>
    <Text style={styles.label}>{label}</Text>
    {value}
  </Text>
);

/**
 * Tests for truth, so a number 0 hides the row just as null or an empty text does.
 */
const Given = ({ label, value }: RowProps) => (value ? <SymptomRow label={label} value={value} /> : null);

const styles = StyleSheet.create({
  card: {
    maxWidth: 300,
    marginLeft: 20,
    gap: 6,
    borderWidth: 1,
    borderColor: colors.SEPARATOR_LINE,
    borderRadius: 10,
    padding: 14,
    backgroundColor: colors.WHITE,
  },
  heading: { ...fonts.IBMPlexSansSemiBold(15), color: colors.LIGHT_BLUE },
  symptom: {
    ...fonts.IBMPlexSansSemiBold(14),
    borderRadius: 5,
    paddingHorizontal: 8,
    paddingVertical: 4,
    color: colors.LIGHT_BLUE,
    backgroundColor: colors.CARD_BG,
  },
  row: { ...fonts.IBMPlexSansRegular(14), lineHeight: 20, color: colors.LIGHT_BLUE },
  label: fonts.IBMPlexSansBold(14),
});
