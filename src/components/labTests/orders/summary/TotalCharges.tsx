/*
 * Shows the result of chargesOf as rows that lead from the list price to the total, without
 * calculating anything itself.
 */
import { Separator } from '@/components/ui/Separator';
import { common } from '@/config/strings/common';
import { diagnosticsCartPage, diagnosticsCoupons, diagnosticsOrvana } from '@/config/strings/labTestCart';
import { diagnosticsOrders } from '@/config/strings/labTestOrders';
import type { Charges } from './model';
import { PriceRow } from './PriceRow';
import { Section } from './Section';

/**
 * Optional rows follow different rules: membership is left out only when undefined, so 0 would be
 * shown, while distance is left out at 0. Collection is shown even at 0. For example, 1400 - 150 -
 * 300 + 50 + 100 gives a total of 1100.
 */
export const TotalCharges = ({ charges }: { charges: Charges }) => (
  <Section title={diagnosticsOrders.totalCharges}>
    <PriceRow label={diagnosticsCoupons.totalMrp} amount={charges.totalMrp} />
    <PriceRow label={diagnosticsCoupons.discountOnMrp} amount={charges.mrpDiscount} isDiscount />
    <PriceRow label={diagnosticsCoupons.orvanaDiscount} amount={charges.orvanaDiscount} isDiscount />
    <PriceRow label={diagnosticsCoupons.couponDiscount} amount={charges.couponDiscount} isDiscount />
    {charges.membership !== undefined && (
      <PriceRow label={diagnosticsOrvana.orvanaMembership} amount={charges.membership} />
    )}
    <PriceRow label={diagnosticsCartPage.homeCollectionText} amount={charges.collection} />
    {charges.distance !== 0 && (
      <PriceRow label={diagnosticsCartPage.paidSlotText} amount={charges.distance} />
    )}
    <Separator />
    <PriceRow label={common.totalText} amount={charges.total} isTotal />
  </Section>
);
