import { useNavigation } from '@react-navigation/native';
import { Medibar } from '@/components/shared/homePages/medibar/Medibar';
import type { HomeNavigation } from '@/components/shared/homePages/types';
import { useHome } from '../HomeContext';

/** The bar of appointments and orders that wait for the user. It shows below the page, also during a search. */
export function HomeMedibar() {
  const navigation = useNavigation<HomeNavigation>();
  const { medibarData, closeMedibar, isContentReady } = useHome();
  if (!medibarData || !isContentReady) return null;
  return (
    <Medibar medibarData={medibarData} navSrc="Home Page" navigation={navigation} onClose={closeMedibar} />
  );
}
