/*
 * Shows a doctor's picture from its address, or a placeholder of equal size when the address is
 * missing or empty.
 */
import { CachedImage } from '@/components/ui/CachedImage';
import { DoctorPlaceholderImage } from '@/components/ui/icons/DoctorPlaceholderImage';

/**
 * A radius of 40 is half the side of 80, which makes the square a circle.
 */
const SIZE = { width: 80, height: 80, borderRadius: 40 };

export const DoctorPhoto = ({ address }: { address?: string | null }) =>
  address ? (
    <CachedImage source={{ uri: address }} resizeMode="cover" style={SIZE} />
  ) : (
    <DoctorPlaceholderImage resizeMode="contain" style={SIZE} />
  );
