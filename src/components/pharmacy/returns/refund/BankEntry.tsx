/*
 * Shows the form for a refund to a bank account and the button that confirms it. The typed values
 * live in the parent: each field reports its own change and gets the new value back through
 * `details`. The button works once no field is empty; whether the numbers match and have the right
 * form is checked after the press, in `confirmBank`.
 */
import { StyleSheet } from 'react-native';
import { Button } from '@/components/shared/orders/medicines/Button';
import { TextInputComponent } from '@/components/ui/TextInputComponent';
import { returns } from '@/config/strings/returns';
import { Divider } from '../../orders/parts/Divider';
import type { BankDetails } from './accounts';
import { RefundCard } from './RefundCard';

type BankEntryProps = {
  /**
   * The button looks at every value in here, so a field added to `BankDetails` must be filled in
   * too.
   */
  details: BankDetails;
  /**
   * Carries just the field that was edited; the parent has to merge it into the rest.
   */
  onChange: (change: Partial<BankDetails>) => void;
  onConfirm: () => void;
};

export const BankEntry = ({ details, onChange, onConfirm }: BankEntryProps) => (
  <>
    <RefundCard title="ENTER YOUR BANK DETAILS" note={returns.refund_account_details_note}>
      <Divider />
      <TextInputComponent
        label="Account Number"
        placeholder="Enter your account number"
        keyboardType="numeric"
        value={details.account}
        onChangeText={(account) => onChange({ account })}
      />
      <TextInputComponent
        label="Confirm Account Number"
        placeholder="Enter your account number"
        keyboardType="numeric"
        secureTextEntry
        value={details.confirmed}
        onChangeText={(confirmed) => onChange({ confirmed })}
      />
      <TextInputComponent
        label="Bank Name"
        placeholder="Enter bank name"
        value={details.bank}
        onChangeText={(bank) => onChange({ bank })}
      />
      <TextInputComponent
        label="IFSC"
        placeholder="Enter details"
        autoCapitalize="characters"
        value={details.ifsc}
        onChangeText={(ifsc) => onChange({ ifsc })}
      />
    </RefundCard>
    <Button
      title={returns.confirm}
      disabled={!Object.values(details).every(Boolean)}
      onPress={onConfirm}
      style={confirmStyle.button}
    />
  </>
);

/**
 * `UpiEntry` uses this as well, so a change here shows on both forms.
 */
export const confirmStyle = StyleSheet.create({
  button: { alignSelf: 'stretch', width: 'auto', margin: 20 },
});
