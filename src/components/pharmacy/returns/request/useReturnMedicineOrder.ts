/*
 * Holds the state and the actions behind the return request page. It combines the stored
 * selection, the list of reasons, the photo uploads and the two popups, each of which is open
 * while it has a target. Reasons and photos flow into the selection through its change function,
 * and problemOf judges the result both for the button and again on continuing. From there the way
 * of payment decides which page comes next.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { Navigation } from '@/common/navigation';
import { getImageUploadInstructions } from '@/api/staticFiles';
import { AppRoutes } from '@/common/routes';
import type {
  ReturnMedicineOrderParams,
  ReturnReason,
  ReturnRefundPreferenceParams,
  ReviewReturnOrderParams,
} from '@/components/shared/orders/medicines/returns';
import type { PickedFile } from '@/components/shared/prescriptions/upload/pick';
import { useClient } from '@/graphql/client/context';
import { GET_RETURN_REASONS } from '@/graphql/documents/pharmacy/returns';
import { aboutConsultPatient } from '@/helpers/analytics/aboutPatient';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { useLoad } from '@/helpers/useLoad';
import { useCurrentPatient } from '@/providers/patients';
import { useImageUploads } from '../useImageUploads';
import { problemOf } from './model';
import { useSelection } from './useSelection';

export function useReturnMedicineOrder(params: ReturnMedicineOrderParams) {
  const { returnOrderItemDetails: returnable, orderDetails: order } = params;
  // An order that was opened by its bill is still returned by its number.
  const orderId = returnable.orderAutoId ?? Number(params.orderId);
  const navigation = useNavigation<Navigation>();
  const patient = useCurrentPatient();
  const reasonLoad = useReasons();
  const selection = useSelection(orderId, returnable);
  const [errorMessage, setErrorMessage] = useState('');
  const { isUploading, upload } = useImageUploads(setErrorMessage);
  const instructions = useLoad(
    'getImageUploadInstructions',
    async () => (await getImageUploadInstructions()).data,
  ).answer;
  const [reasonFor, setReasonFor] = useState<number>();
  const [photosFor, setPhotosFor] = useState<number | 'bill'>();
  const { items, billUrl, change } = selection;

  // The target is that of the render in which the upload began, so closing the popup meanwhile
  // does not lose it. The popup closes even if no upload succeeded, and then nothing is added. A
  // bill is a single image, so only the first result is used; an item gets all of them after the
  // photos it already has.
  async function addPhotos(files: PickedFile[]) {
    const target = photosFor;
    const [first, ...others] = await upload(files);
    setPhotosFor(undefined);
    if (!first || target === undefined) return;
    if (target === 'bill') selection.setBillUrl(first);
    else change(target, ({ images }) => ({ images: [...images, first, ...others] }));
  }

  // Checks the items once more and shows the problem in the banner, or clears an older message. An
  // empty selection is no problem to problemOf, so isComplete separately asks for at least one
  // ticked item.
  function goOn() {
    const problem = problemOf(items);
    setErrorMessage(problem ?? '');
    if (problem) return;
    postCleverTapEvent('Return Request Start', {
      'Order ID': orderId,
      ...aboutConsultPatient(patient),
      'Mobile Number': patient?.mobileNumber,
    });
    // Only ticked items travel on: of three items with one ticked, selectedOrders has one entry.
    const choices = { orderId, selectedOrders: items.filter(({ selected }) => selected), billUrl, order };
    // The first payment entry decides. Both kinds of cash on delivery need the user to say where
    // the refund goes; anything else, including no payment details, goes straight to the review as
    // prepaid with no refund account.
    const paymentType = returnable.paymentDetails?.[0]?.paymentType;
    if (paymentType === 'COD' || paymentType === 'CASHLESS_COD')
      navigation.navigate(AppRoutes.ReturnRefundPreference, {
        ...choices,
        screen: 'showAll',
        paymentType,
      } satisfies ReturnRefundPreferenceParams);
    else
      navigation.navigate(AppRoutes.ReviewReturnOrder, {
        ...choices,
        refundType: 'PREPAID',
        codType: null,
        refundAccountId: null,
      } satisfies ReviewReturnOrderParams);
  }

  return {
    orderId,
    selection,
    errorMessage,
    isUploading,
    isComplete: items.some(({ selected }) => selected) && !problemOf(items),
    goOn,
    goBack: () => navigation.goBack(),
    openPolicy: () =>
      navigation.navigate(AppRoutes.CommonWebView, {
        url: returnable.returnPolicyUrl ?? undefined,
        isGoBack: true,
      }),
    reasons: {
      ...reasonLoad,
      index: reasonFor,
      open(index: number) {
        // Opening the popup doubles as the retry after a failed load, so the user need not leave
        // the page to get the reasons.
        if (reasonLoad.hasFailed) reasonLoad.retry();
        setReasonFor(index);
      },
      close: () => setReasonFor(undefined),
      // The index comes back from the popup rather than from reasonFor, so reason and comment land
      // on the item the popup was showing.
      choose(selectedReason: ReturnReason, comment: string, index: number) {
        change(index, () => ({ selectedReason, comment }));
        setReasonFor(undefined);
      },
    },
    photos: {
      target: photosFor,
      instructions:
        photosFor === 'bill'
          ? instructions?.bill_upload_image_instructions
          : instructions?.item_level_upload_image_instructions,
      open: setPhotosFor,
      close: () => setPhotosFor(undefined),
      add: addPhotos,
    },
  };
}

/**
 * The list is empty while loading, after a failure and for a null answer, so the popup can map
 * over it at any time. A failure is also passed to the shared GraphQL error handler.
 */
function useReasons() {
  const client = useClient();
  const {
    state,
    answer: list = [],
    retry,
  } = useLoad(
    'getReturnReasons',
    async () => (await client.query({ query: GET_RETURN_REASONS })).data.getReturnReasons ?? [],
    { onFailure: (error) => handleGraphQlError(error) },
  );
  return { list, hasFailed: state === 'failed', retry };
}
