type Prescription = { healthRecord?: true };

/** The prescriptions that were taken from the health records. */
export const getEPrescriptionsFromAllPrescriptions = <One extends Prescription>(all: readonly One[]) =>
  all.filter((one): one is Extract<One, { healthRecord: true }> => Boolean(one.healthRecord));

/** The prescriptions that the user has uploaded. */
export const getPhysicalPrescriptionsFromAllPrescriptions = <One extends Prescription>(all: readonly One[]) =>
  all.filter((one): one is Exclude<One, { healthRecord: true }> => !one.healthRecord);

function decoded(address: string) {
  try {
    return decodeURIComponent(address);
  } catch {
    return address;
  }
}

const withoutLast = (text: string, sign: string, unwanted: RegExp) => {
  const pieces = text.split(sign);
  return unwanted.test(pieces.at(-1) ?? '') ? pieces.slice(0, -1).join(sign) : text;
};

/** The address of a prescription without the patient's number and the kind of file at its end. */
export const formatPdfUrls = (address: string) =>
  withoutLast(withoutLast(decoded(address), '&', /uhid/i) || address, '.', /application\/pdf/);
