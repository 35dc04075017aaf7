/*
 * Joins the loaded request with the steps a user can take on it: adding photos to items, sending
 * them, seeing refunds and asking for help. `target` links the photo popup to an item: `begin` or
 * `addMore` sets it, which opens the popup, and picking files or closing clears it. Uploaded
 * addresses stay in the groups of `useReturnRequest` until `submit` sends them, after which the
 * request is loaded again.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import type { ReturnMedicineOrderDetailsParams } from '@/components/shared/orders/medicines/returns';
import type { PickedFile } from '@/components/shared/prescriptions/upload/pick';
import { AppConfig } from '@/config/AppConfig';
import { useClient } from '@/graphql/client/context';
import { UPLOAD_NEED_IMAGE } from '@/graphql/documents/pharmacy/returns';
import { settle } from '@/helpers/settle';
import { useSaving } from '@/helpers/useSaving';
import { useReturnEvent } from '../events';
import { useImageUploads } from '../useImageUploads';
import { hasAllImages, imagesToSend } from './model';
import { useReturnRequest } from './useReturnRequest';

export function useReturnMedicineOrderDetails({ returnRequestId, order }: ReturnMedicineOrderDetailsParams) {
  const client = useClient();
  const navigation = useNavigation<Navigation>();
  const post = useReturnEvent(order);
  const loaded = useReturnRequest(returnRequestId);
  const { request, groups, changeImages } = loaded;
  const [errorMessage, setErrorMessage] = useState('');
  const { isUploading, upload } = useImageUploads(setErrorMessage);
  const saving = useSaving((failure) => setErrorMessage((failure as Error).message));
  /** The item to which the next photos are added. */
  const [target, setTarget] = useState<string>();
  const [isRefundShown, setRefundShown] = useState(false);

  const postReturnRequestEvent = (step: Parameters<typeof post>[0]) =>
    void post(step, {
      returnRequestId: request?.returnRequestId,
      requestStatus: request?.requestStatus,
      orderId: order?.orderAutoId ?? request?.orderId,
    });

  // Clearing the target closes the popup before the upload starts. The `target` read after the
  // wait is still the item that was chosen, because this call keeps the value of its own render,
  // even if another item has been chosen meanwhile.
  async function addImages(files: PickedFile[]) {
    setTarget(undefined);
    const stored = await upload(files);
    if (target) changeImages(target, (images) => [...images, ...stored]);
  }

  const submitItemImages = () =>
    void saving.run('uploadNeedImage', async () => {
      // An earlier message would otherwise stay up, since `errorMessage` wins over the load error.
      // `request!` below holds because the page shows its button only when `needsImages` is true,
      // which takes a loaded request.
      setErrorMessage('');
      const needImageDetails = {
        returnRequestId: request!.returnRequestId,
        returnedItemDetails: imagesToSend(groups),
      };
      await settle({
        send: async () => {
          await client.mutate({
            mutation: UPLOAD_NEED_IMAGE,
            variables: { needImageDetails },
          });
          return true;
        },
        ask: loaded.ask,
        // True once the back end says that it no longer wants photos. While it still does, or
        // gives no request, this yields undefined, never false.
        resultIn: (held) => held?.orderNeedImage === false || undefined,
      });
      postReturnRequestEvent('RETURN_REQUEST_SUBMIT_IMAGE');
      // A new answer rebuilds the groups with empty photo lists, so the sent photos leave the
      // items. It also renews `needsImages`, on which the button hangs.
      loaded.loadReturnRequest();
    });

  return {
    ...loaded,
    needsImages: Boolean(request?.orderNeedImage),
    errorMessage: errorMessage || loaded.loadError,
    isBusy: loaded.isLoading || isUploading || saving.isBusy,
    isComplete: hasAllImages(groups),
    submit: submitItemImages,
    goBack: () => navigation.goBack(),
    openHelp: () =>
      navigation.navigate(AppRoutes.NeedHelpQueryDetails, {
        isOrderRelatedIssue: true,
        medicineOrderStatus: request?.requestStatus,
        orderId: request?.orderId,
        queryIdLevel1: AppConfig.Configuration.HELP_SECTION_CUSTOM_QUERIES.returnOrder,
        sourcePage: 'Return Details',
      }),
    photos: {
      isOpen: Boolean(target),
      begin(id: string) {
        postReturnRequestEvent('RETURN_REQUEST_NEED_IMAGE');
        setTarget(id);
      },
      addMore: setTarget,
      close: () => setTarget(undefined),
      add: (files: PickedFile[]) => void addImages(files),
    },
    refunds: {
      isShown: isRefundShown,
      open() {
        postReturnRequestEvent('RETURN_REQUEST_REFUND_STATUS');
        setRefundShown(true);
      },
      close: () => setRefundShown(false),
    },
  };
}
