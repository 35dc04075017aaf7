/*
 * Shows the questions about a package in a card, each opening and closing on a press. Every entry
 * keeps its own state, so several answers can be open at once. Without questions only the heading
 * is left.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FaqEntry } from '@/components/shared/plans/faq/FaqEntry';
import { SectionHeader } from '@/components/ui/SectionHeader';
import { viewStyles } from '@/components/ui/theme';
import type { PackageQuestion } from '../types';

const TITLE = 'FREQUENTLY ASKED QUESTIONS';

/** What people often ask about a package. */
export function ConsultPackageFAQ({ faq }: { faq?: readonly PackageQuestion[] | null }) {
  return (
    <View style={styles.card}>
      <SectionHeader leftText={TITLE} isInside style={styles.title} />
      {faq?.map((entry, index) => (
        <Entry key={index} entry={entry} />
      ))}
    </View>
  );
}

function Entry({ entry }: { entry: PackageQuestion }) {
  const [isOpen, setIsOpen] = useState(false);
  // The names of the catalogue come first. Only null or undefined gives way to the other pair, so
  // an empty FaqQuestion stays empty.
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
  card: viewStyles.pageCard,
  title: { marginBottom: 12 },
  entry: { marginBottom: 12 },
});
