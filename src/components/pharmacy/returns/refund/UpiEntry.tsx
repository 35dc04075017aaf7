/*
 * Shows the form for a refund to a UPI id, with the text held by the parent. The button follows
 * `isUpiId`: "ash@bank" leaves it disabled, "asha@bank" enables it. That judges the form alone;
 * whether the address is valid is asked of the back end after the press.
 */
import { Button } from '@/components/shared/orders/medicines/Button';
import { TextInputComponent } from '@/components/ui/TextInputComponent';
import { returns } from '@/config/strings/returns';
import { Divider } from '../../orders/parts/Divider';
import { isUpiId } from './accounts';
import { confirmStyle } from './BankEntry';
import { RefundCard } from './RefundCard';

type UpiEntryProps = { upiId: string; onChange: (upiId: string) => void; onConfirm: () => void };

export const UpiEntry = ({ upiId, onChange, onConfirm }: UpiEntryProps) => (
  <>
    <RefundCard title="ENTER YOUR UPI DETAILS" note={returns.refund_account_details_note}>
      <Divider />
      <TextInputComponent
        label="UPI ID"
        placeholder="Enter your upi id"
        keyboardType="email-address"
        autoCapitalize="none"
        value={upiId}
        onChangeText={onChange}
      />
    </RefundCard>
    <Button
      title={returns.confirm}
      disabled={!isUpiId(upiId)}
      onPress={onConfirm}
      style={confirmStyle.button}
    />
  </>
);
