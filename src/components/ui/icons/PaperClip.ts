// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PaperClip = icon({ size: 'sm' }, { source: require('./paper_clip.webp') });
