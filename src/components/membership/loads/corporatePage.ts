import type { CorporateMembership } from '@/api/contentTypes';

/** What an employer's page says of its plan. How much of it is left stands in the plan itself. */
export function corporatePageOf({ corporateData: company, packageData: plan }: CorporateMembership) {
  return {
    corporateName: company?.corporateName ?? '',
    corporateLogo: company?.corpMobileLogo ?? '',
    bannerImage: company?.corpBannerMobileImg ?? '',
    packageName: plan?.packName ?? '',
    bannerText: plan?.packShortDesc ?? '',
    packFAQs: (plan?.packFAQs ?? []).map(({ packFaqQuestion = '', packFaqAnswer = '' }) => ({
      faqQuestion: packFaqQuestion,
      faqAnswer: packFaqAnswer,
    })),
    packageBenefitData: (plan?.packageBenefitData ?? []).map(({ benefitCTAAction: action, ...benefit }) => ({
      ...benefit,
      benefitCTAAction: action?.meta?.actionMobile,
      ...(action?.url && { redirectUrl: action.url }),
    })),
  };
}

export type CorporatePage = ReturnType<typeof corporatePageOf>;
