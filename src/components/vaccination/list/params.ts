export type BookedVaccineParams = {
  /** The employer's plan that the user comes from. */
  subscriptionId?: string;
  /** The route of the terms, when they lie under this screen. */
  comingFrom?: string;
};
