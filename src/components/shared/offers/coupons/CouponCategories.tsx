/*
 * Turns categories of coupons into listings of rows, leaving out empty categories and coupons that
 * have no code or are not to be shown. The picker supplies both the refusals and the handler for a
 * press.
 */
import { Fragment } from 'react';
import type { CouponCategory } from '@/api/coupons';
import { Separator } from '@/components/ui/Separator';
import { CouponListing } from './CouponListing';
import { CouponRow } from './CouponRow';
import type { CouponPicker } from './useCouponPicker';

type CouponCategoriesProps = {
  picker: CouponPicker;
  categories: readonly CouponCategory[];
  /** A coupon that did not apply when the list was made can still be tried. */
  canTryAll?: boolean;
};

/** The coupons to choose from, a card for each category. */
export function CouponCategories({ picker, categories, canTryAll = false }: CouponCategoriesProps) {
  // Names serve as keys of the listings and codes as keys of the rows, so names must differ within
  // the page and codes within their category. A code without a refusal gives undefined, which
  // CouponRow tells apart from an empty reason.
  return categories.map(
    ({ category = '', couponDescList }) =>
      !!couponDescList?.length && (
        <CouponListing key={category} category={category}>
          {couponDescList.map(
            (coupon, index) =>
              coupon.showCoupon &&
              !!coupon.coupon && (
                <Fragment key={coupon.coupon}>
                  <CouponRow
                    coupon={coupon}
                    refusal={picker.refusals.get(coupon.coupon)}
                    canTry={canTryAll}
                    onPress={() => picker.pick(coupon)}
                  />
                  {index < couponDescList.length - 1 && <Separator />}
                </Fragment>
              ),
          )}
        </CouponListing>
      ),
  );
}
