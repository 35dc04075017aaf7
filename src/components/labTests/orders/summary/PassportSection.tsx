/*
 * Joins the passport row of an order to the overlay in which the number is entered. Both work on
 * the one usePassports state: the row opens the overlay, the overlay edits the numbers, and the
 * row reads what was saved.
 */
import { AddPassportNo } from '../../patients/passport/AddPassportNo';
import { PassportPaitentOverlay } from '../../patients/passport/PassportPaitentOverlay';
import { numberOf } from '../../patients/passport/model';
import { usePassports } from '../../patients/passport/usePassports';
import type { OrderDetails } from '@/components/shared/orders/labTests/order';
import { common } from '@/config/strings/common';

/** Lets travellers have their passport number on the report. */
export function PassportSection({ order, onChanged }: { order: OrderDetails; onChanged: () => void }) {
  // The passport parts take lists of orders, so the single order is wrapped.
  const orders = [order];
  const issue = 'updatePassportDetails_TestOrderSummaryView';
  const passports = usePassports(orders, {
    issue,
    failureText: common.somethingWentWrong,
    keepsRefused: true,
    onChanged,
  });
  // The overlay is mounted only while open, but the typed numbers live in the hook, outside it.
  return (
    <>
      <AddPassportNo
        ordersList={orders}
        isAdded={passports.isAdded}
        number={numberOf(order, passports.saved)}
        testID="button-passportNo"
        onPressAdd={passports.open}
      />
      {passports.isOpen && (
        <PassportPaitentOverlay
          patientArray={orders}
          numbers={passports.numbers}
          onChange={passports.setNumbers}
          onPressDone={passports.done}
          onPressClose={passports.close}
        />
      )}
    </>
  );
}
