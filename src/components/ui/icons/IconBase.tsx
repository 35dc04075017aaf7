import type { ComponentProps } from 'react';
import { Picture } from '../Picture';
import { overlay } from './overlay';

const boxes = new Map<string | undefined, { width: number; height: number }>([
  ['sm', { width: 24, height: 24 }],
  ['sm_l', { width: 18, height: 21 }],
  ['md_l', { width: 54, height: 54 }],
  ['lg', { width: 64, height: 64 }],
]);
const usualBox = { width: 48, height: 48 };

export type IconProps = ComponentProps<typeof Picture> & {
  /** "sm", "sm_l", "md_l" or "lg"; anything else is the usual 48 by 48. */
  size?: string;
  /** Names the picture for tests, as "button-" and this text. Screen readers pass over it: what it stands in has a name. */
  iconName?: string;
  borderRadius?: number;
};

export function IconBase({ size, style, iconName, ...rest }: IconProps) {
  return (
    <Picture
      testID={iconName ? `button-${iconName}` : undefined}
      style={[boxes.get(size) ?? usualBox, style]}
      {...rest}
    />
  );
}

export const icon = overlay(IconBase);
