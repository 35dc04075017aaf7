/*
 * Shows a page with a back arrow and, for the membership, its list of questions.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { FAQComponent } from '@/components/shared/plans/faq/FAQComponent';
import { Header } from '@/components/ui/Header';
import { ScrollView } from '@/components/ui/ScrollView';
import { colors, viewStyles } from '@/components/ui/theme';
import { useLightStatusBar } from '@/components/ui/useLightStatusBar';
import { SubscriptionFAQ as texts } from '@/config/strings/membership';

/** "Orvana" for the questions about the membership: there are no others. */
export type SubscriptionFAQParams = { type?: string };

export function SubscriptionFAQ() {
  const navigation = useNavigation();
  // Parameters may be undefined, hence the optional access below. The type must be exactly
  // "Orvana"; with another value or none, the header stands above an empty scroll view.
  const { params } = useRoute<RouteProp<{ Page: SubscriptionFAQParams | undefined }>>();
  useLightStatusBar(colors.SHERPA_BLUE);
  // The list gets no data from here, so FAQComponent works from its own defaults. The header stays
  // outside the scroll view and therefore remains in place while the questions move.
  return (
    <View style={viewStyles.container}>
      <Header
        leftIcon="backArrow"
        onPressLeftIcon={() => navigation.goBack()}
        title={texts.heading}
        titleStyle={styles.title}
      />
      <ScrollView>{params?.type === 'Orvana' && <FAQComponent />}</ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({ title: { fontSize: 18, lineHeight: 24 } });
