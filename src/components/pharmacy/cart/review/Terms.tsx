/*
 * Lists the terms as bullet points and ends the last one with a link that opens the full
 * conditions in the web view.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { aboutVeloraPharmacyList } from '@/config/strings/aboutPages';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';

const { tnC, termsAndConditions } = pharmacyStrings;
/**
 * Looked up once when the module loads, by comparing titles with the very string that labels the
 * link. The two texts must stay identical: if no title matches, the url is undefined and the link
 * has no page to pass on.
 */
const url = aboutVeloraPharmacyList.find(({ title }) => title === termsAndConditions)?.url;

/** What the user agrees to by ordering. */
export function Terms() {
  const navigation = useNavigation<Navigation>();
  // The link is nested inside the last line's text so that it flows on from the sentence. The
  // lines serve as keys and therefore have to differ from one another.
  return (
    <View style={styles.list}>
      {tnC.map((line, index) => (
        <View key={line} style={styles.line}>
          <Text style={styles.text}>•</Text>
          <Text style={[styles.text, styles.shrunk]}>
            {line}
            {index === tnC.length - 1 && (
              <Text
                role="link"
                onPress={() => navigation.navigate(AppRoutes.CommonWebView, { url, isGoBack: true })}
                style={styles.link}
              >
                {termsAndConditions}
              </Text>
            )}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 6, paddingHorizontal: 16 },
  line: { flexDirection: 'row', gap: 6 },
  text: { ...fonts.IBMPlexSansRegular(12), lineHeight: 18, color: colors.TEXT_LIGHT_BLUE },
  shrunk: { flexShrink: 1 },
  link: { ...fonts.IBMPlexSansSemiBold(12), textDecorationLine: 'underline', color: colors.SKY_BLUE },
});
