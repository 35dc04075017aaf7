/*
 * Reads the operator's values one by one and passes each to a provider's setter, a ref or a store
 * action. Every read goes through give, which skips a value that is not set and logs one that
 * fails, so the rest still get through. The readers differ in how they treat empty text, and that
 * decides whether the present value is kept, emptied or replaced by built-in content. It runs in
 * each refresh and again after a sign-out.
 */
import type { AppCommonData } from '@/providers/AppCommonData';
import type { JsonRecord } from '@/providers/appCommonValues';
import type { ConsultData } from '@/providers/ConsultData';
import { AppConfig } from '@/config/AppConfig';
import type { RemoteConfigKey } from '@/config/remoteConfigKeys';
import { CommonBugFender } from '@/platform/logging';
import { getRemoteConfigValue, remote } from '@/helpers/remoteConfig';
import { pharmacyHomepageActions as pharmacy } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';

const { text, number, json } = remote;
const isSwitchedOn = remote.switch;
/**
 * Turns empty text into undefined, which give does not hand on, so the receiver keeps what it has.
 */
const filledText = (name: string) => text(name) || undefined;

/** Parsed JSON, or the fallback where the operator set something empty on purpose. */
const jsonOr =
  <Value>(fallback: Value) =>
  (name: string) =>
    text(name) ? ((json(name) as Value | undefined) ?? fallback) : undefined;

/** Reads one value and hands it on, where there is one. A value that fails stops no other. */
function give<Value>(
  key: RemoteConfigKey,
  reader: (name: string) => Value | undefined,
  receive: (value: Value) => void,
  tag = `Error processing ${key}`,
) {
  try {
    const value = getRemoteConfigValue(key, reader);
    // Only undefined is held back: 0, false and an empty text are values and go through.
    if (value !== undefined) receive(value);
  } catch (error) {
    void CommonBugFender(tag, error);
  }
}

type CartValues = Partial<
  Record<'minCartValue' | 'minCartValueCOD' | 'maxCartValueCOD' | 'priceNotUpdateRange', number>
>;

/** Hands the operator's values that are no settings of `AppConfig` to the providers and the store. */
export function applyRemoteValues(app: AppCommonData, consult: ConsultData) {
  const { LOGIN_SECTION, COVID_VACCINE_SECTION } = AppConfig.Configuration;
  // Changes the type alone. Nothing checks that the parsed JSON is a record.
  const section = json as (name: string) => JsonRecord | undefined;

  // A tag is passed where the name in the log differs from the key.
  give(
    'NON_CART_DISCOUNT_PERCENT',
    number,
    app.setNonCardDiscountPrecentage,
    'Error processing setNonCardDiscountPercentage',
  );
  give(
    'CART_DEFAULT_THRESHOLD_VALUE',
    number,
    app.setCartDefaultThresholdValue,
    'Error processing setCartDefaultThreshHoldValue',
  );
  give(
    'VIEWPLANS_DEFAULT_THRESHOLD_VALUE',
    number,
    app.setViewPlansDefaultThresholdValue,
    'Error processing setViewPlansDefaultThresholdValue',
  );
  give('Orvana_Plans_Text', text, app.setOrvanaPlansText);
  give('NEW_CONSULT_HOME_AB_EXPERIMENT', isSwitchedOn, consult.setIsNewConsultHomeABExperiment);
  give('IS_DEFAULT_HOSPITAL_TAB', isSwitchedOn, (value) => {
    // Written into a ref, which by itself causes no render.
    consult.isHospitalVisit.current = value;
  });
  give('Need_Help_To_Contact_In', filledText, app.setNeedHelpToContactInMessage);
  give('Need_Help_Ticket_Reference_Text', filledText, app.setNeedHelpTicketReferenceText);
  // Unset or empty text hands on nothing here. Text that parses to null, such as 'null', hands on
  // the built-in section.
  give('Covid_Vaccine_Cta_Key', jsonOr<JsonRecord>(COVID_VACCINE_SECTION), app.setCovidVaccineCta);
  give('Covid_Vaccine_Cta_Key_V2', jsonOr<JsonRecord>(COVID_VACCINE_SECTION), app.setCovidVaccineCtaV2);
  give('Login_Section_Key', jsonOr<JsonRecord>(LOGIN_SECTION), app.setLoginSection);
  // Without any value of the operator's these sections have the built-in content.
  app.setCovidVaccineCta((current) => current ?? COVID_VACCINE_SECTION);
  // The function receives the latest value, including one handed on just above. These calls
  // therefore come after the reads, and fill a gap without replacing anything.
  app.setCovidVaccineCtaV2((current) => current ?? COVID_VACCINE_SECTION);
  app.setLoginSection((current) => current ?? LOGIN_SECTION);
  give('home_banner_offer_template', section, app.setHomeBannerOfferSection);
  give('one_tap_exotel_customer_support', section, app.setOneTapExotelCustomerSupport);
  give(
    'Need_Help_Return_Pharma_Order_Success_Message',
    filledText,
    app.setNeedHelpReturnPharmaOrderSuccessMessage,
  );
  give('Cart_Bank_Offer_Text', filledText, app.setCartBankOffer);
  give('uploadPrescription_Options', jsonOr<JsonRecord[]>([]), app.setUploadPrescriptionOptions);
  give('Non_Cart_TAT_Text', filledText, app.setNonCartTatText);
  give('Non_Cart_Delivery_Text', filledText, app.setNonCartDeliveryText);

  give('Mininum_Cart_Values', jsonOr<CartValues>({}), (limits) => {
    // A limit that is 0 or left out is skipped, and the store keeps its own: { minCartValue: 300 }
    // leads to one dispatch, and the empty fallback to none.
    if (limits.minCartValue) store.dispatch(pharmacy.setMinimumCartValue(limits.minCartValue));
    if (limits.minCartValueCOD) store.dispatch(pharmacy.setMinCartValueForCOD(limits.minCartValueCOD));
    if (limits.maxCartValueCOD) store.dispatch(pharmacy.setMaxCartValueForCOD(limits.maxCartValueCOD));
    if (limits.priceNotUpdateRange)
      store.dispatch(pharmacy.setCartPriceNotUpdateRange(limits.priceNotUpdateRange));
  });
  // Read with text and not with filledText, so an empty message is not held back here.
  give('Pharma_Discailmer_Message', text, (value) => store.dispatch(pharmacy.setPdpDisclaimerMessage(value)));
  // Unlike the cart limits above, a 0 is dispatched, since give stops only undefined.
  give('Tat_Decided_Percentage', number, (value) => store.dispatch(pharmacy.setTatDecidedPercentage(value)));

  give('Nudge_Message_Pharmacy_Home', section, (value) =>
    store.dispatch(pharmacy.setPharmaHomeNudgeMessage(value)),
  );
  give('Nudge_Message_Pharmacy_Cart', section, (value) =>
    store.dispatch(pharmacy.setPharmaCartNudgeMessage(value)),
  );
  give('Nudge_Message_Pharmacy_PDP', section, (value) =>
    store.dispatch(pharmacy.setPharmaPDPNudgeMessage(value)),
  );
}
