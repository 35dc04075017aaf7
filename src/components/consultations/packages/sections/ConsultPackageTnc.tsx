import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { CollapseView } from '@/components/ui/CollapseView';
import { HtmlText } from '@/components/ui/HtmlText';
import { viewStyles } from '@/components/ui/theme';

/** The terms of a package, which open with a tap. */
export function ConsultPackageTnc({ tncText }: { tncText?: string | null }) {
  const { width } = useWindowDimensions();
  return (
    <CollapseView
      Heading="Terms and Conditions"
      ChildComponent={
        <View style={styles.text}>{!!tncText && <HtmlText html={tncText} contentWidth={width - 80} />}</View>
      }
      containerStyle={styles.card}
    />
  );
}

const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, marginHorizontal: 20, marginVertical: 8, paddingBottom: 12 },
  text: { marginHorizontal: 20 },
});
