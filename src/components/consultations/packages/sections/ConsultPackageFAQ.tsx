import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FaqEntry } from '@/components/shared/plans/faq/FaqEntry';
import { Separator } from '@/components/ui/Separator';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { generateTestID } from '@/helpers/testId';
import type { PackageQuestion } from '../types';

const TITLE = 'FREQUENTLY ASKED QUESTIONS';

/** What people often ask about a package. */
export function ConsultPackageFAQ({ faq }: { faq?: readonly PackageQuestion[] | null }) {
  if (!faq?.length) return null;
  return (
    <View style={styles.card}>
      <Text {...generateTestID(TITLE)} role="heading" aria-level={2} style={styles.title}>
        {TITLE}
      </Text>
      <Separator style={styles.line} />
      {faq.map((entry, index) => (
        <Entry key={index} entry={entry} />
      ))}
    </View>
  );
}

function Entry({ entry }: { entry: PackageQuestion }) {
  const [isOpen, setIsOpen] = useState(false);
  const question = {
    faqQuestion: entry.FaqQuestion ?? entry.question,
    faqAnswer: entry.FaqAnswer ?? entry.answer,
  };
  return (
    <View style={styles.entry}>
      <FaqEntry question={question} isEncoded={false} isOpen={isOpen} onPress={() => setIsOpen(!isOpen)} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, marginHorizontal: 20, marginVertical: 8, padding: 16 },
  title: { ...fonts.IBMPlexSansSemiBold(14), color: colors.SHERPA_BLUE },
  line: { marginVertical: 12 },
  entry: { marginBottom: 12 },
});
