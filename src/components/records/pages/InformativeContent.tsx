/*
 * Draws a page out of its route parameters alone: a title, a description and a list of questions
 * that unfold. The parameters go straight from the route into the scroll view, where a missing or
 * empty title or description takes up no space. Every question is drawn by an Entry that holds its
 * own open state, so opening one leaves the others as they are.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CachedImage } from '@/components/ui/CachedImage';
import { Header } from '@/components/ui/Header';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { CollapseCard } from '../parts/CollapseCard';

type Question = { faqQuestion?: string; faqAnswer?: string; faqImg?: string };

export type InformativeContentParams = {
  title?: string;
  desc?: string;
  relatedFAQ?: readonly Question[];
  /**
   * Runs in addition to the way back, not in place of it.
   */
  onPressBack?: () => void;
};

/** Explains one value of a test report. */
export function InformativeContent() {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<{ Page: InformativeContentParams | undefined }>>();
  // A route opened without parameters yields undefined here; the empty object lets the
  // destructuring go on, and the empty list lets the questions be mapped without a check.
  const { title, desc, relatedFAQ = [], onPressBack } = params ?? {};
  return (
    <View style={viewStyles.container}>
      <Header
        leftIcon="backArrow"
        onPressLeftIcon={() => {
          // The callback comes first, while the page is still in place, and the way back follows
          // whether or not one was given.
          onPressBack?.();
          navigation.goBack();
        }}
        title="INFORMATION CONTENT"
      />
      <ScrollView bounces={false} contentContainerStyle={styles.page}>
        {!!title && (
          <Text numberOfLines={2} style={styles.title}>
            {title}
          </Text>
        )}
        {!!desc && <Text style={styles.text}>{desc}</Text>}
        {relatedFAQ.map((question, at) => (
          <Entry key={`${at} ${question.faqQuestion}`} {...question} />
        ))}
      </ScrollView>
    </View>
  );
}

function Entry({ faqQuestion, faqAnswer, faqImg }: Question) {
  // The hook stands above the early return because React needs the same hooks in the same order on
  // each render.
  const [isOpen, setIsOpen] = useState(false);
  // The question is both the heading and what is tapped, so an answer without one is left out.
  if (!faqQuestion) return null;
  return (
    <CollapseCard
      heading={faqQuestion}
      collapse={isOpen}
      onPress={setIsOpen}
      labelViewStyle={styles.question}
    >
      <View style={styles.answer}>
        {!!faqImg && <CachedImage source={{ uri: faqImg }} resizeMode="contain" style={styles.picture} />}
        <Text style={styles.text}>{faqAnswer}</Text>
      </View>
    </CollapseCard>
  );
}

const styles = StyleSheet.create({
  page: { padding: 20, paddingBottom: 40 },
  title: { ...fonts.IBMPlexSansSemiBold(20), marginBottom: 8, lineHeight: 26, color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansRegular(14), lineHeight: 21, color: colors.SHERPA_BLUE },
  question: { marginHorizontal: 0, marginTop: 12 },
  answer: { ...viewStyles.cardViewStyle, gap: 12, marginVertical: 12, padding: 16 },
  picture: { height: 200 },
});
