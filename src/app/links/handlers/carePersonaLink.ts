import dayjs from 'dayjs';
import type { Patient } from '@/providers/appCommonValues';
import { AppRoutes } from '@/common/routes';
import { StorageKeys } from '@/common/storageKeys';
import { GET_PHR_CARE_PERSONA } from '@/graphql/documents/records/reading';
import { CartSource } from '@/graphql/enums/pharmacy';
import type { ResultOf } from '@/graphql/graphql';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { CommonBugFender } from '@/platform/logging';
import type { LinkTarget } from '@/helpers/ports';
import { storage } from '@/platform/storage';
import { PharmacyActionTypes } from '@/store/actionTypes';
import type { CartChange } from '@/store/pharmacyCart/serverCalls';
import { store } from '@/store/store';
import type { LinkHost } from '../linkHost';
import { openStack, stayHere } from '../openLinkedRoute';
import { ownData } from '../ownData';

type CarePersona = NonNullable<ResultOf<typeof GET_PHR_CARE_PERSONA>['getPHRCarePersona']>;

/** The care persona that the attribution service gave for one link; it is deleted as it is read. */
async function takeStored() {
  const keys = [StorageKeys.carePersonaId, StorageKeys.mobileNumber];
  const [carePersonaId, mobileNumber] = await storage.getMany(keys);
  await storage.removeMany(keys);
  return { carePersonaId, mobileNumber };
}

function readPrescription({ prescription, file, fileUrl }: CarePersona) {
  const items = (prescription?.ItemDetails ?? []).filter((item) => item !== null);
  return {
    lines: items.map(({ id, qty }) => ({ medicineSKU: String(id), quantity: Number(qty) })),
    medicines: items.map(({ medicineName }) => medicineName).join(', '),
    date: dayjs(prescription?.dateOfPrescription),
    doctorName: prescription?.prescribedBy ?? '',
    forPatient: prescription?.CustomerDetails?.firstName ?? '',
    fileUrl,
    fileName: file?.fileName,
  };
}

const cartChange = (
  prescription: ReturnType<typeof readPrescription>,
  patient: Patient,
): CartChange['cartInputDataV2'] => ({
  patientId: patient.id,
  prescriptionType: 'UPLOADED',
  prescriptionDetails: [
    {
      fileUrl: prescription.fileUrl,
      lumyxFileId: prescription.fileName || patient.id,
      uhid: patient.uhid,
      appointmentId: '',
      meta: {
        doctorName: prescription.doctorName,
        patientName: prescription.forPatient,
        medicineNames: prescription.medicines,
        createdAt: prescription.date.format('DD MMM YYYY'),
      },
    },
  ],
  medicineOrderCartLineItems: prescription.lines,
  cartSource: CartSource.CARE_PERSONA,
});

/** Puts the medicines that a care manager has prepared into the cart, and opens it. */
export async function openCarePersonaLink(host: LinkHost, link: LinkTarget) {
  const stored = await takeStored();
  const { currentPatient, phoneNumber, ownsNumber } = await ownData();
  const carePersonaid = link.carePersonaId || stored.carePersonaId;
  if (!carePersonaid || !currentPatient || !ownsNumber(link.mobileNumber || stored.mobileNumber))
    return stayHere();

  try {
    const client = host.buildGraphQLClient(await host.returnAuthToken());
    const { data } = await client.query({
      query: GET_PHR_CARE_PERSONA,
      variables: { mobileNumber: phoneNumber, carePersonaid },
    });
    if (!data.getPHRCarePersona) throw new Error('The answer is empty');
    const prescription = readPrescription(data.getPHRCarePersona);
    const payload: CartChange = { client, cartInputDataV2: cartChange(prescription, currentPatient) };
    store.dispatch({ type: PharmacyActionTypes.UPLOAD_PRESCRIPTIONS, payload });
    postCleverTapEvent('PHR Click Record', {
      nav_src: 'care persona notification',
      phoneNumber,
      userName: prescription.forPatient,
      uhid: currentPatient.uhid,
      doctorName: prescription.doctorName,
      medicineDetails: prescription.lines,
      deep_link_click_date: prescription.date.format('DD MMM YYYY, h:mm:ss a '),
    });
    openStack([{ name: AppRoutes.TabBar }, { name: AppRoutes.PharmacyCart }]);
  } catch (error) {
    host.setLoading(false);
    void CommonBugFender('SplashScreen_fetchCarePersonaDetails', error);
    stayHere();
  }
}
