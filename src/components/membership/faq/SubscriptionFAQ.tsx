import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { FAQComponent } from '@/components/shared/plans/faq/FAQComponent';
import { Header } from '@/components/ui/Header';
import { ScrollView } from '@/components/ui/ScrollView';
import { viewStyles } from '@/components/ui/theme';
import { SubscriptionFAQ as texts } from '@/config/strings/membership';

/** The questions about the membership, on a page of their own. */
export function SubscriptionFAQ() {
  const navigation = useNavigation();
  return (
    <View style={viewStyles.container}>
      <Header leftIcon="backArrow" onPressLeftIcon={() => navigation.goBack()} title={texts.heading} />
      <ScrollView>
        <FAQComponent />
      </ScrollView>
    </View>
  );
}
