/*
 * Builds the placeholders for lab tests: banners, prices, widgets, recommendations and the details
 * of a test. The functions return elements and are called, not mounted, and some call one another,
 * as the two widgets do for their heading. Widths are mostly percentages of the parent, so the
 * result depends on where a caller puts it.
 */
import { StyleSheet, View } from 'react-native';
import { colors, viewStyles } from '../theme';
import { Block, plain } from './Block';
import { Dots, Ends, Row, Slider } from './holders';

export const renderBannerShimmer = () => (
  <View>
    <Block height={150} width="90%" radius={6} colors={plain} style={styles.banner} />
    <Dots />
  </View>
);

/** The price on a card of its own is taller than the one in a row. */
export const renderItemPriceShimmer = (onCard?: boolean) => (
  <Block height={onCard ? 90 : 50} width={onCard ? '87%' : '80%'} style={styles.price} />
);
/**
 * The price style spreads the card style, whose white ground replaces the first sweep colour
 * because Block applies it last.
 */
export const renderPackageItemPriceShimmer = () => <Block height={60} width="100%" style={styles.price} />;

/**
 * One element serves several layouts; it holds no state of its own and each place mounts its own
 * copy.
 */
const card = <Block height={179} width="90%" />;

/**
 * The two cards of 83% do not fit side by side, and the outer overflow cuts the second. On a
 * parent 400 wide the row has 384, each card takes about 319, and the second starts near 351 with
 * 49 points in view.
 */
export const renderTestDiagonosticsShimmer = () => (
  <View style={{ gap: 16, overflow: 'hidden' }}>
    <Slider height={170} />
    <Block height={47} width="95%" style={{ alignSelf: 'center' }} />
    <Ends style={{ marginHorizontal: 16 }}>
      <Block height={20} width="43%" />
      <Block height={20} width="43%" />
    </Ends>
    <Row style={{ marginLeft: 16, gap: 16 }}>
      <Block height={179} width="83%" />
      <Block height={179} width="83%" />
    </Row>
    <Block height={179} width="90%" style={{ alignSelf: 'center' }} />
  </View>
);

export const renderDiagnosticWidgetHeadingShimmer = () => (
  <Ends>
    <Block height={20} width="43%" />
    <Block height={20} width="23%" />
  </Ends>
);

/**
 * Without the argument the && yields undefined, which React draws as nothing, so the card stands
 * alone.
 */
export const renderDiagnosticWidgetShimmer = (withHeading?: boolean) => (
  <View style={styles.inset}>
    {withHeading && renderDiagnosticWidgetHeadingShimmer()}
    {card}
  </View>
);
/**
 * Counts two blocks without a heading and four with one. The two of 40% leave a fifth of the width
 * between them.
 */
export const renderDiagnosticWidgetTestShimmer = (withHeading?: boolean) => (
  <View style={styles.inset}>
    {withHeading && renderDiagnosticWidgetHeadingShimmer()}
    <Ends>
      <Block height={190} width="40%" />
      <Block height={190} width="40%" />
    </Ends>
  </View>
);
export const renderDiagnosticCardShimmer = () => <View style={styles.inset}>{card}</View>;

export const renderDiagnosticRecommendationShimmer = () => (
  <View style={{ gap: 10 }}>
    <Block height={30} radius={0} />
    <Ends>
      <Block height={70} width="50%" radius={0} />
      <Block height={50} width={70} radius={0} />
    </Ends>
  </View>
);

export const renderDiagnosticTestDetailShimmer = () => (
  <View style={styles.inset}>
    <Block height={200} width="96%" style={styles.raised} />
  </View>
);
/**
 * Only the number of options matters, as their values are never read. Null or undefined gives an
 * empty row.
 */
export const renderTestDetailHorizontalOptionShimmer = (options?: readonly unknown[] | null) => (
  <Row style={{ justifyContent: 'space-evenly' }}>
    {options?.map((_, index) => (
      <Block key={index} height={100} width="30%" style={styles.raised} />
    ))}
  </Row>
);
export const renderTestDetailFaqShimmer = () => <Block height={300} width="96%" style={styles.raised} />;

/**
 * The radius of 6 in raised replaces Block's default of 10, since a style passed to Block wins
 * over its radius.
 */
const styles = StyleSheet.create({
  banner: { margin: 16, borderWidth: 0.5, borderColor: colors.LIGHT_GRAY },
  inset: { marginLeft: 16, gap: 10 },
  price: { ...viewStyles.cardViewStyle, zIndex: 1 },
  raised: { borderRadius: 6, elevation: 10 },
});
