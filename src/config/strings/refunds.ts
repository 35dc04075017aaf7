/** How long a refund takes, wherever it is told. */
export const refundTakes = '7-14 business days';
/** How long a bank takes to give back what a failed payment has taken. */
export const reversalTakes = '1-7 working days';
