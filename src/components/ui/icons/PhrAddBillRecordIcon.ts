// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PhrAddBillRecordIcon = icon(
  { size: 'md' },
  { source: require('./phr_add_bill_record_icon.webp') },
);
