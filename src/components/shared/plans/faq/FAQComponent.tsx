/*
 * Shows a card with a heading and a list of questions, each of which opens its answer when
 * pressed. The list keeps the position of the open entry and passes each `FaqEntry` only whether
 * it is open, so opening one closes the other. The source decides for the whole list whether the
 * texts are decoded as plain text or shown as HTML.
 */
import { Fragment, useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Separator } from '@/components/ui/Separator';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Orvana } from '@/config/strings/membership';
import { FaqEntry, type FaqEntryLook } from './FaqEntry';
import type { Question } from './texts';

type FAQComponentProps = FaqEntryLook & {
  /** The questions about the membership, unless others are given. */
  data?: readonly Question[];
  headingText?: string;
  /** Stands before the heading. */
  faqIcon?: ReactNode;
  /** Lab tests bring percent-encoded plain text, everybody else HTML. */
  source?: 'diagnostics';
  containerStyle?: StyleProp<ViewStyle>;
  headingStyle?: StyleProp<TextStyle>;
  headerSeparatorStyle?: StyleProp<ViewStyle>;
  /**
   * Styles the lines between questions, and the one below the heading too unless
   * `headerSeparatorStyle` is given. It replaces the default margin and is not merged with it.
   */
  horizontalLine?: StyleProp<ViewStyle>;
};

/** What people often ask; one answer is open at a time. */
export function FAQComponent(props: FAQComponentProps) {
  const {
    data = Orvana.FAQ,
    headingText = 'FREQUENTLY ASKED QUESTIONS',
    horizontalLine = styles.line,
  } = props;
  const { questionStyle, answerStyle, arrowStyle } = props;
  // The position of the open question, or undefined when all are closed, as at the start. With 0
  // open, a press on 2 sets 2, and another press on 2 sets undefined. It belongs to a position and
  // not to a question, so a changed `data` can leave another entry open.
  const [open, setOpen] = useState<number>();
  return (
    <View style={[styles.card, props.containerStyle]}>
      <View style={styles.head}>
        {props.faqIcon}
        <Text role="heading" aria-level={2} style={[styles.heading, props.headingStyle]}>
          {headingText}
        </Text>
      </View>
      <Separator style={props.headerSeparatorStyle ?? horizontalLine} />
      {data.map((question, at) => (
        <Fragment key={`${at} ${question.faqQuestion}`}>
          {at > 0 && <Separator style={horizontalLine} />}
          <FaqEntry
            question={question}
            isEncoded={props.source === 'diagnostics'}
            isOpen={open === at}
            onPress={() => setOpen(open === at ? undefined : at)}
            {...{ questionStyle, answerStyle, arrowStyle }}
          />
        </Fragment>
      ))}
    </View>
  );
}

/**
 * `flexShrink` lets a long heading wrap beside the icon instead of running out of the row.
 */
const styles = StyleSheet.create({
  card: viewStyles.card(),
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  heading: { ...fonts.IBMPlexSansRegular(14), flexShrink: 1, marginTop: 8, color: colors.SHERPA_BLUE },
  line: { marginVertical: 20 },
});
