/*
 * Asks for a rating of the person who collects the sample: stars, then reasons that fit the stars,
 * then a comment where `takesComment` allows one. It holds no state; every press or keystroke
 * builds a new feedback object and hands it to `onChange`, and the parent passes it back as
 * `feedback`. The stars lead, since they decide which reasons are offered.
 */
import { StyleSheet, View } from 'react-native';
import { CachedImage } from '@/components/ui/CachedImage';
import { UserOutline } from '@/components/ui/icons/UserOutline';
import { SectionName } from '@/components/ui/SectionName';
import { Text } from '@/components/ui/Text';
import { TextInputComponent } from '@/components/ui/TextInputComponent';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { diagnostics } from '@/config/strings/labTests';
import { orders } from '@/config/strings/pharmacyOrders';
import { getReasonList } from '@/helpers/labTests/ratings';
import { generateTestID } from '@/helpers/testId';
import { capitalizeWords } from '@/helpers/text';
import type { OrderToRate } from './loads';
import { takesComment, toggled, type CollectorFeedback } from './model';
import { StarRow } from './StarRow';

const HINT = 'Write your Feedback Here';

type CollectorSectionProps = {
  /**
   * Without a name the line about the person is left out and the rating still works. Without a
   * picture an icon takes its place.
   */
  collector: OrderToRate['collector'];
  feedback: CollectorFeedback;
  /**
   * Receives the complete feedback, not just the changed part, so the parent can store it as it
   * is.
   */
  onChange: (feedback: CollectorFeedback) => void;
};

export function CollectorSection({ collector, feedback, onChange }: CollectorSectionProps) {
  const { name, profilePic } = collector;
  const { stars, reasons, comment } = feedback;
  // New stars clear the reasons and the comment, because the list of reasons depends on the stars.
  // With 2 stars, a ticked reason and some text, choosing 4 gives 4 stars, no reasons and an empty
  // comment. Otherwise a reason from the old list could stay chosen with no box left to untick it.
  return (
    <View style={styles.section}>
      <SectionName leftText={diagnostics.rateYourAgentText} isInside />
      {!!name && (
        <View style={styles.person}>
          {profilePic ? (
            <CachedImage source={{ uri: profilePic }} resizeMode="cover" style={styles.photo} />
          ) : (
            <UserOutline style={styles.photo} />
          )}
          <Text style={styles.text}>{`${diagnostics.agent} • ${capitalizeWords(name)}`}</Text>
        </View>
      )}
      <Text style={styles.text}>{orders.ratingDetailHeader}</Text>
      <StarRow stars={stars} onChoose={(chosen) => onChange({ stars: chosen, reasons: [], comment: '' })} />
      <View style={styles.reasons}>
        {getReasonList(stars).map(({ title }) => {
          // The title is all that identifies a reason, here and as the React key, so titles must
          // differ within one list.
          const isChosen = reasons.includes(title);
          // Ticking a reason replaces `reasons` alone; stars and comment are carried over, so text
          // already written stays in the feedback even if the input is not drawn for the new
          // reasons.
          return (
            <Touchable
              key={title}
              {...generateTestID('button-reason')}
              accessibilityLabel={title}
              role="checkbox"
              aria-checked={isChosen}
              onPress={() => onChange({ ...feedback, reasons: toggled(reasons, title) })}
              style={[styles.reason, isChosen && styles.chosen]}
            >
              <Text style={[styles.reasonText, isChosen && styles.chosenText]}>{title}</Text>
            </Touchable>
          );
        })}
      </View>
      {takesComment(feedback) && (
        <TextInputComponent
          placeholder={HINT}
          multiline
          value={comment}
          onChangeText={(text) => onChange({ ...feedback, comment: text })}
          textInputprops={{ testID: 'textInput-feedback' }}
        />
      )}
    </View>
  );
}

/**
 * `chosen` and `chosenText` only override colours and must come after the base style in the
 * arrays, where the later entry wins. The radii are half the heights: 16 of 32 makes the photo
 * round, 18 of 36 gives a one-line reason fully rounded ends.
 */
const styles = StyleSheet.create({
  section: { gap: 16, paddingHorizontal: 20, paddingVertical: 16 },
  person: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  photo: { width: 32, height: 32, borderRadius: 16 },
  text: { ...fonts.IBMPlexSansMedium(14), flexShrink: 1, lineHeight: 20, color: colors.SHERPA_BLUE },
  reasons: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  reason: {
    justifyContent: 'center',
    minHeight: 36,
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderWidth: 1,
    borderRadius: 18,
    borderColor: colors.APP_GREEN,
    backgroundColor: colors.WHITE,
  },
  chosen: { backgroundColor: colors.APP_GREEN },
  reasonText: { ...fonts.IBMPlexSansMedium(12), lineHeight: 18, color: colors.SHERPA_BLUE },
  chosenText: { color: colors.WHITE },
});
