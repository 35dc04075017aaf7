/*
 * Draws the placeholders of the global search panel and of the offers on the home screen. The
 * panel stacks sections, each a tinted heading band over rows of a small square and a line.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '../theme';
import { Block } from './Block';
import { Row } from './holders';
import { W } from './measures';

/**
 * Blocks given no size fall back to Block's 15 by 200, the measure of one line of text.
 */
const Section = ({ results }: { results: number }) => (
  <View>
    <View style={styles.band}>
      <Block radius={0} />
    </View>
    {Array.from({ length: results }, (_, index) => (
      <Row key={index} style={styles.result}>
        <Block height={25} width={25} radius={0} />
        <Block radius={0} />
      </Row>
    ))}
  </View>
);

export const GlobalSearchShimmer = memo(function GlobalSearchShimmer() {
  return (
    <View style={styles.panel}>
      <Section results={1} />
      <Section results={2} />
      <Section results={2} />
    </View>
  );
});

/**
 * The 32 taken from W are the two margins of 16, so W = 400 gives a block of 368.
 */
export const renderOffersForYouShimmer = () => (
  <Row style={{ flexWrap: 'wrap', marginHorizontal: 16 }}>
    <Block height={150} width={W - 32} radius={6} />
  </Row>
);

const styles = StyleSheet.create({
  panel: { width: W, height: '100%', overflow: 'hidden', backgroundColor: colors.WHITE },
  band: { paddingHorizontal: 20, paddingVertical: 12, backgroundColor: colors.CARD_BG },
  result: { alignItems: 'center', gap: 14, paddingHorizontal: 20, paddingVertical: 12 },
});
