/** A failed payment spends its order: each places the order again, for a new payment that names the failed one. */
export { onRetryConsultPayment } from './retryConsult';
export { onRetryDiagPayment } from './retryLabTests';
export { onRetryPharmaPayment } from './retryPharmacy';
