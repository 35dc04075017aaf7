import type { Journey } from '../journey.ts';

/** A photo is kept among the health records, and the report of a laboratory on the phone. */
const documents: Journey = async (start) => {
  const user = start();
  await user.signIn('9800000093');
  await user.tap('Health Records');
  await user.tap('Clinical Documents');
  await user.tap('ADD DOCUMENT');
  await user.tap('Take A Photo');
  await user.tap('Keep photo');
  await user.type('Enter file name', 'Blood sugar of May');
  await user.tap('OK');
  await user.tap('SAVE');
  await user.see('Blood sugar of May');

  await user.open('TestReportScreen');
  await user.tap('Complete Blood Count (CBC)', 0);
  await user.tap('DOWNLOAD TEST REPORT');
  if (user.said().includes('Uh oh.. :(')) throw new Error('The report could not be downloaded.');
};

export default documents;
