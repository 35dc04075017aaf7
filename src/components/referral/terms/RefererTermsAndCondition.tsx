/*
 * Shows the referral terms from `useReferralContent` as one scrolling page, in the order in which
 * they arrive, with a back arrow in the header.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Header } from '@/components/ui/Header';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { useReferralContent } from '../shared/content';

/**
 * The number before a term is its id and not its position: id 4 gives "4.  " and the text, even if
 * it stands first. A term without a text still shows its number.
 */
export function RefererTermsAndCondition() {
  const navigation = useNavigation();
  const { terms } = useReferralContent();
  return (
    <View style={viewStyles.newContainer}>
      <Header leftIcon="backArrow" title="Terms and Condition" onPressLeftIcon={() => navigation.goBack()} />
      <ScrollView
        // Takes the focus, since without any control in the page a keyboard could not scroll it.
        tabIndex={0}
        contentContainerStyle={styles.content}
      >
        {terms.map(({ id, condition }) => (
          <Text key={id} style={styles.condition}>{`${id}.  ${condition ?? ''}`}</Text>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: 14, padding: 20, paddingBottom: 32 },
  condition: { ...fonts.IBMPlexSansRegular(14), lineHeight: 21, color: colors.SHERPA_BLUE },
});
