import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { AppRoutes } from '@/common/routes';
import { AppConfig } from '@/config/AppConfig';

export function useSymptomChecker() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  return () =>
    navigation.navigate(AppRoutes.CommonWebView, {
      url: AppConfig.Configuration.SYMPTOM_CHECKER,
      isAskVelora: true,
    });
}
