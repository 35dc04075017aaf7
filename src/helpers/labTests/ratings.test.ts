/*
 * Pins the borders of the scale: 0 and 6 give nothing, and 3 still gets the longer list.
 */
import { getReasonList, getReviewTag } from './ratings';

test.each([
  [0, '', 0],
  [1, 'TERRIBLE', 5],
  [3, 'AVERAGE', 5],
  [4, 'GOOD', 1],
  [5, 'EXCELLENT', 1],
  [6, '', 0],
])('%d stars read "%s" and ask for one of %d reasons', (rating, tag, reasons) => {
  expect(getReviewTag(rating)).toBe(tag);
  expect(getReasonList(rating)).toHaveLength(reasons);
});
