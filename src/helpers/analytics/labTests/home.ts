/*
 * Reports what users do on the diagnostics home: opening it, scrolling it, and clicking its
 * banners, its widgets or the button for ordering by telephone. Apart from one event that goes
 * straight to AppsFlyer, each function gives `tell` an event name and a builder for the
 * attributes, mostly starting with the common ones from `aboutUser`. Nothing is stored between
 * calls, so positions, counts of scrolls and the kind of user come from the caller or are derived
 * from its arguments.
 */
import type { Maybe } from '@/common/maybe';
import { AppConfig, AppEnv } from '@/config/AppConfig';
import { getAge } from '@/helpers/dates';
import { getUserType } from '@/helpers/profiles';
import { yesNo } from '../pharmacyCart';
import { postAppsFlyerEvent } from '../senders';
import { aboutUser, tagsOf, tell, whenGiven, type About, type Tags } from './attributes';

/**
 * Bypasses `tell` and reaches AppsFlyer alone. The caller has already decided between 'New' and
 * 'Repeat'.
 */
export const fireAppsFlyerHomepageViewed = (userType: 'New' | 'Repeat', customerId: Maybe<string>) =>
  postAppsFlyerEvent('Diagnostics_Homepage_Viewed', {
    'User Type': userType,
    af_customer_user_id: customerId,
  });

type HomeView = About & { source: string; areRecommendationsShown: boolean; city: Maybe<string> };

export const DiagnosticLandingPageViewedEvent = (view: HomeView) =>
  tell('Diagnostic landing page viewed', () => ({
    ...aboutUser(view),
    Source: view.source,
    'Recommendation Shown': yesNo(view.areRecommendationsShown),
    City: view.city,
  }));

type Banner = About & {
  /** From 1. */
  position: number;
  itemId: string | number;
  title: Maybe<string>;
  city: Maybe<string>;
};

export const DiagnosticBannerClick = (banner: Banner) =>
  tell('Diagnostic home page banner clicked', () => ({
    ...aboutUser(banner),
    position: banner.position,
    itemId: banner.itemId,
    'Banner title': banner.title,
    City: banner.city,
  }));

type Widget = About & {
  sectionName: Maybe<string>;
  city: Maybe<string>;
  /**
   * This and the two fields below go through `whenGiven`, because a widget may stand for a
   * category, an item or neither.
   */
  categoryName?: Maybe<string>;
  itemId?: Maybe<string | number>;
  itemName?: Maybe<string>;
};

export const DiagnosticHomePageWidgetClicked = (widget: Widget) =>
  tell('Diagnostic home page widgets clicked', () => ({
    ...aboutUser(widget),
    Source: 'Home Page',
    'Section Name': widget.sectionName,
    City: widget.city,
    ...whenGiven({
      'Category Name': widget.categoryName,
      'Item ID': widget.itemId,
      'Item Name': widget.itemName,
    }),
  }));

/**
 * `family` serves to derive the user type and is not sent itself. An empty `source` is replaced by
 * 'Tests', just like a missing one.
 */
type Scrolled = About & { family: unknown; source?: string; scrolls: number };

/** How far the user has scrolled the home so far. */
export function postScrollScreenDiagEvent({ patient, family, ...scrolled }: Scrolled) {
  // Decides the event name alone: production has a name of its own, and the attributes are the
  // same in both cases.
  const isReal = AppConfig.APP_ENV === AppEnv.PROD;
  // Spelled out by hand instead of taken from `aboutUser`, as the keys and values differ:
  // membership is 'True' or 'False' here, not the result of `yesNo`. Without a date of birth the
  // age arrives as '0'.
  const attributes = () => ({
    User_Type: getUserType(family),
    'Patient Name': patient?.firstName ?? '',
    'Patient UHID': patient?.uhid ?? '',
    'Patient age': getAge(patient?.dateOfBirth),
    'Orvana Member': scrolled.isMember ? 'True' : 'False',
    'Customer ID': patient?.id,
    'Patient gender': patient?.gender ?? '',
    'Mobile number': patient?.mobileNumber,
    'Page name': 'Diagnostic page',
    'Nav src': scrolled.source || 'Tests',
    Scrolls: scrolled.scrolls,
  });
  // The third argument stays the same under both event names.
  tell(
    isReal ? 'Screen scrolled diagnostics' : 'Screen Scrolled',
    attributes,
    'Diag_postScrollScreenDiagEvent',
  );
}

type CallToOrder = About & {
  /** A value of `PAGE_ID_TYPE`. */
  page: string;
  /** A value of `CALL_TO_ORDER_ACTIONS`. */
  action: string;
  /**
   * Sent as text, with '' for null or undefined; an id of 0 would still be sent as '0'.
   */
  cityId: Maybe<string | number>;
  sectionName?: Maybe<string>;
  itemId?: Maybe<string | number>;
  itemName?: Maybe<string>;
  tags?: Tags;
};

/** The button to order by telephone, on whatever page it stands. */
export const DiagnosticCallToOrderClicked = (call: CallToOrder) =>
  tell('Diagnostic Call to Order clicked', () => ({
    ...aboutUser(call),
    'Mobile Number': call.patient?.mobileNumber,
    Page: call.page,
    'Section Name': call.sectionName,
    ItemId: call.itemId,
    ItemName: call.itemName,
    'Patient City': String(call.cityId ?? ''),
    Action: call.action,
    ...tagsOf(call.tags),
  }));
