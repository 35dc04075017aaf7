/** Whether a text is a mobile number, or the beginning of one that is still being typed. */
export const isValidPhoneNumber = (text: string) => /^(?:[6-9][0-9]{0,9}|234[0-9]{0,9})$/.test(text);
