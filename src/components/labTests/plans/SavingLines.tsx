/*
 * Writes up to three lines about what membership brings: the saving, the price with membership and
 * an extra pair of texts. The first line is always there, as `FirstLine` falls back to a
 * configured text; the other two depend on what the caller passes.
 */
import { StyleSheet } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { AppConfig } from '@/config/AppConfig';
import { plainRupees } from '@/helpers/money';
import { generateTestID } from '@/helpers/testId';

export type SavingLinesProps = {
  upperLeftText: string;
  upperMiddleText: string;
  upperRightText: string;
  /** What the user saves on this order, in rupees. */
  orvanaSaving: number;
  /**
   * Only decides which first line is shown; the amount itself is not printed.
   */
  totalOrvanaCashback: number;
  /** Shown when both say something. */
  secondLineLeftText?: string;
  secondLineRightText?: string;
  effectivePriceText: string;
};

/** What membership brings with an order, and what the order comes to with it where that is to be told. */
export function SavingLines({ price, ...props }: SavingLinesProps & { price?: number }) {
  const { secondLineLeftText, secondLineRightText } = props;
  // The price is tested against undefined, so a price of 0 is still shown. The extra line needs
  // both of its texts.
  return (
    <>
      <FirstLine {...props} />
      {price !== undefined && (
        <Text {...generateTestID(props.effectivePriceText)} style={styles.text}>
          {props.effectivePriceText} <Good>{plainRupees(price)}</Good>
        </Text>
      )}
      {!!secondLineLeftText && !!secondLineRightText && (
        <Text {...generateTestID(secondLineLeftText)} style={styles.text}>
          {secondLineLeftText} <Good>{secondLineRightText}</Good>
        </Text>
      )}
    </>
  );
}

/**
 * The cases go from strongest to weakest: a saving of 120 is told with its amount even if there is
 * cashback as well.
 */
function FirstLine(props: SavingLinesProps) {
  const { upperLeftText, upperMiddleText, orvanaSaving } = props;
  if (orvanaSaving > 0)
    return (
      <Text {...generateTestID(upperLeftText)} style={styles.text}>
        {upperLeftText} <Good>{`${upperMiddleText} ${plainRupees(orvanaSaving)}`}</Good>{' '}
        {props.upperRightText}
      </Text>
    );
  // With no saving and a cashback of 40, the upper texts appear without an amount. If the second
  // line is filled, this case is passed over and the configured text for no savings stands above
  // it.
  const hasSecondLine = props.secondLineLeftText && props.secondLineRightText;
  if (props.totalOrvanaCashback > 0 && !hasSecondLine)
    return (
      <Text {...generateTestID(upperLeftText)} style={styles.text}>
        {upperLeftText} <Good>{upperMiddleText}</Good>
      </Text>
    );
  const nothingSaved = AppConfig.Configuration.DIAGNOSTICS_NO_ORVANA_SAVINGS_TEXT;
  return <Text style={styles.text}>{nothingSaved}</Text>;
}

/**
 * Takes a single string, so amounts have to be formatted before they get here.
 */
const Good = ({ children }: { children: string }) => <Text style={styles.good}>{children}</Text>;

const styles = StyleSheet.create({
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  good: { ...fonts.IBMPlexSansBold(14), color: colors.APP_GREEN },
});
