export type BookedVaccineParams = {
  /** The employer's plan that the user comes from. */
  subscriptionId?: string;
};
