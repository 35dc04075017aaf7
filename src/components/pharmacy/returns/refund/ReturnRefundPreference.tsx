/*
 * Shows one of three views, picked by the `screen` parameter of the route: the list of modes, the
 * bank form or the UPI form. `useReturnRefundPreference` does the checking, sending and
 * navigating, while this component holds what is typed and hands it over on confirmation. The
 * spinner covers only the loading of the modes.
 */
import { View } from 'react-native';
import { useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import type { ReturnRefundPreferenceParams } from '@/components/shared/orders/medicines/returns';
import { FormScrollView } from '@/components/ui/FormScrollView';
import { Header } from '@/components/ui/Header';
import { Spinner } from '@/components/ui/Spinner';
import { viewStyles } from '@/components/ui/theme';
import { returns } from '@/config/strings/returns';
import { BankEntry } from './BankEntry';
import { PayoutModes } from './PayoutModes';
import { UpiEntry } from './UpiEntry';
import { useReturnRefundPreference } from './useReturnRefundPreference';

/** Where the money for medicines goes that were paid on delivery. */
export function ReturnRefundPreference() {
  const { params } = useRoute<RouteProp<{ refund: ReturnRefundPreferenceParams }>>();
  const { modes, ...preference } = useReturnRefundPreference(params);
  // Kept here and not in `BankEntry`, which is unmounted when the view changes. Somebody who goes
  // back to the list and returns finds the fields, and likewise the UPI id, as they were.
  const [bankDetails, setBankDetails] = useState({ account: '', confirmed: '', bank: '', ifsc: '' });
  const [upiId, setUpiId] = useState('');
  return (
    <View style={viewStyles.container}>
      <Header title={returns.refund_preference} leftIcon="backArrow" onPressLeftIcon={preference.goBack} />
      <FormScrollView bounces={false}>
        {params.screen === 'showAll' && <PayoutModes names={modes.names} onChoose={preference.choose} />}
        {params.screen === 'showBank' && (
          <BankEntry
            details={bankDetails}
            onChange={(change) => setBankDetails({ ...bankDetails, ...change })}
            onConfirm={() => preference.confirmBank(bankDetails)}
          />
        )}
        {params.screen === 'showUpi' && (
          <UpiEntry upiId={upiId} onChange={setUpiId} onConfirm={() => preference.confirmUpi(upiId)} />
        )}
      </FormScrollView>
      <Spinner visible={modes.isLoading} />
    </View>
  );
}
