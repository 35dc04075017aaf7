import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CoinSavingsIcon } from '@/components/ui/icons/CoinSavingsIcon';
import { readable } from '@/components/ui/readable';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { AppConfig } from '@/config/AppConfig';
import { common } from '@/config/strings/common';
import { twoDecimals } from '@/helpers/money';
import { convertNumberToDecimal } from '@/helpers/values';

export type PlanSavingsProps = {
  upperLeftText: string;
  upperMiddleText: string;
  upperRightText: string;
  /** On this order, in rupees. */
  orvanaSaving: number;
  totalOrvanaCashback: number;
  /** Shown when both say something. */
  secondLineLeftText?: string;
  secondLineRightText?: string;
  effectivePriceText: string;
  /** What the order costs a member, without the plan. */
  effectivePrice: number;
  /** Of the chosen plan. */
  planPrice: number;
};

const rupees = (amount: number) => `${common.Rs}${convertNumberToDecimal(twoDecimals(amount))}`;

/** What membership saves on the order, and what both cost together. */
export function PlanSavings(props: PlanSavingsProps) {
  const { secondLineLeftText, secondLineRightText } = props;
  return (
    <View style={styles.row}>
      <CoinSavingsIcon style={styles.coins} />
      <View style={styles.lines}>
        <FirstLine {...props} />
        <Text style={styles.text}>
          {props.effectivePriceText} <Good>{rupees(props.effectivePrice + props.planPrice)}</Good>
        </Text>
        {!!secondLineLeftText && !!secondLineRightText && (
          <Text style={styles.text}>
            {secondLineLeftText} <Good>{secondLineRightText}</Good>
          </Text>
        )}
      </View>
    </View>
  );
}

function FirstLine(props: PlanSavingsProps) {
  const { upperLeftText, upperMiddleText, orvanaSaving } = props;
  if (orvanaSaving > 0)
    return (
      <Text style={styles.text}>
        {upperLeftText}{' '}
        <Good>
          {upperMiddleText} {rupees(orvanaSaving)}
        </Good>{' '}
        {props.upperRightText}
      </Text>
    );
  const hasSecondLine = props.secondLineLeftText && props.secondLineRightText;
  if (props.totalOrvanaCashback > 0 && !hasSecondLine)
    return (
      <Text style={styles.text}>
        {upperLeftText} <Good>{upperMiddleText}</Good>
      </Text>
    );
  return <Text style={styles.text}>{AppConfig.Configuration.DIAGNOSTICS_NO_ORVANA_SAVINGS_TEXT}</Text>;
}

const Good = ({ children }: { children: ReactNode }) => <Text style={styles.good}>{children}</Text>;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  coins: { width: 36, height: 28 },
  lines: { flex: 1, gap: 2 },
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  good: { ...fonts.IBMPlexSansBold(14), color: readable.green },
});
