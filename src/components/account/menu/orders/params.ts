/** What the account menu gives to the menu of orders, which hands it on to the lists. */
export type MenuParams = { patientId?: string; fromNotification?: boolean };
