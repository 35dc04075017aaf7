// Written by scripts/icons from its catalogue.
import { stillIcon } from './cachedIcon';

export const HealthCreditIcon = stillIcon({
  source: require('./health_credit_icon.webp'),
  style: { width: 28, height: 18 },
  resizeMode: 'cover',
});
