import type { ComponentProps } from 'react';
import { MethodRow } from '../MethodRow';
import { WalletMobileNumberInput } from './WalletMobileNumberInput';

type LinkingRowProps = Omit<ComponentProps<typeof MethodRow>, 'children' | 'isExpanded'> & {
  isLinking: boolean;
  /** The user may choose the mobile number with which the account is linked. */
  isNumberEditable?: boolean | null;
  /** The field for that number is open. */
  asksNumber: boolean;
  onGetOTP: (mobileNumber: string) => void;
};

/** A wallet or account that is used as it is, or linked first. */
export function LinkingRow({ isLinking, isNumberEditable, asksNumber, onGetOTP, ...row }: LinkingRowProps) {
  const showsNumber = !!isNumberEditable && (isLinking || asksNumber);
  const state = isNumberEditable ? undefined : 'busy';
  return (
    <MethodRow {...row} action={isLinking ? state : row.action}>
      {showsNumber && <WalletMobileNumberInput isFetchingOTP={isLinking} onGetOTPClicked={onGetOTP} />}
    </MethodRow>
  );
}
