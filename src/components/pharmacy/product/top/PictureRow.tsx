/*
 * Shows the product's pictures in a horizontal pager with a dot for each page when there is more
 * than one. Scrolling updates the index of the shown page, which picks the highlighted dot. A
 * press on any picture calls the same callback, without telling which one was pressed.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { CachedImage } from '@/components/ui/CachedImage';
import { ScrollView } from '@/components/ui/ScrollView';
import { colors } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { ifKnown } from '@/helpers/text';

/**
 * The addresses serve as React keys in both lists, so they must differ from each other. A query is
 * appended to each, so they should come without one.
 */
type PictureRowProps = { addresses: readonly string[]; name: string; onPress: () => void };

/** The pictures of the product, a page each. */
export function PictureRow({ addresses, name, onPress }: PictureRowProps) {
  // This width sizes each page and also divides the scroll offset, so the two must stay the same.
  // Paging moves by the width of the scroll view, which therefore has to span the window.
  const { width } = useWindowDimensions();
  // Rounding moves the dot halfway through a swipe: at a width of 400, an offset of 190 gives 0
  // and 210 gives 1.
  const [shown, setShown] = useState(0);
  return (
    <View>
      <ScrollView
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={32}
        onScroll={({ nativeEvent }) => setShown(Math.round(nativeEvent.contentOffset.x / width))}
      >
        {addresses.map((address, at) => (
          <Touchable
            key={address}
            {...generateTestID(`button-picture-${at}`)}
            accessibilityLabel={`Picture ${at + 1} of ${addresses.length}${ifKnown` of ${name}`}`}
            onPress={onPress}
            style={[styles.page, { width }]}
          >
            <CachedImage
              source={{ uri: `${address}?imwidth=200` }}
              resizeMode="contain"
              style={styles.picture}
            />
          </Touchable>
        ))}
      </ScrollView>
      {addresses.length > 1 && (
        <View style={styles.dots}>
          {addresses.map((address, at) => (
            <View key={address} style={[styles.dot, at === shown && styles.current]} />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center' },
  picture: { width: 200, height: 160 },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 5, marginTop: 8 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: colors.CAROUSEL_INACTIVE_DOT },
  current: { backgroundColor: colors.TURQUOISE_LIGHT_BLUE },
});
