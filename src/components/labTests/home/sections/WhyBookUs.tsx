/*
 * Shows a heading, a carousel of pictures from the configuration and a row of dots below it. The
 * carousel reports each turn through `onTurn`, the page number is kept in state, and the dots are
 * drawn from it. Data flows one way: the dots cannot turn the carousel.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { CachedImage } from '@/components/ui/CachedImage';
import { PageCarousel } from '@/components/ui/PageCarousel';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { AppConfig, AppEnv } from '@/config/AppConfig';
import { diagnostics } from '@/config/strings/labTests';
import { AUTO_SCROLL_INTERVAL } from '@/config/tables/layout';
import { useConfiguration } from '@/config/useConfiguration';
import { generateTestID } from '@/helpers/testId';
import { nameFormater } from '@/helpers/text';
import { Dots } from './Dots';

/** The longest that a timer can wait: pictures that move by themselves disturb measurements. */
const NEVER = 2 ** 31 - 1;
/**
 * Worked out once when the module loads, and used both as the visible heading and as the name of
 * the carousel.
 */
const heading = `${nameFormater(diagnostics.whyBookUs, 'upper')} ?`;

export function WhyBookUs() {
  const { width } = useWindowDimensions();
  const { DIAGNOSTICS_WHY_BOOK_US_IMAGE_ARRAY: images } = useConfiguration();
  // Starts at 0, so the first dot is marked before the carousel has turned.
  const [shown, setShown] = useState(0);
  // In the measuring environment the interval is 2147483647 milliseconds, nearly 25 days. One more
  // would overflow the 32-bit delay of a timer, which may then fire at once.
  return (
    <View style={styles.section}>
      <Text {...generateTestID('whyBooks')} role="heading" aria-level={2} style={styles.heading}>
        {heading}
      </Text>
      <PageCarousel
        data={images}
        width={width}
        interval={AppConfig.APP_ENV === AppEnv.PERFORM ? NEVER : AUTO_SCROLL_INTERVAL}
        onTurn={setShown}
        name={heading}
        renderItem={(image) => (
          <CachedImage source={image} resizeMode="contain" style={{ width, height: 230 }} />
        )}
      />
      <Dots count={images.length} current={shown} />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 8 },
  heading: { ...fonts.IBMPlexSansBold(13), marginHorizontal: 20, color: colors.FILTER_CARD_LABEL },
});
