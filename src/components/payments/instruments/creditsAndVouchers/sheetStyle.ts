/** The room that a section has in the payment screen's sheet. */
export const sheetStyle = { marginTop: 12, marginBottom: 24 };
