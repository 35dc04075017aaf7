/** The most prescriptions of one medicine order. */
export const MAXIMUM_NUMBER_OF_PRESCRIPTION = 5;

/** What the gallery of the lab-test prescription upload offers. */
export const PRESCRIPTION_GALLERY_OPTION_ARRAY = [{ title: 'Photo Library' }, { title: 'Upload PDF' }];
