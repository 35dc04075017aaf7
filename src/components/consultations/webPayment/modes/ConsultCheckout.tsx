/*
 * Lists the amount, the ways to pay and, where there are any, the banks. Loading, booking and
 * moving on to the payment page are left to useConsultCheckout. The list is taken away and a
 * spinner shown as long as that hook is busy, so a second way to pay can't be tapped during a
 * booking. A mode and a bank both end in the same pay function.
 */
import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Header } from '@/components/ui/Header';
import { ScrollView } from '@/components/ui/ScrollView';
import { SectionHeader } from '@/components/ui/SectionHeader';
import { Spinner } from '@/components/ui/Spinner';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { useBackPress } from '@/components/ui/useBackPress';
import { spacedRupees } from '@/helpers/money';
import { BankRow } from './BankRow';
import { ModeCard } from './ModeCard';
import { useConsultCheckout } from './useConsultCheckout';

/** Offers the ways to pay for a consultation on the web page of the payment service. */
export function ConsultCheckout() {
  // isBusy is also true before the choices have come; the extra check of choices in the markup
  // satisfies the type.
  const { price, choices, isBusy, goBack, pay } = useConsultCheckout();
  // Gives the back press the same question as the arrow in the header, and passes on whether this
  // page has the focus.
  useBackPress(useIsFocused(), goBack);
  return (
    <View style={viewStyles.container}>
      <Header title="PAYMENT" leftIcon="backArrow" onPressLeftIcon={goBack} />
      {!isBusy && choices && (
        <ScrollView contentContainerStyle={styles.page}>
          <View style={styles.amount}>
            <Text style={styles.text}>Amount To Pay</Text>
            <Text style={styles.text}>{spacedRupees(price)}</Text>
          </View>
          <Heading title="PAY VIA" />
          {choices.modes.map((mode) => (
            <ModeCard key={mode.name} mode={mode} onPress={() => pay(mode)} />
          ))}
          {choices.banks.length > 0 && (
            <>
              <Heading title="NET BANKING" />
              <BankRow banks={choices.banks} onChoose={pay} />
            </>
          )}
        </ScrollView>
      )}
      <Spinner visible={isBusy} />
    </View>
  );
}

/**
 * May stand below its use, because ConsultCheckout reads it on rendering, when the module has
 * already run.
 */
const Heading = ({ title }: { title: string }) => (
  <SectionHeader leftText={title} isInside style={styles.heading} />
);

const styles = StyleSheet.create({
  page: { gap: 12, padding: 20 },
  amount: {
    ...viewStyles.cardViewStyle,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    padding: 16,
  },
  text: { ...fonts.IBMPlexSansSemiBold(16), lineHeight: 22, color: colors.SHERPA_BLUE },
  heading: { marginTop: 4 },
});
