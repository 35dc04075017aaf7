/** The reasons offered to a patient who cancels a consultation. */
export const CancelConsultation = {
  reason: [
    'Doctor did not join the consult',
    'Booked with wrong user details',
    'Doctor denied your preferable mode of consult',
    'Audio Video Issues',
    'Others (Please specify)',
  ],
};
