/*
 * Draws the page on which one bank is chosen from a full list and then paid with. All state comes
 * from useOtherBanks: a press on a bank stores it there, the stored bank makes the pay button
 * appear, and that button hands the bank back to pay. The back arrow publishes the same Back
 * message that the hook publishes when a payment has been handed over or has failed.
 */
import { StyleSheet, View } from 'react-native';
import { publish } from '@/platform/bus';
import { PubSubTypes } from '@/common/pubSubTypes';
import { Button } from '@/components/ui/Button';
import { Header } from '@/components/ui/Header';
import { ScrollView } from '@/components/ui/ScrollView';
import { Spinner } from '@/components/ui/Spinner';
import { SectionName } from '@/components/ui/SectionName';
import { colors, viewStyles } from '@/components/ui/theme';
import { Bank } from './Bank';
import { useOtherBanks } from './useOtherBanks';

/**
 * Serves both as the visible heading and as the label of the radio group, so that a screen reader
 * announces what is seen.
 */
const SELECT = 'Select A Bank';

/** Every bank, with one choice among them. */
export function OtherBanks() {
  // selectedBank is undefined until the first choice. The pay button is rendered only once it is
  // set, so pay never gets an undefined bank.
  const { amount, banks, selectedBank, selectBank, isPaying, pay } = useOtherBanks();
  return (
    <View style={viewStyles.newContainer}>
      <Header
        leftIcon="backArrow"
        title={`AMOUNT TO PAY : ₹ ${amount}`}
        onPressLeftIcon={() => publish(PubSubTypes.Back)}
      />
      <ScrollView contentContainerStyle={styles.page}>
        <SectionName leftText={SELECT} isInside style={styles.heading} />
        <View role="radiogroup" aria-label={SELECT} style={styles.banks}>
          {banks.map((bank) => (
            <Bank
              key={bank.payment_method_code}
              bank={bank}
              selectedBank={selectedBank}
              onPressBank={selectBank}
            />
          ))}
        </View>
      </ScrollView>
      {selectedBank && (
        <View style={styles.bottom}>
          <Button title="PAY SECURELY" onPress={() => pay(selectedBank)} />
        </View>
      )}
      <Spinner visible={isPaying} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { padding: 20 },
  heading: { marginBottom: 12 },
  banks: { borderRadius: 8, backgroundColor: colors.WHITE },
  bottom: { paddingHorizontal: 20, paddingVertical: 16, backgroundColor: colors.WHITE },
});
