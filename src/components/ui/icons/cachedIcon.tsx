import { memo } from 'react';
import { CachedImage, type CachedImageProps } from '../CachedImage';
import { overlay } from './overlay';

export const cachedIcon = overlay(CachedImage);

/** An icon that looks the same everywhere: whatever callers pass is ignored. */
export const stillIcon = (fixed: CachedImageProps) =>
  memo(function Icon(_props: CachedImageProps) {
    return <CachedImage {...fixed} />;
  });
