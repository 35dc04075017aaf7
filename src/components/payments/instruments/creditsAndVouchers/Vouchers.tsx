/*
 * Offers payment by voucher as a row that opens a form, or shows the voucher already applied. The
 * parent owns whether the row is open and whether a voucher pays a part; this component keeps what
 * is typed and whether the terms are showing. A press on the row asks the parent to open the form,
 * the form hands back a verified voucher, and the parent then answers with isPartialVoucherPayment
 * and the remaining amount.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RadioButtonIcon } from '@/components/ui/icons/RadioButtonIcon';
import { RadioButtonUnselectedIcon } from '@/components/ui/icons/RadioButtonUnselectedIcon';
import { Voucher } from '@/components/ui/icons/Voucher';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable, TouchArea } from '@/components/ui/Touchable';
import { vouchers } from '@/config/strings/vouchers';
import { generateTestID } from '@/helpers/testId';
import type { VouchersProps } from '../../sections';
import { postPaymentModeExpandEvent, postShowTnCVoucher } from '../instrumentEvents';
import { PaymentSection } from '../PaymentSection';
import { AppliedVoucher } from './AppliedVoucher';
import { sheetStyle } from './sheetStyle';
import { useVoucher } from './useVoucher';
import { VoucherForm } from './VoucherForm';
import { VoucherTermsPopup } from './VoucherTermsPopup';

/** Prepaid cards of the pharmacy. */
export function Vouchers({ voucherSelected: isOpen, popUp, ...props }: VouchersProps) {
  // Called here and not in the form, and before the early return below, as hooks must run on every
  // render. What was typed and verified thus outlives closing the form or applying the voucher:
  // once the voucher is removed, the form shows it again without a new request.
  const typed = useVoucher(props.doctorId);
  const [showsTerms, setShowsTerms] = useState(false);
  const frame = { title: popUp ? undefined : vouchers.vouchers, style: popUp && sheetStyle };

  // The event is sent on closing as well as on opening. The open state changes when the parent
  // passes the new voucherSelected.
  function toggle() {
    postPaymentModeExpandEvent('VOUCHERS');
    props.setVoucherSelected(!isOpen);
  }

  if (props.isPartialVoucherPayment)
    return (
      <PaymentSection {...frame}>
        <AppliedVoucher amount={props.amount} onRemove={props.onUnSelectPartialPayment} />
      </PaymentSection>
    );
  return (
    <PaymentSection {...frame}>
      <TouchArea testID="button-voucherBox" onPress={toggle}>
        <Touchable
          {...generateTestID('button-vouchers')}
          aria-expanded={isOpen}
          opacity={0.5}
          onPress={toggle}
          style={styles.row}
        >
          <Voucher style={styles.icon} resizeMode="contain" />
          <Text style={styles.name}>{vouchers.pharmacyEvouchers}</Text>
          {isOpen ? <RadioButtonIcon /> : <RadioButtonUnselectedIcon />}
        </Touchable>
        <View style={styles.terms}>
          <Touchable
            {...generateTestID('button-voucherTerms')}
            onPress={() => {
              // The link lies inside the area that toggles but outside the row, and has a handler
              // of its own: reading the terms does not open the form.
              postShowTnCVoucher();
              setShowsTerms(true);
            }}
          >
            <Text style={styles.link}>{vouchers.tnc}</Text>
          </Touchable>
        </View>
      </TouchArea>
      {isOpen && (
        <VoucherForm typed={typed} amount={props.amount} onRedeem={props.onPressRedeemAndPlaceOrder} />
      )}
      <VoucherTermsPopup
        isVisible={showsTerms}
        onDismiss={() => setShowsTerms(false)}
        termConditionsList={vouchers.termAndConditions}
      />
    </PaymentSection>
  );
}

/**
 * The left padding of terms is 54, the row's padding of 12, the icon's 30 and the gap of 12, so
 * the link starts under the name.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingTop: 12, paddingHorizontal: 12 },
  icon: { width: 30, height: 18 },
  name: { ...fonts.IBMPlexSansMedium(14), flex: 1, lineHeight: 20, color: colors.SHERPA_BLUE },
  terms: { alignItems: 'flex-start', paddingLeft: 54, paddingBottom: 12 },
  link: { ...fonts.IBMPlexSansMedium(12), lineHeight: 18, color: colors.SKY_BLUE },
});
