// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PaymentPendingIcon = icon({ size: 'sm' }, { source: require('./payment_pending_icon.webp') });
