/*
 * Gives a function that opens the symptom checker, a web page whose address comes from the app
 * configuration, in the shared web view.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { AppConfig } from '@/config/AppConfig';

export function useSymptomChecker() {
  const navigation = useNavigation<Navigation>();
  return () =>
    navigation.navigate(AppRoutes.CommonWebView, {
      url: AppConfig.Configuration.SYMPTOM_CHECKER,
      isAskVelora: true,
    });
}
