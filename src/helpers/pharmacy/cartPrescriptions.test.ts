/*
 * Takes a photo through upload, saving and removal with a test customer's client, then makes one
 * upload fail. The save callback is a mock, so its recorded input is sent to the cart by hand to
 * see what the cart then holds.
 */
import { pharmacyCustomer } from '../../../jest/pharmacyCustomer';
import { removePrescriptionFromCart, uploadPhysicalPrescriptionsToServerCart } from './cartPrescriptions';
import { saveCartServerCall } from '@/store/pharmacyCart/serverCalls';

const photo = { base64: 'aGVsbG8=', fileType: 'image/PNG', title: 'Rx' };

test('a photo is stored, put into the cart and taken out again; one that is not stored is told', async () => {
  const { client, patients } = await pharmacyCustomer('9733400001');
  const patient = patients[0]!;
  const save = jest.fn();
  const tellFailure = jest.fn();
  const upload = (files = [photo]) =>
    uploadPhysicalPrescriptionsToServerCart(client, patient, files, save, tellFailure);

  await upload();
  const send = async (cartInputDataV2: Parameters<typeof saveCartServerCall>[0]['cartInputDataV2']) =>
    (await saveCartServerCall({ client, cartInputDataV2 })).data.saveCartV2?.data?.prescriptionDetails;
  const [stored] = (await send(save.mock.lastCall[0])) ?? [];
  expect(stored).toMatchObject({ meta: { fileName: 'Rx' }, fileUrl: expect.stringMatching(/^http/) });
  removePrescriptionFromCart(stored!.lumyxFileId!, patient, save);
  // The flag marks the recorded change as a removal.
  expect(save.mock.lastCall[1]).toBe(true);
  expect(await send(save.mock.lastCall[0])).toEqual([]);

  save.mockClear();
  const refused = { data: { uploadDocument: { status: false, fileId: null, filePath: null } } };
  // Refuses only the first of the two uploads below. That one is enough to keep both photos out of
  // the cart and to have the failure told.
  jest.spyOn(client, 'mutate').mockResolvedValueOnce(refused as never);
  await upload([photo, photo]);
  expect(save).not.toHaveBeenCalled();
  expect(tellFailure).toHaveBeenCalledWith('Error occurred while uploading prescriptions.');
});
