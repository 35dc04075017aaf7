/*
 * Draws the bundled logo at 77 by 57, unless the caller's style, which is applied last, says
 * otherwise.
 */
import type { ImageProps } from 'react-native';
import { Picture } from './Picture';

type VeloraLogoProps = Pick<ImageProps, 'resizeMode' | 'style'>;

export const VeloraLogo = ({ style, resizeMode }: VeloraLogoProps) => (
  <Picture
    source={require('@/images/velora_logo.webp')}
    resizeMode={resizeMode}
    style={[{ width: 77, height: 57 }, style]}
  />
);
