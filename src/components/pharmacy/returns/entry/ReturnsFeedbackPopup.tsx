/*
 * Draws the feedback sheet in two stages: at first only the stars and a disabled submit button,
 * and after a star is pressed also a face, a label, the reasons on offer and a comment field. The
 * choices live in `useReturnsFeedback`; the look of each rating comes from `ratings`. A press on a
 * star or a reason goes to the hook, and the new state comes back to recolour the stars and chips.
 * The sheet doesn't close itself: the hook does that through `setShowFeedbackPopup` once the
 * feedback is stored.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/shared/orders/medicines/Button';
import { FormScrollView } from '@/components/ui/FormScrollView';
import { Spinner } from '@/components/ui/Spinner';
import { Text, TextInput } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { common } from '@/config/strings/common';
import { generateTestID } from '@/helpers/testId';
import { ifKnown } from '@/helpers/text';
import { ratings, stars } from './ratings';
import { useReturnsFeedback, type ReturnsFeedbackPopupProps } from './useReturnsFeedback';

/**
 * The field stops taking characters at this length, so what the user types reaches the hook
 * already within it.
 */
const LONGEST_COMMENT = 200;

/** Asks how the return of an order went. */
export function ReturnsFeedbackPopup(props: ReturnsFeedbackPopupProps) {
  const { rating, reasons, isSaving, ...feedback } = useReturnsFeedback(props);
  // Undefined until a star is pressed, which hides the face, label, reasons and comment. The
  // shortcut works because ratings run from 1 to 3 and so are never a falsy 0.
  const chosen = rating && ratings[rating];
  const question = `${common.rate_your_experience_for_returns}${ifKnown` #${props.orderDetails.orderAutoId}`}.`;
  return (
    <View style={styles.panel}>
      <FormScrollView bounces={false} style={styles.scroll} contentContainerStyle={styles.content}>
        <Text role="heading" aria-level={2} style={styles.title}>
          {common.thank_you_velorahub}
        </Text>
        <Text style={styles.text}>{question}</Text>
        <Text style={styles.text}>{common.we_value_feedback}</Text>
        <View role="radiogroup" accessibilityLabel="Rating" style={styles.stars}>
          {stars.map((star) => {
            // Stars up to the chosen one take the icon of the rating, not an icon of their own,
            // and the rest stay grey. With a rating of 2, stars 1 and 2 are yellow and star 3 is
            // grey; with no rating, all three are grey.
            const Star = ratings[rating && star <= rating ? rating : 'none'].Star;
            return (
              <Touchable
                key={star}
                {...generateTestID(`button-star${star}`)}
                role="radio"
                aria-checked={rating === star}
                accessibilityLabel={`${star} of 3, ${ratings[star].label}`}
                onPress={() => feedback.rate(star)}
              >
                <Star style={styles.star} />
              </Touchable>
            );
          })}
        </View>
        {chosen && (
          <>
            <chosen.Face />
            <Text {...generateTestID('rating')} style={[styles.label, { color: chosen.color }]}>
              {chosen.label}
            </Text>
            {feedback.offered.map((reason) => {
              // Reasons are compared by their text, which also serves as key and test ID, so the
              // texts offered for one rating have to differ from each other.
              const isChosen = reasons.includes(reason);
              return (
                <Touchable
                  key={reason}
                  {...generateTestID(`button-${reason}`)}
                  role="checkbox"
                  aria-checked={isChosen}
                  onPress={() => feedback.toggle(reason)}
                  style={[styles.chip, isChosen && { backgroundColor: chosen.chip }]}
                >
                  <Text style={styles.chipText}>{reason}</Text>
                </Touchable>
              );
            })}
            <TextInput
              {...generateTestID('textInput-feedback')}
              accessibilityLabel={common.write_feedback}
              placeholder={common.write_feedback}
              placeholderTextColor={colors.placeholderTextColor}
              maxLength={LONGEST_COMMENT}
              value={feedback.comment}
              onChangeText={feedback.setComment}
              style={styles.field}
            />
          </>
        )}
        <Button
          title={common.submit_feedback}
          disabled={!rating}
          disabledStyle={styles.off}
          onPress={feedback.submit}
          style={styles.submit}
        />
      </FormScrollView>
      <Spinner visible={isSaving} />
    </View>
  );
}

/**
 * The panel may shrink and the scroll area doesn't grow, so a short form keeps the sheet low and a
 * long one scrolls within the space there is. `content` centres its children, hence `alignSelf:
 * 'stretch'` on the button, which lets it span the width less its margins.
 */
const styles = StyleSheet.create({
  panel: {
    ...viewStyles.sheet,
    flexShrink: 1,
    overflow: 'hidden',
  },
  scroll: { flexGrow: 0 },
  content: { alignItems: 'center', gap: 8, paddingVertical: 20 },
  title: {
    ...fonts.IBMPlexSansSemiBold(16),
    marginHorizontal: 20,
    color: colors.SHERPA_BLUE,
    textAlign: 'center',
  },
  text: {
    ...fonts.IBMPlexSansMedium(13),
    marginHorizontal: 20,
    lineHeight: 19,
    color: colors.SHERPA_BLUE,
    textAlign: 'center',
  },
  stars: { flexDirection: 'row', gap: 24, marginVertical: 12 },
  star: { width: 32, height: 32 },
  label: { ...fonts.IBMPlexSansBold(14) },
  chip: {
    width: '70%',
    paddingVertical: 10,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.BORDER_COLOR,
    backgroundColor: colors.WHITE,
  },
  chipText: { ...fonts.IBMPlexSansMedium(13), color: colors.SHERPA_BLUE, textAlign: 'center' },
  field: {
    ...fonts.IBMPlexSansMedium(14),
    width: '70%',
    minHeight: 44,
    color: colors.SHERPA_BLUE,
    textAlign: 'center',
    borderBottomWidth: 2,
    borderColor: colors.CONSULT_SUCCESS_TEXT,
  },
  submit: { alignSelf: 'stretch', width: 'auto', marginTop: 12, marginHorizontal: 20 },
  off: { opacity: 0.65, backgroundColor: colors.BUTTON_ORANGE_NEW },
});
