import { AppConfig } from '@/config/AppConfig';
import { AppStrings } from '@/config/strings/appStrings';
import { LocalStrings } from '@/config/strings/localStrings';
import { DIAGNOSTIC_DEFAULT_NON_SERVICEABLE, CATEGORY_WIDGET_ARRAY } from '@/config/tables/labTestLists';
import { diagnosticSortingJson } from '@/config/tables/labTestSorting';
import { divisionFactorOf } from '@/config/tables/layout';
import { PossiblePaymentInfoFormats } from '@/config/tables/paymentInfoFormats';
import {
  PAYMENT_METHOD,
  PAYMENT_METHOD_CODE,
  VOUCHER_MARKETING_MESSAGE,
} from '@/config/tables/paymentMethods';

const at = (root: unknown, path: string) =>
  path.split('.').reduce<unknown>((value, key) => (value as Record<string, unknown>)[key], root);

/** Texts that callers fill, join or compare: a lost blank or another letter shows on a screen. */
test.each([
  ['appointmentDataError', 'An error occurred while processing the request, do you want to try again?'],
  ['proceedToCheckoutItems', 'Proceed to Checkout ({0} items)'],
  ['common.delete_report_confirm_text', 'Are you sure you want to delete the selected {0}?'],
  ['common.exotelMessage', ' is trying to reach you on your mobile phone via number '],
  ['common.requestMessage', '. We request you to answer the call.'],
  ['common.savingsOnBill', 'Savings of ₹ {amount} on the bill'],
  [
    'common.return_policy_message1',
    'Velora Pharmacy has a 2 day return policy, and we can allow returns  due to the following reasons:',
  ],
  ['uxCamScreenName.refer&Earn', 'Refer & Earn'],
  [
    'addressSelection.unserviceableText',
    ' This area is not servicable by us yet, until then please try different location.',
  ],
  ['aboutVeloraPharmacyList.5.title', 'Privacy Policy'],
  ['login.try_again', 'Try again after  —  {0}'],
  ['login.welcome_text', 'welcome\nto velorahub'],
  ['needHelpScreen.est_delivery_on', 'Est. Delivery on - '],
  ['consultType.follow_up_chat_days_text', 'Follow Up via text - valid for {0} days'],
  ['doctor_search_listing.filter_data.2.options.3', 'Next 3 Days'],
  ['appointments.availabilityList.3', 'Next 3 days'],
  ['vonageToast.wentWrong', 'Something went wrong!!  Trying to connect'],
  [
    'symptomChecker.reportPrepared',
    'Thank you 0. Based on the information shared by you, your medical report has been prepared.',
  ],
  [
    'medicine_search.noSearchResult',
    'We’re sorry, the item you searched could not be found.\nInstead you can continue your search by\n uploading prescription!',
  ],
  ['components.medicineDetails.helpers.liver', 'Liver:\n'],
  ['muiltdosages.3.multiple', 'spray(s)'],
  ['diagnosticCategoryTitle.categoryGrid', 'category_scroll'],
  ['diagnosticsCartPage.additionalChargeText', ' Additional charge of'],
  ['diagnosticsOrvana.additionalCashback', '{{Rs}}{{totalOrvanaCashback}}'],
  ['diagnosticsOrders.refundResampleCta', 'RESAMPLE | REFUND'],
  ['diagnosticsRefundResample.refundInitiatedOn', 'Refund Intiated on {{refundDate}} | {{refundTime}}'],
  ['payment.payRemainingAmountText', 'Now pay remaining ₹${amount} with \nother payment method'],
  ['Payment.pending', 'PAYMENT_PENDING_PG'],
  ['Vara_values.FILL_FORM', 'LEAD-FORM'],
  ['Vara_values.ADVANCE_DIABETES_QUESTIONAIRE.QUESTIONAIRE.1.OPTIONS.3.key', 'over10Years'],
  [
    'vaccineBooking.confirm_message',
    ' We have taken your request and will confirm your booking in 24 - 48 hours.',
  ],
  ['digitalTherapeutics.remoteValues.8TO16Hrs', '8-16 hrs'],
  ['digitalTherapeutics.dateFormatTxt', 'MMM DD, yyyy'],
  ['referAndEarn.referrerInnerBanner.saveRupees', 'Save ₹{saveAmount}'],
  [
    'refAndEarn.shareReferrerLink.howItWorks.pointThreeNote',
    'Not valid for order below {currency}{validUptoPurchase}*',
  ],
])('%s', (path, text) => {
  expect(at(AppStrings, path)).toBe(text);
});

test('the older texts and the constant tables hold what others compare with', () => {
  expect(LocalStrings).toMatchObject({
    incorrect_otp_description: 'Incorrect OTP. You have {0} more {1}.',
    jpg: ' Use JPG and PNG file format only.',
    paymentRefund: 'REFUND PROCESSED',
  });
  expect(LocalStrings.monthsName[2]).toBe('March');
  expect([PAYMENT_METHOD.REWARDS, PAYMENT_METHOD_CODE.ZEST_MONEY]).toEqual(['REWARD', 'ZESTMONEY']);
  expect(VOUCHER_MARKETING_MESSAGE.CARD_EXPIRED).toBe('Card is Expired');
  expect(PossiblePaymentInfoFormats.REFUND_UNKNOWN).toBe('RefundInReview');
  expect(CATEGORY_WIDGET_ARRAY).toEqual(['category', 'category_scroll']);
  expect(DIAGNOSTIC_DEFAULT_NON_SERVICEABLE.cityId).toBe('9');
  expect(diagnosticSortingJson.map(({ title, data }) => `${title}: ${data.join(', ')}`)).toEqual([
    'Price: High to Low, Low to High',
    'Name: A-Z, Z-A',
    'Popularity: High to Low, Low to High',
    'No of tests: High to Low, Low to High',
  ]);
  expect([812, 750, 700, 650].map(divisionFactorOf)).toEqual([2.2, 1.7, 1.7, 1.5]);
});

/** The settings keep copies of a few texts, so that login loads without the files of the lab tests. */
test('settings and texts say the same', () => {
  const { Configuration } = AppConfig;
  const { diagnostics, diagnosticsCartPage, diagnosticsCartPageConfigMessages, digitalTherapeutics } =
    AppStrings;
  expect(diagnosticsCartPageConfigMessages).toMatchObject(
    Configuration.DIAGNOSTICS_CARTPAGE_CONFIGURABLE_MESSAGE,
  );
  expect(diagnosticsCartPage.reviewPagePolicyText).toBe(
    Configuration.DIAGNOSTIC_REVIEW_ORDER_DISCLAIMER_TEXT,
  );
  expect(Configuration.DIAGNOSITCS_WIDGET_TITLES).toMatchObject({
    topPackages: diagnostics.topPackagesText,
    topLabTests: diagnostics.topLabTestsText,
    topPackagesAndTests: diagnostics.topPackagesAndTestsText,
    similarPackages: diagnostics.similarPackages,
  });
  expect(Configuration.SMBG_SYMPTOMS_LIST).toEqual(digitalTherapeutics.symptomsChoice);
  const { mealType, question } = digitalTherapeutics.remoteValues;
  expect(Configuration.SMBG_HAPPY_FLOW_QUESTIONNAIRE.submitValues[1]?.heading).toBe(mealType);
  expect(Configuration.SMBG_HAPPY_FLOW_QUESTIONNAIRE.dataEntry.map((entry) => entry.question)).toEqual(
    Object.values(question),
  );
  expect(Configuration.CHAT_ROOM_CARD_BTN_TEXT).toBe(AppStrings.symptomChecker.medicalAssessmentText);
  expect(Configuration.SYM_CHECKER_CARD_BTN_TEXT).toBe(AppStrings.symptomChecker.proceedInfo);
  expect(Configuration.HOME_SCREEN_KORVIX_TEXT).toBe(AppStrings.common.KorvixText);
  expect(Configuration.VaraHealthLifeText).toBe(AppStrings.common.VaraHealthLifeText);
});
