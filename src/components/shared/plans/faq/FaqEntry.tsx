/*
 * Shows one question as a pressable row, and its answer below while it is open. The entry keeps no
 * state: whether it is open comes from the parent, and a press is only passed on. `isEncoded`
 * settles for both texts whether they are decoded, and whether the answer is drawn as plain text
 * or HTML.
 */
import { StyleSheet, useWindowDimensions, View, type StyleProp, type TextStyle } from 'react-native';
import { HtmlText, lightFace } from '@/components/ui/HtmlText';
import { ArrowRight } from '@/components/ui/icons/ArrowRight';
import type { IconProps } from '@/components/ui/icons/IconBase';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { decoded, type Question } from './texts';

/**
 * The looks that a host may change. `FAQComponent` takes them as props of its own and hands them
 * on to each entry.
 */
export type FaqEntryLook = {
  questionStyle?: StyleProp<TextStyle>;
  /** The style of answers in plain text; HTML has styles of its own. */
  answerStyle?: StyleProp<TextStyle>;
  arrowStyle?: IconProps['style'];
};

type FaqEntryProps = FaqEntryLook & {
  question: Question;
  /** Its texts are percent-encoded and plain. */
  isEncoded: boolean;
  isOpen: boolean;
  onPress: () => void;
};

/** A question, with its answer while it is open. */
export function FaqEntry({ question, isEncoded, isOpen, onPress, ...look }: FaqEntryProps) {
  // A missing question becomes an empty title; `decoded` sees to that itself. The title also makes
  // the test id, so it is the decoded text that appears there.
  const title = isEncoded ? decoded(question.faqQuestion) : (question.faqQuestion ?? '');
  return (
    <>
      <Touchable
        {...generateTestID(`button-${title}`)}
        aria-expanded={isOpen}
        onPress={onPress}
        style={styles.row}
      >
        <Text style={[styles.question, look.questionStyle]}>{title}</Text>
        <ArrowRight style={[{ transform: [{ rotate: isOpen ? '270deg' : '90deg' }] }, look.arrowStyle]} />
      </Touchable>
      {isOpen && <Answer text={question.faqAnswer ?? ''} isEncoded={isEncoded} style={look.answerStyle} />}
    </>
  );
}

type AnswerProps = { text: string; isEncoded: boolean; style: FaqEntryLook['answerStyle'] };

/**
 * Draws plain text, HTML or nothing. An empty answer leaves no gap, because the margin belongs to
 * what is drawn.
 */
function Answer({ text, isEncoded, style }: AnswerProps) {
  // The hook follows the window, so HTML is laid out anew when the device is turned.
  const { width } = useWindowDimensions();
  // False for HTML, and an empty string when nothing but blanks remains; both skip the next line.
  // For example, `50%25 off ` becomes `50% off`.
  const plain = isEncoded && decoded(text).trim();
  if (plain) return <Text style={[styles.answer, style]}>{plain}</Text>;
  // Encoded text that proved empty must stop here, or it would be handed to the HTML renderer.
  if (isEncoded || !text) return null;
  return (
    <View style={styles.html}>
      <HtmlText html={text} contentWidth={width - 2 * MARGINS} baseStyle={html} />
    </View>
  );
}

// Margin and padding of the card around the answer: HTML has to be told its width.
const MARGINS = 36;
/**
 * A window 360 wide leaves 360 - 2 * 36 = 288 for HTML in this style. It repeats the size, line
 * height and colour of plain answers, so a change to one belongs in the other too.
 */
const html = { fontFamily: lightFace, fontSize: 12, lineHeight: 18, color: colors.SHERPA_BLUE };

/**
 * The question takes 80% of the row, so a long one wraps and leaves room for the arrow.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  question: { ...fonts.IBMPlexSansMedium(14), width: '80%', lineHeight: 20, color: colors.SHERPA_BLUE },
  answer: { ...fonts.IBMPlexSansLight(12), marginTop: 10, lineHeight: 18, color: colors.SHERPA_BLUE },
  html: { marginTop: 10 },
});
