import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { AppConfig } from '@/config/AppConfig';
import { universalSearchKeywords as lines } from '@/config/strings/codes';
import { navigateToScreenWithEmptyStack } from '@/helpers/navigation';
import { searchToggled } from './events';
import type { MedicineSearchParams } from './model';

/** Takes a search that began at the pharmacy's home to the doctors or the lab tests. */
export function useSearchToggle(params: MedicineSearchParams, searchText: string) {
  const navigation = useNavigation<Navigation>();
  const [isFirst, setIsFirst] = useState(true);
  const isShown =
    params.navSrcForSearchSuccess === lines.pharmacyHome && params.isSearchScreenToggleOptionsVisible;

  return {
    searchScreenToggleOptions: isShown ? AppConfig.Configuration.UNIVERSAL_SEARCH_SCREEN_OPTIONS : [],
    // The other options open pages of their own, so this one is always the selected one.
    selectedOption: lines.medicines,
    onPressOption(option: string) {
      setIsFirst(false);
      searchToggled(option, Boolean(params.isUniversalSearch), isFirst);
      if (option.toLowerCase() === lines.consult.toLowerCase())
        navigateToScreenWithEmptyStack(AppRoutes.ConsultHomeScreen, { searchText, autoFocusSearch: true });
      else if (option === lines.labTest)
        navigation.navigate(AppRoutes.SearchTestScene, { searchText, movedFrom: 'searchbar' });
    },
  };
}
