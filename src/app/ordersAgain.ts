/*
 * Registers a loader for each line of business; its module is imported when the loader is called,
 * not at registration.
 */
import { ordersAgain } from '@/components/shared/payment/orderAgain';

ordersAgain.consult = async () =>
  (await import('@/components/consultations/paymentResult/orderAgain')).onRetryConsultPayment;
ordersAgain.diagnostics = async () =>
  (await import('@/components/labTests/paymentResult/orderAgain')).onRetryDiagPayment;
ordersAgain.pharma = async () =>
  (await import('@/components/pharmacy/paymentResult/orderAgain')).onRetryPharmaPayment;
