/** What the account menu gives, handed on from menu to list. */
export type MenuParams = { patientId?: string; fromNotification?: boolean };
