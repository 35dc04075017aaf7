// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const FollowUpPhrIcon = icon({ size: 'sm' }, { source: require('./follow_up_phr_icon.webp') });
