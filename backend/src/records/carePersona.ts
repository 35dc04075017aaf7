/*
 * Offers a prepared medicine refill as a prescription, once as a resolver with the file's content
 * and once as an entry for the list of consultations. Both go through prescriptionOf, which
 * decides whether the account has a refill and makes sure that its PDF is stored. The id made
 * there links the two: the list hands it out, and the resolver accepts no other.
 */
import { isOnBadDay, nameOf, type Account } from '../core/accounts.ts';
import { originOf, ownMobile, type Context } from '../core/context.ts';
import { DAY } from '../core/dates.ts';
import { refuse } from '../core/errors.ts';
import { pdfOf } from '../core/pdf.ts';
import { productOf } from '../pharmacy/catalogue.ts';
import { moment } from './dates.ts';
import { keepFile, storedFile } from './files.ts';

/** The refill that a care manager prepares for members with a long treatment. */
const prepared = {
  product: 'velora-amlodipine-5-mg-tablet-15-s',
  quantity: 2,
  by: 'Velora Care Team',
  daysAgo: 2,
};

/**
 * Gives undefined unless the account is a member's with at least two people and the product is in
 * the catalogue. The refill belongs to the second person, not to the first.
 */
function prescriptionOf(account: Account) {
  const [self, partner] = account.people;
  const product = productOf(prepared.product);
  if (account.kind !== 'member' || !self || !partner || !product) return undefined;
  // Derived from the person, so each call yields the same id and finds the file that an earlier
  // call stored.
  const id = `refill-${partner.id}`;
  const lines = [
    '# Refill of your medicines',
    `${nameOf(partner)}, UHID ${partner.uhid ?? '-'}`,
    `Prepared by the ${prepared.by}`,
    '',
    `${product.name}: ${prepared.quantity} packs`,
  ];
  // The stored file is looked for first, so the PDF is kept once per account and id instead of
  // anew on each request.
  const file = storedFile(account, id) ?? keepFile(account, 'Refill.pdf', () => pdfOf(lines), id);
  // The date is counted back from now, so it moves along with the clock and stays two days old.
  return { id, person: partner, product, file, lines, date: moment(Date.now() - prepared.daysAgo * DAY) };
}

export function getPHRCarePersona(
  _: unknown,
  { mobileNumber, carePersonaid }: { mobileNumber: string; carePersonaid: string },
  context: Context,
) {
  // The account is settled before the id is looked at, so the refill is sought in that account
  // alone.
  const account = ownMobile(context, mobileNumber);
  const found = prescriptionOf(account);
  // No refill at all and a wrong id end in the same error. For a second person with id 7, the
  // accepted value is "refill-7".
  if (!found || found.id !== carePersonaid) throw refuse('INVALID_CARE_PERSONA_ID');
  const { person, product, file, lines, date } = found;
  const { fileName, mimeType } = file;
  // The content is rendered again from lines, not read from the stored file, while fileUrl leads
  // to the stored one. Both start from the same lines as long as the name, UHID and product stay
  // unchanged.
  return {
    file: { fileName, mimeType, content: Buffer.from(pdfOf(lines)).toString('base64') },
    fileUrl: file.addressAt(originOf(context)),
    prescription: {
      ItemDetails: [
        {
          id: product.sku,
          price: product.price,
          pack: product.packSize,
          qty: prepared.quantity,
          mou: product.units,
          medicineName: product.name,
        },
      ],
      mobileNumber: account.mobile,
      dateOfPrescription: date,
      prescribedBy: prepared.by,
      CustomerDetails: {
        firstName: person.firstName,
        lastName: person.lastName,
        patientName: nameOf(person),
        mailId: person.emailAddress,
      },
    },
  };
}

/** The same prescription in the list of consultations. */
export function carePersonaRecord(origin: string, account: Account) {
  // An account without a refill gives undefined, which the caller has to leave out of its list.
  const found = prescriptionOf(account);
  if (!found) return undefined;
  const { id, person, product, file, date } = found;
  const { fileName, mimeType } = file;
  // One address serves both the download and the cart, so the order refers to the same document
  // that the person sees.
  const downloadUrl = file.addressAt(origin);
  // documentId and sequenceId both carry the id that getPHRCarePersona expects as carePersonaid.
  // The quantity for the cart comes from prepared, as in the resolver, so the two agree. On a bad
  // day of the account, the diet advice is missing from the types.
  return {
    mainContent: {
      doctorName: prepared.by,
      source: 'Velora Care',
      documentId: id,
      isModificationAllowed: false,
      consultationRecordCategory: 'CARE_PERSONA',
      date,
      textOnCard: 'Refill of your medicines',
      isPrescriptionExists: true,
      isEnableFollowUp: false,
      isShowOrderTestsAndMeds: true,
      isDocuementsFromVCExists: false,
      isCarePersona: true,
      combinedConsultationType: ['Refill', 'Phone call', ...(isOnBadDay(account) ? [] : ['Diet advice'])],
      sequenceId: id,
      prescriptionName: 'Refill of your medicines',
      uhid: person.uhid,
      userName: nameOf(person),
    },
    details: {
      isDetailedFinding: false,
      downloadPrescriptionURL: [{ fileName, mimeType, downloadUrl }],
    },
    saveCartDetails: {
      patientId: person.id,
      appointementID: '',
      date,
      doctorName: prepared.by,
      forPatient: nameOf(person),
      medicinesName: [product.name],
      medicines: [{ medicineSKU: product.sku, quantity: prepared.quantity }],
      uploadedUrl: downloadUrl,
      lumyxPrescriptionFileId: file.id,
    },
  };
}
