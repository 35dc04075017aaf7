/*
 * Builds the placeholders of the pharmacy pages, from single blocks to the whole medicines page.
 * Functions that take a style hand it to Block, which applies it last, so a caller can replace the
 * default size of 15 by 200. The memo components take no props, so a parent that draws again does
 * not redraw them.
 */
import { memo } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors } from '../theme';
import { Block, plain } from './Block';
import { Dots, Ends, Row, Slider } from './holders';

type Style = StyleProp<ViewStyle>;

export const renderSectionLoadingShimmer = (style?: Style) => (
  <View style={styles.full}>
    <Block style={style} />
  </View>
);
export const renderPDPComponentsShimmer = (style?: Style) => <Block style={style} />;

/**
 * Each style goes to one part: the first sizes the picture, the second places the dots, which
 * otherwise follow below it.
 */
export const renderImageCarouselShimmer = (picture?: Style, dots?: Style) => (
  <View>
    <Block colors={plain} style={picture} />
    <Dots style={dots} />
  </View>
);

/**
 * The light colour comes first and is therefore the ground, with the blue passing over it.
 */
export const renderCartLoading = () => (
  <View style={styles.full}>
    <Block height={4} width="100%" radius={0} colors={['#F2F2F2', colors.SHERPA_BLUE]} />
  </View>
);

/**
 * The two halves are 40% each with a gap of 16 and are centred: on a bar 400 wide they take 160 +
 * 16 + 160 = 336 and leave 32 at each side.
 */
export const CategoryAndSpecialOffersShimmer = memo(function CategoryAndSpecialOffersShimmer() {
  return (
    <Row style={styles.bar}>
      <View style={styles.sort}>
        <Block height={20} width="80%" />
      </View>
      <Block height={20} width="40%" />
    </Row>
  );
});

export const renderMedicineBannerShimmer = () => <Slider height={160} />;

export const MedicinesShimmer = memo(function MedicinesShimmer() {
  return (
    <View style={{ gap: 16 }}>
      <CategoryAndSpecialOffersShimmer />
      <Slider height={160} />
      <Block height={47} width="95%" style={styles.centred} />
      <Block height={100} width="95%" style={styles.centred} />
    </View>
  );
});

/**
 * Four blocks and three gaps need 4 × 150 + 3 × 8 = 624 points. On anything narrower no room
 * remains to spread, so the gap alone sets the spacing and the overflow cuts the rest.
 */
export const renderPharmaFetchAddressHeadingShimmer = () => (
  // Four of them are wider than a phone, like the cards that they stand for.
  <Ends style={{ gap: 8, overflow: 'hidden' }}>
    {[1, 2, 3, 4].map((place) => (
      <Block key={place} height={150} width={150} />
    ))}
  </Ends>
);

export const pharmaPrescriptionShimmer = () => (
  <Block height={250} width="95%" radius={5} colors={plain} style={[styles.outlined, styles.centred]} />
);

/**
 * Here the blue comes first, so the top line is blue with light passing over it, the reverse of
 * the cart's line.
 */
export const renderOrvanaBottomShimmer = () => (
  <View style={{ left: -7, gap: 5 }}>
    <Block height={15} width="100%" radius={3} colors={[colors.SHERPA_BLUE, '#F2F2F2']} />
    <Block height={10} width="50%" radius={3} />
    <Block height={10} width="80%" radius={3} />
  </View>
);

/**
 * The first row's 5% and 93% leave 2% between them, which Ends puts in the middle.
 */
export const OrderDelayNoticeShimmer = () => (
  <View style={{ gap: 8 }}>
    <Ends>
      <Block height={15} width="5%" radius={5} colors={plain} />
      <Block height={15} width="93%" radius={5} colors={plain} />
    </Ends>
    <Block height={45} width="100%" radius={5} colors={plain} />
  </View>
);

export const renderCouponViewShimmer = () => <Block height={200} width="100%" />;

const styles = StyleSheet.create({
  full: { width: '100%' },
  bar: {
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    backgroundColor: colors.WHITE,
  },
  sort: {
    width: '40%',
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 5,
    borderColor: colors.LIGHT_GRAY,
  },
  outlined: { borderWidth: 1, borderColor: colors.LIGHT_GRAY },
  centred: { alignSelf: 'center' },
});
