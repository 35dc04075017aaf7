/** What editors write in the content-management service, as the application reads it. */

export type Observation = {
  /**
   * Ids arrive as numbers or as texts throughout these types. Bring both sides to one type before
   * comparing, since `12 === '12'` is false.
   */
  observationID?: number | string;
  observationName?: string;
  /** "0" marks a value that is measured on a condition only. */
  mandatoryValue?: string;
  /** "Yes" for a heading over the observations that follow. */
  isHeader?: string;
  PrintOrder?: number;
};

export type LabTestBanner = {
  id?: number | string;
  itemId?: number | string;
  bannerTitle?: string;
  bannerImage?: string;
  /**
   * The request for banners sends only page and city, so it does not choose among these values;
   * that is left to the reader of the list.
   */
  VisibleOn?: 'app' | 'web' | 'both';
  redirectUrlText?: string;
  redirectUrl?: string;
  newredirectUrl?: string;
};

/**
 * Names its fields with underscores, unlike `LabTestDetails`, so the two cannot stand in for each
 * other.
 */
export type PopularLabTest = {
  diagnostic_item_id?: number | string;
  diagnostic_item_name?: string;
  diagnostic_item_gender?: string;
  diagnostic_inclusions?: string[];
  diagnostic_inclusion_ids?: (number | string)[];
  testParametersCountWithHeaderLogic?: number;
};

/**
 * Shared by the widgets and, through `LabTestCartDetails`, by the cart: a change here reaches
 * both.
 */
export type WidgetItem = {
  itemId?: number | string;
  itemTitle?: string;
  itemName?: string;
  itemIcon?: string;
  itemImageUrl?: string;
  itemType?: string;
  bestseller?: boolean;
  redirect_url_app?: string;
  /**
   * Null and missing both occur in this type, so guard before going through the list.
   */
  inclusionData?:
    { incItemId?: number | string; incTitle?: string; incObservationData?: Observation[] }[] | null;
};

/**
 * Comes as a reply of its own, in lists for a page, inside the details of a test and beside the
 * items of a cart.
 */
export type LabTestWidget = {
  diagnosticWidgetTitle?: string;
  diagnosticWidgetType?: string;
  diagnosticWidgetCardType?: string;
  /**
   * A text: turn it into a number before sorting, since as texts "10" comes before "9".
   */
  diagnosticwidgetsRankOrder?: string;
  shownOnHomePage?: boolean;
  /** Names and the ids of the items that carry each. */
  ctags?: Record<string, (number | string)[]>;
  diagnosticWidgetData?: WidgetItem[];
};

export type LabTestDetails = {
  diagnosticItemID?: number | string;
  diagnosticItemName?: string;
  diagnosticUrlAlias?: string;
  diagnosticItemAliases?: string;
  diagnosticItemImageUrl?: string;
  diagnosticOverview?: { value?: string }[];
  /**
   * Ask `Array.isArray` before going through `TestObservation`: a text has a length too, but no
   * `map`.
   */
  diagnosticInclusionName?: {
    inclusionId?: number | string;
    inclusionName?: string;
    sampleTypeName?: string;
    /** An empty text when there are none. */
    TestObservation?: Observation[] | string;
  }[];
  diagnosticAge?: string;
  diagnosticGender?: string;
  diagnosticReportCustomerText?: string;
  diagnosticReportGenerationTime?: string;
  diagnosticPretestingRequirement?: string;
  diagnosticFAQs?: { faqQuestion?: string; faqAnswer?: string }[];
  diagnosticWidgetsData?: LabTestWidget[];
  conditional_parameter_text?: string;
  /**
   * Test whether it is truthy, not whether it equals `true`, which would miss the number 1.
   */
  showInclusionGrouping?: number | boolean;
  /**
   * A null from the service reaches the reader as a missing field, so one check for undefined is
   * enough.
   */
  subCategoryInclusions?: Record<string, { icon?: string; inclusions?: (number | string)[] }>;
};

/**
 * The keys are spelled as the reply is read; correcting `itemPrepration` here alone would leave
 * the field empty.
 */
export type LabTestCartDetails = WidgetItem & { itemPrepration?: string; itemParameterCount?: number };

/**
 * The name is the full one of the catalogue: a search for "CBC" gives "Complete Blood Count
 * (CBC)". Do not match it to the prescribed text by equality.
 */
export type PrescribedLabTest = {
  diagnostic_item_id?: number | string;
  diagnostic_item_name?: string;
  inclusions?: (number | string)[];
};

export type ParameterExplanation = {
  identifier?: number | string;
  title?: string;
  desc?: string;
  content?: { faqQuestion?: string; faqAnswer?: string; faqImg?: string }[];
};

export type BrandPage = {
  brandMobileBannerImg?: string;
  brandMainBannerImg?: string;
  brandBannersList?: { brandBannerImgUrl?: string; brandRedirectionUrl?: string }[];
  brandMenuList?: { MenuName?: string; MenuRedirectionUrl?: string }[];
};

export type ConsultPackageSummary = {
  /**
   * The key to the details: it is passed to `getConsultPackageDetailPrePurchase` as the plan id.
   */
  PackageIdentifier?: string;
  PackageName?: string;
  PackageDescription?: string;
  PackageBestSeller?: boolean;
  PackMobileBanner?: string;
  PackageSpecialityBanner?: string;
  SpecailtyIcons?: { MobileIcon?: string }[];
  PackagePlanDetails?: {
    PackagePlanType?: string;
    PackagePlanFinalPrice?: number;
    PackagePlanIsOneTap?: boolean;
  }[];
};

export type ConsultPlan = {
  PlanName?: string;
  PlanType?: string;
  PlanPrice?: number;
  PlanActualPrice?: number;
  /**
   * For the first plan this equals `PackagePlanFinalPrice` of the first plan in the summary. A
   * price sent as the text "999" arrives as the number 999.
   */
  PlanFinalPrice?: number;
  PlanCMSIdentifier?: string;
  PlanPreSelected?: boolean;
  PlanIsCorporate?: boolean;
  planBenefitData?: { IconImage?: string; Title?: string; Description?: string }[];
};

export type ConsultPackageDetails = {
  Packagedata?: {
    PackageMobileBanner?: string;
    PackageLongDescription?: string;
    PackageFaq?: { FaqQuestion?: string; FaqAnswer?: string }[];
    PackageTermConditions?: string;
    PackageCMSIdentifier?: string;
  };
  Plandata?: ConsultPlan[];
};

/**
 * The image address carries no size; a screen adds one as a query, such as `?imwidth=300`.
 */
export type VisualStory = { title?: string; visualStoryImageUrl?: string; visualStoryTargetUrl?: string };

/**
 * Does not fit the usual `success` and `data` pair: the company and the package stand side by side
 * next to `success`.
 */
export type CorporateMembership = {
  success?: boolean;
  corporateData?: { corporateName?: string; corpMobileLogo?: string; corpBannerMobileImg?: string };
  packageData?: {
    packName?: string;
    packShortDesc?: string;
    packageBenefitData?: {
      benefitName?: string;
      benefitShortDesc?: string;
      benefitIdentifier?: string;
      benefitImage?: string;
      benefitCTALabel?: string;
      benefitCTAType?: string;
      benefitCTAAction?: { url?: string; meta?: { actionMobile?: string } };
    }[];
    packFAQs?: { packFaqQuestion?: string; packFaqAnswer?: string }[];
  };
};
