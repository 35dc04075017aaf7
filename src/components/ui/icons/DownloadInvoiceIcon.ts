// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const DownloadInvoiceIcon = icon(
  { size: 'sm', resizeMode: 'contain' },
  { source: require('./download_invoice_icon.webp') },
);
