/** The free doctor consultation that comes with an order without a prescription. */
export const freeConsultMessage = {
  prescriptionMessage: 'Get a FREE Consultation by our expert doctor within the next 30 mins.',
  reviewOrderMessage:
    'Our Velora doctor will call you for a free consultation. Order will be processed only after the consultation in completed successfully.',
  orderConfirmationMessage: 'An Velora doctor will call you as soon are they are available.',
  orderSummaryMessage: 'Your Consult is booked with {{doctor_name}} and your appointment is at {{slot_time}}',
  reviewOrderHeader: 'FREE Consult will be booked for you',
  orderConfirmationHeader: 'FREE Consult booked for you',
  prescriptionOptionHeader: "I don't have a prescription",
};

/**
 * One way to deal with a missing prescription, told apart by its `id`; the title is only for
 * display and can be reworded.
 */
type PrescriptionOption = {
  id: string;
  title: string;
  /**
   * Independent of `enable`: 'sharePrescriptionLater' is enabled but not visible, so a caller has
   * to look at both flags.
   */
  visible: boolean;
  enable: boolean;
  /**
   * Optional in the type, although `option` always sets it, so readers must accept undefined too.
   */
  message?: string;
};

/**
 * Sets the parts that the options share, so the calls differ only in id, title and visibility. An
 * option that starts disabled needs its `enable` overridden after this call.
 */
const option = (id: string, title: string, visible: boolean): PrescriptionOption => ({
  id,
  title,
  visible,
  message: '',
  enable: true,
});

/** What a patient can do about the prescription that a cart needs. */
export const prescriptionOptions = [
  option('havePrescription', 'Upload Prescription Now', true),
  option('noPrescriptionDoConsult', 'Get a Free Prescription', true),
  option('sharePrescriptionLater', 'Share Prescription later', false),
];
