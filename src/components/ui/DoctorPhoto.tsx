/*
 * Shows a photo cut to a circle, or a placeholder of the same size when the address is null,
 * missing or empty.
 */
import { CachedImage } from './CachedImage';
import { DoctorPlaceholderImage } from './icons/DoctorPlaceholderImage';

type DoctorPhotoProps = { address?: string | null; size?: number };

export function DoctorPhoto({ address, size = 80 }: DoctorPhotoProps) {
  // Half the size as radius turns the square into a circle: 80 gives 40.
  const disc = { width: size, height: size, borderRadius: size / 2 };
  return address ? (
    <CachedImage source={{ uri: address }} resizeMode="cover" style={disc} />
  ) : (
    <DoctorPlaceholderImage resizeMode="contain" style={disc} />
  );
}
