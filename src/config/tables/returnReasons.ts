/** Why medicines are sent back. */
export const ReturnOrderSubReason = [
  { subReasonID: 1, subReason: 'Damaged Items' },
  { subReasonID: 2, subReason: 'Wrong Items were delivered' },
  { subReasonID: 3, subReason: 'Wrong quantity received' },
  { subReasonID: 4, subReason: 'Items are near expiry date' },
  { subReasonID: 5, subReason: 'Other issues' },
];
