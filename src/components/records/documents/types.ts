const TEST_REPORT = 'LabTest';

/** As a document says what it is; a test report is sent under another word than it is stored. */
export const storedType = (sent: string) => (sent === 'Test Reports' ? TEST_REPORT : sent);

/** The name of a document's type as the user reads it. */
export const typeLabel = (type: string) => (storedType(type) === TEST_REPORT ? 'Test Report' : type);
