/*
 * Shows a column of explaining pictures on one card, with the back arrow and OK both leading back.
 * The pictures are sized from the width of the window, and each takes its spoken text from
 * pictureTexts by its index. The two lists therefore have to keep the same order and length.
 */
import { useNavigation } from '@react-navigation/native';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Header } from '@/components/ui/Header';
import { ScrollView } from '@/components/ui/ScrollView';
import { viewStyles } from '@/components/ui/theme';
import { pictureTexts } from './pictureTexts';

/**
 * `heightAt` takes the capped window width, not the width of the picture. At 400 the pictures are
 * 360 wide and 320, 640, 340 and 680 high.
 */
const pictures = [
  { source: require('@/images/account/link_uhid_1.webp'), heightAt: (width: number) => width - 80 },
  { source: require('@/images/account/link_uhid_2.webp'), heightAt: (width: number) => width * 1.6 },
  { source: require('@/images/account/link_uhid_3.webp'), heightAt: (width: number) => width - 60 },
  { source: require('@/images/account/link_uhid_4.webp'), heightAt: (width: number) => width * 1.7 },
];

/** Explains in pictures how hospital ids are linked. */
export function ReadMoreLinkUHID() {
  const navigation = useNavigation();
  // The cap keeps the pictures from growing on wide windows: from 480 on the card stays 440 wide,
  // and the second picture 768 high.
  const width = Math.min(useWindowDimensions().width, 480);
  return (
    <View style={viewStyles.container}>
      <Header leftIcon="backArrow" onPressLeftIcon={() => navigation.goBack()} title="READ MORE" />
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <View style={[styles.card, { width: width - 40 }]}>
          {pictures.map(({ source, heightAt }, index) => (
            <Image
              key={source}
              source={source}
              accessible
              accessibilityLabel={pictureTexts[index]}
              resizeMode="contain"
              style={{ width: width - 40, height: heightAt(width) }}
            />
          ))}
        </View>
        <Button title="OK" onPress={() => navigation.goBack()} style={{ width: width - 40 }} />
      </ScrollView>
    </View>
  );
}

/**
 * `overflow` cuts the pictures off at the edge of the card.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 20, paddingVertical: 20 },
  // The background of the pictures, for the gap beside them on screens of another shape.
  card: { ...viewStyles.cardViewStyle, overflow: 'hidden', backgroundColor: '#eaf7fb' },
});
