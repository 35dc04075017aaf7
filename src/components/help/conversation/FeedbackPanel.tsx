/*
 * Asks for a yes or no on the enquiry and, once one is chosen, for a comment, and holds the thanks
 * that match the score. The score, the text and the sending state belong to the feedback object
 * passed in, so a press on a thumb changes that object and the panel renders anew from it.
 * Skipping is left to the caller through onSkip.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { ThumbsDownSelected } from '@/components/ui/icons/ThumbsDownSelected';
import { ThumbsDownUnSelected } from '@/components/ui/icons/ThumbsDownUnSelected';
import { ThumbsUpSelected } from '@/components/ui/icons/ThumbsUpSelected';
import { ThumbsUpUnSelected } from '@/components/ui/icons/ThumbsUpUnSelected';
import { News } from '@/components/ui/News';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { TextInputComponent } from '@/components/ui/TextInputComponent';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { common } from '@/config/strings/common';
import { generateTestID } from '@/helpers/testId';
import type { Feedback, Score } from './useFeedback';

/**
 * Serves both as the limit of the field and as the second number of the counter, so 12 typed
 * characters read 12 / 280.
 */
const LONGEST = 280;

/**
 * Both scores are truthy, -1 included, so a No opens the comment field just as a Yes does. The
 * const assertion keeps them as the literals 1 and -1 instead of plain numbers.
 */
const thumbs = [
  { score: 1, name: common.yes, Chosen: ThumbsUpSelected, Other: ThumbsUpUnSelected },
  { score: -1, name: common.no, Chosen: ThumbsDownSelected, Other: ThumbsDownUnSelected },
] as const;

/** Asks whether the enquiry was answered, in place of the next message. */
export function FeedbackPanel({ feedback, onSkip }: { feedback: Feedback; onSkip: () => void }) {
  const { score, text } = feedback;
  // As long as no score is chosen, the panel offers to skip; afterwards the field and the submit
  // button take that place. The counter stays away while the text is empty, and submitting needs
  // no text, since only a running submission disables the button.
  return (
    <View style={styles.panel}>
      <Text role="heading" aria-level={2} style={styles.title}>
        {common.help_feedback_title}
      </Text>
      <View role="radiogroup" accessibilityLabel={common.help_feedback_title} style={styles.thumbs}>
        {thumbs.map(({ score: own, name, Chosen, Other }) => {
          // The name needs its capital letter, as JSX takes a lower-case tag for a built-in
          // element. With no score chosen yet, neither thumb matches and both are drawn
          // unselected.
          const Thumb = own === score ? Chosen : Other;
          return (
            <Touchable
              key={name}
              {...generateTestID(`button-${name}`)}
              role="radio"
              aria-checked={own === score}
              onPress={() => feedback.setScore(own)}
              style={styles.thumb}
            >
              <Thumb resizeMode="contain" style={styles.icon} />
              <Text style={styles.name}>{name}</Text>
            </Touchable>
          );
        })}
      </View>
      {score ? (
        <>
          <TextInputComponent
            placeholder={common.write_feedback_placeholder}
            value={text}
            onChangeText={feedback.setText}
            multiline
            autoCorrect={false}
            maxLength={LONGEST}
            inputStyle={styles.field}
          />
          {text !== '' && <Text style={styles.count}>{`${text.length} / ${LONGEST}`}</Text>}
          <Button title={common.submit_feedback} disabled={feedback.isSending} onPress={feedback.submit} />
        </>
      ) : (
        <TextButton title={common.skip_feedback} testID="skipFeedback" onPress={onSkip} style={styles.skip} />
      )}
    </View>
  );
}

/**
 * Only a score of 1 gets the positive message; any other value falls to the negative one.
 */
export const Thanks = ({ score }: { score: Score }) => (
  <News role="status" style={[styles.panel, styles.thanks]}>
    <Text style={styles.title}>{common.thank_you_for_your_feedback}</Text>
    <Text style={styles.name}>
      {score === 1 ? common.positive_feedback_message : common.negative_feedback_message}
    </Text>
  </News>
);

/**
 * The panel style is shared with the thanks, whose own style comes later in the array and so
 * replaces the white background with green.
 */
const styles = StyleSheet.create({
  panel: { paddingHorizontal: 20, paddingVertical: 16, backgroundColor: colors.WHITE },
  thanks: { alignItems: 'center', gap: 4, backgroundColor: colors.LIGHT_GREEN_BG },
  title: { ...fonts.IBMPlexSansSemiBold(15), textAlign: 'center', color: colors.SHERPA_BLUE },
  thumbs: { flexDirection: 'row', justifyContent: 'center', gap: 40, marginTop: 12 },
  thumb: { alignItems: 'center', gap: 4 },
  icon: { width: 36, height: 36 },
  name: { ...fonts.IBMPlexSansMedium(13), lineHeight: 19, textAlign: 'center', color: colors.SHERPA_BLUE },
  field: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20 },
  count: {
    ...fonts.IBMPlexSansRegular(11),
    marginBottom: 8,
    textAlign: 'right',
    color: colors.TEXT_LIGHT_BLUE,
  },
  skip: { alignSelf: 'center', marginTop: 8, paddingVertical: 8 },
});
