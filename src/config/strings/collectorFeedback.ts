/** What a user may say of the visit that collected the samples. */
export const defaultReasonList = [
  { title: 'Arrived very Late' },
  { title: 'Did not seem Well-Trained' },
  { title: 'Velora Agent was not Polite' },
  { title: 'Didn’t Wear the PPE Kit or Gloves' },
  { title: 'I have other feedback' },
];

export const positiveReasonList = [{ title: 'I have positive feedback' }];
