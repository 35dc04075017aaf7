// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const DeliveryScooterIcon = icon({ size: 'md' }, { source: require('./delivery_scooter_icon.webp') });
