/*
 * Feeds the requests replies that stray from their declared types and checks what callers receive.
 * Each row gives a path, the request, the raw reply and the expected data; `answerTo` puts the
 * reply in place and returns the function that takes it away.
 */
import { answerTo } from '../../jest/answerTo';
import { getConsultPackageDetailPrePurchase, getDiagnosticTestDetails } from './content';
import { fetchAutoApplyCoupon } from './coupons';
import { fetchAskVeloraContent } from './staticFiles';

const { stringify } = JSON;

// The declared type decides: `errorCode` "0" becomes 0, but the coupon "0150" stays a text and
// keeps its leading zero.
test.each([
  [
    'the price of a package as a text',
    '/getplandetail',
    () => getConsultPackageDetailPrePurchase('family'),
    stringify({ Plandata: [{ PlanFinalPrice: '999', PlanName: null }] }),
    { Plandata: [{ PlanFinalPrice: 999 }] },
  ],
  [
    'no error of an automatic coupon as a text',
    '/autoapply',
    () => fetchAutoApplyCoupon({ type: 'Consult' }),
    stringify({ errorCode: '0', errorMsg: null, response: [{ coupon: '0150' }] }),
    { errorCode: 0, response: [{ coupon: '0150' }] },
  ],
  [
    'a lab test without what it measures',
    '/diagnostic/',
    () => getDiagnosticTestDetails('diagnostic', 12, undefined, 1),
    stringify({
      data: { subCategoryInclusions: null, diagnosticInclusionName: [{ TestObservation: null }] },
    }),
    { data: { diagnosticInclusionName: [{}] } },
  ],
  [
    'the symptom checker without symptoms',
    '',
    fetchAskVeloraContent,
    stringify({ entryPoints: { subText: 'How are you?', symptoms: null } }),
    { entryPoints: { subText: 'How are you?' } },
  ],
])('services may send %s', async (_, path, ask, text, expected) => {
  const restore = answerTo(path, () => new Response(text));
  const { data } = await ask();
  restore();
  // Strict, so a null has to vanish with its key; a key left behind as undefined would fail.
  expect(data).toStrictEqual(expected);
});
