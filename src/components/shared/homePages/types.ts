import type { RouteProp } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import type { EPrescription } from '@/helpers/pharmacy/ePrescriptions';

/** What home can be opened with. */
export type HomeParams = {
  /** A membership was bought just before; together with `paymentStatus` "success" it is welcomed. */
  orvanaActivated?: boolean;
  paymentStatus?: string;
  /** The link that opened home brings its own cart. */
  comingFromLink?: boolean;
  /** Orders again what an appointment prescribed, or the refill that a care manager has prepared. */
  cartData?: {
    id?: string;
    cartFor?: 'Medicines' | 'Diagnostics';
    refill?: { prescription: EPrescription; lines: { medicineSKU: string; quantity: number }[] };
  };
  isDeeplink?: boolean;
  isFreeConsult?: boolean;
  isReset?: boolean;
};

export type HomeRoute = RouteProp<{ HomeScreen: HomeParams | undefined }, 'HomeScreen'>;
export type HomeNavigation = Navigation;

/** How home's events name the page that the user comes from. */
export const HOME_SOURCE = 'Home Screen';
