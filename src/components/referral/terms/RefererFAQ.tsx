/*
 * Shows the referral questions as a list in which a tap unfolds the answer below a question. The
 * questions come from `useReferralContent`, and the one piece of state is the id of the open
 * question. Since there is just that one id, opening a question closes the one that was open
 * before. Leaving the page is up to the header's back arrow.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Header } from '@/components/ui/Header';
import { ArrowRight } from '@/components/ui/icons/ArrowRight';
import { FaqDownArrow } from '@/components/ui/icons/FaqDownArrow';
import { ScrollView } from '@/components/ui/ScrollView';
import { Separator } from '@/components/ui/Separator';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { referAndEarn } from '@/config/strings/referAndEarn';
import { generateTestID } from '@/helpers/testId';
import { useReferralContent } from '../shared/content';

/**
 * Stands for "all closed". No question may have this id: it would be open from the start, and a
 * tap could not close it.
 */
const NONE = 0;

/** Questions about referrals; one answer shows at a time. */
export function RefererFAQ() {
  const navigation = useNavigation();
  const { questions } = useReferralContent();
  // Holds a number, so ids are turned into numbers before they are compared or stored. An id that
  // is no number gives NaN, which equals nothing, and its answer would never open.
  const [openId, setOpenId] = useState(NONE);
  return (
    <View style={viewStyles.newContainer}>
      <Header leftIcon="backArrow" title="FAQs" onPressLeftIcon={() => navigation.goBack()} />
      <ScrollView contentContainerStyle={styles.content}>
        <Text role="heading" aria-level={2} style={styles.heading}>
          {referAndEarn.referralFaqHeading}
        </Text>
        {questions.map(({ id, question, answer }) => {
          // The operator may write it as a text.
          const isOpen = Number(id) === openId;
          // With question 2 open, a tap on 3 stores 3, which closes 2; a second tap on 3 stores 0,
          // and all are closed.
          return (
            <View key={id}>
              <Touchable
                {...generateTestID(`button-question${id}`)}
                accessibilityLabel={question}
                aria-expanded={isOpen}
                onPress={() => setOpenId(isOpen ? NONE : Number(id))}
                style={styles.row}
              >
                <Text style={styles.question}>{question}</Text>
                {isOpen ? <FaqDownArrow resizeMode="contain" style={styles.arrow} /> : <ArrowRight />}
              </Touchable>
              {isOpen && <Text style={styles.answer}>{answer}</Text>}
              <Separator />
            </View>
          );
        })}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { padding: 20, paddingBottom: 32 },
  heading: { ...fonts.IBMPlexSansSemiBold(17), lineHeight: 24, marginBottom: 8, color: colors.SHERPA_BLUE },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 52, paddingVertical: 12 },
  question: { ...fonts.IBMPlexSansMedium(14), flex: 1, lineHeight: 20, color: colors.SHERPA_BLUE },
  arrow: { width: 24, height: 24 },
  answer: {
    ...fonts.IBMPlexSansRegular(13),
    lineHeight: 20,
    marginBottom: 14,
    color: colors.TEXT_LIGHT_BLUE,
  },
});
