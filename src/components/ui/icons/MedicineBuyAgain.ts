// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const MedicineBuyAgain = icon(
  { size: 'sm', iconName: 'medicineBuyAgainIcon' },
  { source: require('./medicine_buy_again.webp') },
);
