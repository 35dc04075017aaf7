/*
 * Lays out the page on which a return is put together and connects its parts to
 * useReturnMedicineOrder, which holds the state. Item cards and the bill block report presses,
 * these become changes to the selection or open one of two popups, and the popups hand their
 * result back to the hook. The continue button stays disabled until the hook calls the selection
 * complete. Lines that cannot be returned are listed last, for information.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/shared/orders/medicines/Button';
import type { ReturnMedicineOrderParams } from '@/components/shared/orders/medicines/returns';
import { Header } from '@/components/ui/Header';
import { ScrollView } from '@/components/ui/ScrollView';
import { Spinner } from '@/components/ui/Spinner';
import { SectionName } from '@/components/ui/SectionName';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { returns } from '@/config/strings/returns';
import { PhotoPopup } from '../parts/PhotoPopup';
import { ReturnErrorBanner } from '../parts/ReturnErrorBanner';
import { BillBlock } from './BillBlock';
import { NonReturnableItemList } from './NonReturnableItemList';
import { ReturnLineItemList } from './ReturnLineItemList';
import { ReturnReasonPopup } from './ReturnReasonPopup';
import { useReturnMedicineOrder } from './useReturnMedicineOrder';

/** Which medicines of an order go back, and why. */
export function ReturnMedicineOrder() {
  // The params carry the order's return details, fetched before this page opens. A bill that is
  // already part of them makes the bill block count as on file, whatever the local bill state
  // says.
  const { params } = useRoute<RouteProp<{ request: ReturnMedicineOrderParams }>>();
  // Both popups are open while their index or target is not undefined. The test has to be against
  // undefined, since 0 is the first item and a valid target. The fallback to 0 for the reason
  // popup only fills the prop while it is hidden.
  const { selection, reasons, photos, ...request } = useReturnMedicineOrder(params);
  // An update returns just the fields that differ, and change merges them into the item. Unticking
  // also clears the reason and the photos, so ticking again starts without them. Removing a photo
  // filters by position: place 1 of three photos leaves the first and the third.
  const { change } = selection;
  return (
    <View style={viewStyles.container}>
      <Header title={returns.request_return_refund} leftIcon="backArrow" onPressLeftIcon={request.goBack} />
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <ReturnErrorBanner errorMessage={request.errorMessage} />
        <SectionName leftText={returns.select_reason_and_upload_image} style={styles.heading} />
        <View style={styles.number}>
          <Text style={styles.label}>{returns.order_number}</Text>
          <Text style={styles.label}>{`# ${request.orderId}`}</Text>
        </View>
        <BillBlock
          billUrl={selection.billUrl}
          isOnFile={Boolean(params.returnOrderItemDetails.billUploadUrl)}
          onUpload={() => photos.open('bill')}
          onRemove={() => selection.setBillUrl(null)}
        />
        <ReturnLineItemList
          items={selection.items}
          onLineItemSelection={({ selected }, index) =>
            change(index, () =>
              selected ? { selected: false, selectedReason: null, images: [] } : { selected: true },
            )
          }
          onReasonPress={reasons.open}
          onUploadItemImage={photos.open}
          onRemoveItemImage={(index, place) =>
            change(index, ({ images }) => ({ images: images.filter((_, at) => at !== place) }))
          }
          onQuantityChange={(index, selectedQuantity) => change(index, () => ({ selectedQuantity }))}
        />
        <NonReturnableItemList items={selection.others} onReturnPolicyPress={request.openPolicy} />
      </ScrollView>
      <Button
        title={returns.continue}
        disabled={!request.isComplete}
        onPress={request.goOn}
        style={styles.button}
      />
      <ReturnReasonPopup
        visible={reasons.index !== undefined}
        reasonsData={reasons.list}
        selectedItemIndForReason={reasons.index ?? 0}
        onContinue={reasons.choose}
        close={reasons.close}
      />
      <PhotoPopup
        isVisible={photos.target !== undefined}
        heading={photos.target === 'bill' ? 'Upload Bill Image' : 'Upload Image'}
        instructions={photos.instructions}
        onClose={photos.close}
        onPicked={photos.add}
      />
      <Spinner visible={request.isUploading} />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: 20 },
  heading: { marginTop: 16, marginHorizontal: 20, marginBottom: 8 },
  number: { flexDirection: 'row', justifyContent: 'space-between', marginHorizontal: 20 },
  label: { ...fonts.IBMPlexSansSemiBold(13), color: colors.SHERPA_BLUE },
  button: { alignSelf: 'stretch', width: 'auto', margin: 20 },
});
