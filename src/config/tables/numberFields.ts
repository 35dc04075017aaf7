/**
 * Fields that the application reckons with, in answers that no schema binds: services write them as numbers or as
 * texts. Ids are none of them, since those are only compared and may begin with a zero.
 */
export const numberFields = new Set(
  [
    // Medicines
    'price special_price mrp quantity MaxOrderQty maxOrderQty suggested_qty merchandising',
    'is_in_stock is_prescription_required sell_online section_position count matchingProducts min max',
    // Bills of medicines
    'invoiceValue cashValue discountValue deliveryCharges issuedQty',
    // Coupons
    'errorCode savings cashback discount discountAmt billAmount couponFree',
    // Lab tests
    'PrintOrder testParametersCountWithHeaderLogic itemParameterCount showInclusionGrouping',
    // Plans, what they cost and what they save
    'PackagePlanFinalPrice PlanPrice PlanActualPrice PlanFinalPrice currentSellingPrice durationInMonth',
    'valid_duration min_transaction_value upgrade_transaction_value expires_in is_one_tap_consultation_plan',
    'total used remaining available_count amount_paid selling_price HC_used',
    'consult pharma diagnostics delivery',
    // Doctors
    'onlineConsultationFees physicalConsultationFees fee slashed_price cashback_amount bookingFee',
    'experience earliestSlotInMinutes delayTime chatDays latitude longitude lat lng',
    // Ways to pay
    'seq',
  ].flatMap((names) => names.split(' ')),
);
