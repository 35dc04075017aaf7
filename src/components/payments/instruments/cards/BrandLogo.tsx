/*
 * Shows the picture of the card type whose code equals the brand; without a match WalletIcon gets
 * no image URL.
 */
import type { PaymentMethod } from '@/components/shared/payment/types';
import { WalletIcon } from '../WalletIcon';

type BrandLogoProps = { cardTypes: PaymentMethod[]; brand?: string | null };

export const BrandLogo = ({ cardTypes, brand }: BrandLogoProps) => (
  <WalletIcon imageUrl={cardTypes.find((type) => type.payment_method_code === brand)?.image_url} />
);
