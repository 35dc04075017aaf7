/*
 * Gives four press handlers that lead out of home. Three of them report the tap first and then
 * open a web address; the fourth chooses between the membership screen and a web address, and
 * reports nothing here. The addresses come from the configuration, apart from the blog's outside
 * production. They open through one shared route, except for the risk level page on iPhones.
 */
import { useNavigation } from '@react-navigation/native';
import { Linking } from 'react-native';
import { useAppCommonData } from '@/providers/AppCommonData';
import { AppRoutes } from '@/common/routes';
import { AppConfig, AppEnv } from '@/config/AppConfig';
import { Vara_values } from '@/config/strings/bankMembership';
import { common } from '@/config/strings/common';
import { useConfiguration } from '@/config/useConfiguration';
import { CleverTapEventName as CleverTap } from '@/helpers/analytics/names';
import { isIos, setBugFenderLog } from '@/platform/logging';
import { useHomeEvents } from '@/components/shared/homePages/events';
import type { HomeNavigation } from '@/components/shared/homePages/types';

/** The ways to articles and to pages that help to stay healthy. */
export function useHealthPages() {
  const navigation = useNavigation<HomeNavigation>();
  const { varaUserSubscriptions, varaStatus } = useAppCommonData();
  const { postWidgetCleverTapEvent } = useHomeEvents();
  const { BLOG_URL, COVID_RISK_LEVEL_URL, KORVIX_URL, VARA_HEALTHY_LIFE_URL } = useConfiguration();
  // `more` is spread after the address, so extra route parameters such as the microphone flag
  // travel along with it.
  const openPage = (covidUrl: string, more?: object) =>
    navigation.navigate(AppRoutes.CovidScan, { covidUrl, ...more });

  return {
    onPressReadArticles() {
      postWidgetCleverTapEvent(CleverTap.READ_BLOG_VIEWED, 'Blog Widget');
      openPage(AppConfig.APP_ENV === AppEnv.PROD ? BLOG_URL : common.stagingBlogUrl);
    },

    onPressRiskLevel() {
      postWidgetCleverTapEvent(CleverTap.CHECK_RISK_LEVEL_CLICKED);
      // The tap has been reported by now, so a press counts even when no address is configured and
      // nothing opens.
      if (!COVID_RISK_LEVEL_URL) return;
      // The page listens to the user's cough, which the system's own browser does better on iPhones.
      if (isIos())
        Linking.openURL(COVID_RISK_LEVEL_URL).catch(() =>
          setBugFenderLog('CONSULT_ROOM_FAILED_OPEN_URL', COVID_RISK_LEVEL_URL),
        );
      else openPage(COVID_RISK_LEVEL_URL, { requestMicroPhonePermission: true });
    },

    onPressKorvix() {
      postWidgetCleverTapEvent(CleverTap.TESVAN_PROGRAM_CLICKED);
      openPage(KORVIX_URL);
    },

    onPressHealthyLife() {
      // Needs both the subscription and the active status: while the subscription is still absent,
      // an active status alone leads to the web address.
      if (varaUserSubscriptions && varaStatus === Vara_values.ACTIVE_STATUS)
        navigation.navigate(AppRoutes.MembershipDetails, {
          membershipType: String(varaUserSubscriptions.name ?? ''),
          isActive: varaUserSubscriptions.isActive,
        });
      else openPage(VARA_HEALTHY_LIFE_URL);
    },
  };
}
