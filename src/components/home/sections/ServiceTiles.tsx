import { useAppCommonData } from '@/app/providers/AppCommonData';
import { AppConfig } from '@/config/AppConfig';
import { balanceOf } from '@/helpers/healthCredits';
import { useProductLines } from '../actions/useProductLines';
import { useHome } from '../HomeContext';
import { HomeMenuOptions } from '../widgets/HomeMenuOptions';

const tileIds = [1, 2, 3, 4, 5, 6];

export function ServiceTiles() {
  const { isHealthCreditLoading } = useHome();
  const { healthCredits } = useAppCommonData();
  return (
    <HomeMenuOptions
      {...useProductLines()}
      menuViewOptions={tileIds}
      isHealthCreditLoading={isHealthCreditLoading}
      healthCredits={balanceOf(healthCredits)}
      deliveryRibbonTagText={AppConfig.Configuration.DeliveryIn_TAT_Text}
    />
  );
}
