/*
 * Draws the urgent conditions on a red card and hands the same words to News as one string. That
 * string is the heading, then the name and description of each condition, joined by full stops:
 * heading, "Stroke" and "Sudden weakness" become "heading. Stroke. Sudden weakness". A missing
 * name or description joins as empty text.
 */
import { StyleSheet, View } from 'react-native';
import { News } from '@/components/ui/News';
import { Text } from '@/components/ui/Text';
import { colors, viewStyles } from '@/components/ui/theme';
import { symptomChecker } from '@/config/strings/symptomChecker';
import type { Condition } from './model';
import { PresentSymptoms } from './PresentSymptoms';
import { texts } from './texts';

/** What cannot wait, with all that is to be said about it: nobody should have to open it. */
export const Emergency = ({ conditions }: { conditions: readonly Condition[] }) => (
  <News
    role="alert"
    says={[
      symptomChecker.emergency,
      ...conditions.flatMap(({ name, description }) => [name, description]),
    ].join('. ')}
    style={styles.card}
  >
    <Text role="heading" aria-level={2} style={[texts.heading, styles.heading]}>
      {symptomChecker.emergency}
    </Text>
    {conditions.map(({ name, description, selectedSymptoms }, at) => (
      <View key={`${at} ${name ?? ''}`}>
        <Text style={texts.name}>{name}</Text>
        <Text style={texts.plain}>{description}</Text>
        <PresentSymptoms symptoms={selectedSymptoms} />
      </View>
    ))}
  </News>
);

/**
 * The keys after the spread win over the same keys of the common card style.
 */
const styles = StyleSheet.create({
  card: {
    ...viewStyles.cardViewStyle,
    gap: 8,
    padding: 16,
    borderWidth: 1,
    borderColor: colors.DEEP_RED,
    backgroundColor: colors.LIGHT_RED,
  },
  heading: { color: colors.DEEP_RED },
});
