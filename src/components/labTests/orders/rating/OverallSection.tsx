/*
 * Asks with a row of faces how the whole order went and, once a face is chosen, why. It keeps no
 * state: the feedback comes in from the form, and both the faces and the reason field hand back a
 * whole new feedback object through the same onChange.
 */
import { StyleSheet, View } from 'react-native';
import { SectionName } from '@/components/ui/SectionName';
import { Separator } from '@/components/ui/Separator';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { AppConfig } from '@/config/AppConfig';
import { diagnostics } from '@/config/strings/labTests';
import { DiagRatingSmilyView } from '../ratingRequest/DiagRatingSmilyView';
import type { OverallFeedback } from './model';
import { ReasonField } from './ReasonField';

type OverallSectionProps = { feedback: OverallFeedback; onChange: (feedback: OverallFeedback) => void };

export function OverallSection({ feedback, onChange }: OverallSectionProps) {
  const { rating } = feedback;
  // Undefined until a rating is chosen, which keeps the question hidden. Each rating looks up its
  // own options, so a press on a face also empties the reason: one picked for POOR must not go out
  // with GOOD.
  const asked = rating && AppConfig.Configuration.DIAGNOSTICS_FEEDBACK_DATA[rating];
  return (
    <View style={styles.section}>
      <SectionName leftText={diagnostics.csatOrderHeading} isInside />
      <DiagRatingSmilyView
        status={rating}
        onStatusChange={(chosen) => onChange({ ...feedback, rating: chosen, reason: '' })}
        style={styles.faces}
      />
      {asked && (
        <>
          <Separator />
          <Text style={styles.question}>{asked.question}</Text>
          <ReasonField options={asked.options} feedback={feedback} onChange={onChange} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 16, paddingHorizontal: 20, paddingVertical: 16 },
  faces: { alignSelf: 'center', marginHorizontal: 0 },
  question: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.SHERPA_BLUE },
});
