/*
 * Lays out the page of one requested return: its number and text, a link to its refunds where it
 * has some, and its items in their groups. The hook `useReturnMedicineOrderDetails` holds the data
 * and the state, and this page hands its callbacks to the parts. While the request needs photos, a
 * press on an item names the target, the photo popup opens for it, the picked files are uploaded
 * and join the item's photos, and the button at the bottom sends them together. Popup, sheets and
 * spinner sit outside the scroll view, so that they don't scroll with the items.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/shared/orders/medicines/Button';
import type { ReturnMedicineOrderDetailsParams } from '@/components/shared/orders/medicines/returns';
import { Header } from '@/components/ui/Header';
import { ScrollView } from '@/components/ui/ScrollView';
import { Separator } from '@/components/ui/Separator';
import { Spinner } from '@/components/ui/Spinner';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { common } from '@/config/strings/common';
import { orders } from '@/config/strings/pharmacyOrders';
import { refunds as refundTexts, returns } from '@/config/strings/returns';
import { ifKnown } from '@/helpers/text';
import { RefundSheets } from '../../orders/refunds/RefundSheets';
import { PhotoPopup } from '../parts/PhotoPopup';
import { ReturnErrorBanner } from '../parts/ReturnErrorBanner';
import { ItemGroup } from './ItemGroup';
import { useReturnMedicineOrderDetails } from './useReturnMedicineOrderDetails';

/** How far a requested return has come. */
export function ReturnMedicineOrderDetails() {
  // The return id serves as the key below, so a new id makes React mount a fresh `Details`:
  // photos, error text and open sheets of the former return are dropped instead of being carried
  // over to the next.
  const { params } = useRoute<RouteProp<{ details: ReturnMedicineOrderDetailsParams }>>();
  // A link opens its return in place of the one that shows.
  return <Details key={params.returnRequestId} {...params} />;
}

function Details(params: ReturnMedicineOrderDetailsParams) {
  // `photos` and `refunds` each drive one overlay, the rest stays in `page`. The first item of a
  // group gives the group its key, which holds since `groupReturnedItems` never makes an empty
  // group. Removing a photo goes by position: with photos a, b and c, place 1 leaves a and c.
  const { request, refunds, photos, ...page } = useReturnMedicineOrderDetails(params);
  return (
    <View style={viewStyles.container}>
      <Header
        title="REQUEST DETAILS"
        leftIcon="backArrow"
        onPressLeftIcon={page.goBack}
        rightText={
          page.needsImages ? { title: common.help, onPress: page.openHelp, style: styles.help } : undefined
        }
      />
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <ReturnErrorBanner errorMessage={page.errorMessage} />
        <Text style={styles.number}>{ifKnown`RETURN REQUEST ID #${params.returnRequestId}`}</Text>
        <Separator />
        {!!request?.content && <Text style={styles.text}>{request.content}</Text>}
        {!!request?.refundDetails?.length && (
          <TextButton title={orders.refund_status} onPress={refunds.open} style={styles.refund} />
        )}
        {page.groups.map((items) => (
          <ItemGroup
            key={items[0]!.id}
            items={items}
            onUpload={photos.begin}
            onAddMore={photos.addMore}
            onRemove={(id, place) =>
              page.changeImages(id, (images) => images.filter((_, at) => at !== place))
            }
          />
        ))}
      </ScrollView>
      {page.needsImages && (
        <Button
          title={returns.continue}
          disabled={!page.isComplete}
          onPress={page.submit}
          style={styles.button}
        />
      )}
      <PhotoPopup
        isVisible={photos.isOpen}
        heading={common.upload_image_text}
        instructions={page.instructions}
        onClose={photos.close}
        onPicked={photos.add}
      />
      <RefundSheets
        isVisible={refunds.isShown}
        onClose={refunds.close}
        refunds={request?.refundDetails}
        refundTitle={refundTexts.return_refunds}
      />
      <Spinner visible={page.isBusy} />
    </View>
  );
}

const styles = StyleSheet.create({
  help: { color: colors.APP_YELLOW },
  content: { paddingBottom: 20 },
  number: { ...fonts.IBMPlexSansSemiBold(13), lineHeight: 19, margin: 20, color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, margin: 20, color: colors.SHERPA_BLUE },
  refund: { alignSelf: 'flex-end', marginHorizontal: 20 },
  button: { alignSelf: 'stretch', width: 'auto', margin: 20 },
});
