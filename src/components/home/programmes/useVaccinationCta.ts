/*
 * Decides where a press on vaccination booking leads. The entry titled `TITLE` is picked from the
 * operator's list, and its action and address choose between the user's bookings, a link into the
 * app and a web page, each with its own analytics event posted first. The way to the bookings also
 * consults storage, because some users have to see the terms before them.
 */
import { useNavigation } from '@react-navigation/native';
import { useAppCommonData } from '@/providers/AppCommonData';
import { AppRoutes } from '@/common/routes';
import { StorageKeys } from '@/common/storageKeys';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { withQuery } from '@/helpers/links';
import { storage } from '@/platform/storage';
import { setVerifyCorporateEmailOtpAndSubscribe } from '@/store/orvanaMembership/slice';
import { store } from '@/store/store';
import { useHomeEvents } from '@/components/shared/homePages/events';
import { followBanner } from '@/components/shared/homePages/followBanner';
import type { HomeNavigation } from '@/components/shared/homePages/types';

const TITLE = 'Book Vaccination Slot';
const APP_LINK = 'vudovuderovozi://';

type VaccinationEntry = { title?: string; action?: string; url?: string };

/** The way to a vaccination, as the operator has set it. */
export function useVaccinationCta() {
  const navigation = useNavigation<HomeNavigation>();
  const { covidVaccineCtaV2, corporateSubscriptions } = useAppCommonData();
  const { postWidgetCleverTapEvent } = useHomeEvents();

  /** Who has vaccinations from an employer agrees to the terms first. */
  async function openBookings() {
    store.dispatch(setVerifyCorporateEmailOtpAndSubscribe('false'));
    // Without corporate subscriptions this is 0 and storage is not read. Otherwise it is the
    // stored identifier, and only whether it is truthy matters below.
    const benefit =
      corporateSubscriptions.length && (await storage.get(StorageKeys.vaccinationCmsIdentifier));
    // Anything but a stored 'yes', a missing value included, sends a user with a benefit to the
    // terms. Without a benefit this value is falsy, and the bookings open directly.
    const lacksTerms = benefit && (await storage.get(StorageKeys.hasAgreedVaccineTnC)) !== 'yes';
    navigation.navigate(lacksTerms ? AppRoutes.VaccineTermsAndConditions : AppRoutes.BookedVaccineScreen);
  }

  // The order of the cases matters: the corporate action leads to the bookings even when the entry
  // has an address, and the web view takes only what the first two cases leave.
  async function handleVaccinationCta({ action, url = '' }: VaccinationEntry) {
    // Without a page from the operator the user comes to their bookings.
    if (action === 'CORPORATE_VACCINATION' || !url) {
      postWidgetCleverTapEvent(CleverTapEventName.VACCINATION_BOOK_SLOT_CLICKED);
      await openBookings();
    } else if (url.includes(APP_LINK)) {
      postWidgetCleverTapEvent(CleverTapEventName.VACCINATION_CONSULT_CLICKED);
      await followBanner({ url });
    } else {
      postWidgetCleverTapEvent(CleverTapEventName.FAQs_ARTICLES_CLICKED);
      // The screen lets pages of our own know the user.
      navigation.navigate(AppRoutes.CommonWebView, { url: withQuery(url, { utm_source: 'mobile_app' }) });
    }
  }

  return {
    onBookVaccinePress() {
      const entries = (covidVaccineCtaV2?.data ?? []) as VaccinationEntry[];
      // A missing list or entry becomes `{}`, whose empty address leads to the bookings. The press
      // handler returns no promise, so a rejection has to end here.
      handleVaccinationCta(entries.find(({ title }) => title === TITLE) ?? {}).catch(() => {});
    },
  };
}
