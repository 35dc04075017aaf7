/*
 * Fetches the prescription behind a care persona link and hands its medicines to the home screen
 * as a refill for the cart. The identifier and number come from the link or, failing that, from
 * storage, and must fit the signed-in user before the back end is asked. When they don't, or when
 * the fetch fails, the user stays where they are.
 */
import dayjs from 'dayjs';
import { dayText } from '@/helpers/dates';
import type { Patient } from '@/providers/appCommonValues';
import { AppRoutes } from '@/common/routes';
import { StorageKeys } from '@/common/storageKeys';
import { GET_PHR_CARE_PERSONA } from '@/graphql/documents/records/reading';
import type { ResultOf } from '@/graphql/graphql';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { storedDayRead } from '@/helpers/days';
import { fullName } from '@/helpers/text';
import { CommonBugFender } from '@/platform/logging';
import type { LinkTarget } from '@/helpers/ports';
import { storage } from '@/platform/storage';
import type { LinkHost } from '../linkHost';
import { leadHome, stayHere } from '../openLinkedRoute';
import { ownData } from '../ownData';

type CarePersona = NonNullable<ResultOf<typeof GET_PHR_CARE_PERSONA>['getPHRCarePersona']>;

/** The care persona that the attribution service gave for one link; it is deleted as it is read. */
async function takeStored() {
  const keys = [StorageKeys.carePersonaId, StorageKeys.mobileNumber];
  const [carePersonaId, mobileNumber] = await storage.getMany(keys);
  // Deleted before anything is checked, so a link that is then turned down uses the values up too
  // and they can't act on a later link.
  await storage.removeMany(keys);
  return { carePersonaId, mobileNumber };
}

type Family = Awaited<ReturnType<typeof ownData>>['family'];

/** The prescription, whose patient it knows by name alone, and what it orders. */
function refillOf({ prescription, file, fileUrl }: CarePersona, family: Family, currentPatient: Patient) {
  const items = (prescription?.ItemDetails ?? []).filter((item) => item !== null);
  const customer = prescription?.CustomerDetails;
  const day = prescription?.dateOfPrescription;
  // The first family member with the same full name is taken. If no name matches, the refill goes
  // to the current patient.
  const patient = family.find((one) => fullName(one) === fullName(customer)) ?? currentPatient;
  return {
    prescription: {
      id: patient.id,
      patientId: patient.id,
      uhid: patient.uhid,
      appointmentId: '',
      date: day ? dayText(storedDayRead(day)) : '',
      doctorName: prescription?.prescribedBy ?? '',
      forPatient: customer?.firstName ?? '',
      medicines: items.map(({ medicineName }) => medicineName).join(', '),
      uploadedUrl: fileUrl ?? '',
      lumyxPrescriptionFileId: file?.fileName,
    },
    lines: items.map(({ id, qty }) => ({ medicineSKU: String(id), quantity: Number(qty) })),
  };
}

/** Opens home, which puts the medicines that a care manager has prepared into the cart of their patient. */
export async function openCarePersonaLink(host: LinkHost, link: LinkTarget) {
  const stored = await takeStored();
  const { family, currentPatient, phoneNumber, ownsNumber } = await ownData();
  // The link holds an empty text for a value that its row doesn't carry, so this needs || to reach
  // the stored one; ?? would keep the empty text.
  const carePersonaid = link.carePersonaId || stored.carePersonaId;
  if (!carePersonaid || !currentPatient || !ownsNumber(link.mobileNumber || stored.mobileNumber))
    return stayHere();

  try {
    // Inside the try, so a failed token request ends in the catch below like a failed query.
    const client = host.buildGraphQLClient(await host.returnAuthToken());
    const { data } = await client.query({
      query: GET_PHR_CARE_PERSONA,
      variables: { mobileNumber: phoneNumber, carePersonaid },
    });
    // An empty answer is thrown so that it is logged and handled like a failed request.
    if (!data.getPHRCarePersona) throw new Error('The answer is empty');
    const refill = refillOf(data.getPHRCarePersona, family, currentPatient);
    postCleverTapEvent('PHR Click Record', {
      nav_src: 'care persona notification',
      phoneNumber,
      userName: refill.prescription.forPatient,
      uhid: currentPatient.uhid,
      doctorName: refill.prescription.doctorName,
      medicineDetails: refill.lines,
      deep_link_click_date: dayjs(data.getPHRCarePersona.prescription?.dateOfPrescription).format(
        'DD MMM YYYY, h:mm:ss a ',
      ),
    });
    // The refill travels as a parameter, and home does the filling of the cart.
    leadHome({ name: AppRoutes.HomeScreen, params: { cartData: { refill } } });
  } catch (error) {
    host.setLoading(false);
    void CommonBugFender('SplashScreen_fetchCarePersonaDetails', error);
    stayHere();
  }
}
