// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CloseModal = icon({ size: 'sm_l' }, { source: require('./close_modal.webp') });
