/*
 * Lists questions that unfold their answers when pressed. The only state is the list of open
 * positions, which single presses and 'Expand all' both change and from which each entry reads
 * whether to show its answer. The medicine's name goes through `withName` together with each
 * question and answer before it is shown.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { MedicineOverview } from '@/common/pharmacyTypes';
import { ArrowRight } from '@/components/ui/icons/ArrowRight';
import { Separator } from '@/components/ui/Separator';
import { SectionName } from '@/components/ui/SectionName';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { withName } from './texts';

type FaqComponentProps = {
  /**
   * An empty list would still draw the section's heading, so `PharmaMedicineInfo` renders this
   * only when there are entries.
   */
  faqs: NonNullable<MedicineOverview['CompositionContentFAQs']>;
  name: string;
};

/** What people ask about a medicine. */
export function FaqComponent({ faqs, name }: FaqComponentProps) {
  // Positions in `faqs`, in the order of opening. Several entries can be open at once.
  const [open, setOpen] = useState<readonly number[]>([]);
  // Makes a new array each time, as React skips the update when it gets the same one back. With
  // [0, 2] open, pressing 2 leaves [0], and pressing 1 gives [0, 2, 1].
  const toggle = (at: number) =>
    setOpen(open.includes(at) ? open.filter((other) => other !== at) : [...open, at]);

  // The question serves as the key, so questions must differ within one list. 'Expand all'
  // replaces the state with every position and does not toggle; entries are then closed one by
  // one.
  return (
    <View style={styles.section}>
      <SectionName
        leftText="FAQs"
        rightText="Expand all"
        onPressRightText={() => setOpen(faqs.map((_, at) => at))}
        isInside
      />
      {faqs.map(({ field_question: question, field_answer: answer }, at) => (
        <View key={question} style={styles.entry}>
          {at > 0 && <Separator />}
          <Touchable
            {...generateTestID(`button-question-${at}`)}
            aria-expanded={open.includes(at)}
            onPress={() => toggle(at)}
            style={styles.entry}
          >
            <View style={styles.row}>
              <Text style={styles.question}>{withName(question, name)}</Text>
              <ArrowRight style={styles.arrow} />
            </View>
            {open.includes(at) && <Text style={styles.text}>{withName(answer, name)}</Text>}
          </Touchable>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 10 },
  entry: { gap: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  question: { ...fonts.IBMPlexSansMedium(14), flex: 1, lineHeight: 20, color: colors.SHERPA_BLUE },
  arrow: { width: 20, height: 20, resizeMode: 'contain', transform: [{ rotate: '90deg' }] },
  text: { ...fonts.IBMPlexSansRegular(14), lineHeight: 20, color: colors.SHERPA_BLUE },
});
