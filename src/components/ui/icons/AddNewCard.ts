// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const AddNewCard = icon({ size: 'sm' }, { source: require('./add_new_card.webp') });
