/**
 * Supplies the wording for buying a consultation package and booking with it, from the list of
 * packages to the payment status and the confirmation. The first object serves the list and the
 * details, the second the steps, the purchase and the booking. Nothing is computed here: whoever
 * shows a text reads it by its key and adds the values itself.
 */
export const consultPackageList = {
  consultationPackages: 'CONSULTATION PACKAGES',
  noPackages: 'No packages available !',
  viewDetails: 'VIEW DETAILS',
  packageDetail: 'PACKAGE DETAIL',
  prodeedToPay: 'PROCEED TO PAY',
  cancelSubscription: 'CANCEL SUBSCRIPTION',
  cancellationPolicy: 'CANCELLATION POLICY',
  bookOneTap: 'Book Appointment',
  packageHelpline: 'For any queries, please contact ',
} as const;

/**
 * Texts such as payRs and orderId end in a space so that a value can follow directly: 'PAY ₹ ' and
 * 499 give 'PAY ₹ 499'. Trimming them would run label and value together. The promise of a doctor
 * within 15 minutes stands both in infoTwo and in doctorBookingInfo, so a new waiting time has to
 * be entered in both.
 */
export const consultPackages = {
  infoTitle: ' How does it work ?',
  infoOne: 'Select the patient’s profile for consultation and complete your booking.',
  infoTwo: 'An Velora doctor will be assigned to you in the next 15 minutes.',
  infoThree: 'View your booked appointment in the ‘My Appointment’ section on your app.',
  paymentStatus: 'PAYMENT STATUS',
  referenceNumber: 'Payment Reference Number :',
  viewInvoice: 'VIEW INVOICE',
  emailInvoice: 'EMAIL INVOICE',
  purchaseSuccessful:
    'The health package has been purchased successfully! You can go ahead and book your first consultation. We’ll assign a doctor as per availability. ',
  consultGuildeline:
    "In case you want to book a consultation later, you can do it from the “Package Details” on Specilaty screen or 'Orvana & Membership in My Account'.",
  viewPackage: 'VIEW PACKAGE',
  checkout: 'CHECKOUT',
  payRs: 'PAY ₹ ',
  selectPatient: 'Select Patient Name',
  patientSelectionGuide:
    'Make sure to add valid patient details, it will be reflected on Prescription and Invoice',
  oneTapConsultation: 'ONE TAP CONSULTATION',
  myPackages: 'My Packages',
  morePackagesForYour: 'More packages for you',
  packagesAndPlans: 'Packages and plans',
  bookedConsult: 'Consultations Booked',
  validTill: 'Valid Till',
  doctorBookingInfo: 'An Velora doctor will be assigned to you in the next 15 minutes.',
  speciality: 'Speciality',
  patientName: 'Patient Name',
  bookConsult: 'BOOK CONSULTATION',
  consultConfirmation: 'CONSULTATION CONFIRMATION',
  orderId: 'Order ID : ',
  viewALL: 'VIEW ALL',
  consultNow: 'CONSULT NOW',
  paymentPendingBooking:
    'Please wait while we proccess your payment. You can book consultation from specilaty screen later.',
  consultedDoctor: 'Doctors You Have Consulted',
  benefitExhausted:
    'Sorry! You have exhausted your consultation limit in this specialty. Please book a doctor under another specialty!',
} as const;
