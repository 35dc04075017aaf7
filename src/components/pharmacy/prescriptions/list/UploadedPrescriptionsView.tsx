/*
 * Composes the list screen from a carousel of pages, a strip of thumbnails and the buttons to add
 * more or proceed. The rows, the shown place and the changes to the cart come from
 * useUploadedPrescriptions, while the state here only says which layer lies on top. A tap on the
 * strip turns the carousel through its handle, and the carousel reports its turns to hub.show,
 * which sets the place that both receive.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SelectEPrescriptionModal } from '@/components/shared/prescriptions/records/SelectEPrescriptionModal';
import { Button } from '@/components/ui/Button';
import { Overlay } from '@/components/ui/Overlay';
import { Spinner } from '@/components/ui/Spinner';
import { colors, viewStyles } from '@/components/ui/theme';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { CustomAlert } from './CustomAlert';
import { CustomToast } from './CustomToast';
import { PrescriptionCarousel, type CarouselHandle } from './PrescriptionCarousel';
import { PrescriptionStrip } from './PrescriptionStrip';
import { PrescriptionUploadOptions } from './PrescriptionUploadOptions';
import { TOO_MANY } from './texts';
import { UploadedPrescriptionsHeader } from './UploadedPrescriptionsHeader';
import { useUploadedPrescriptions } from './useUploadedPrescriptions';
import { useWindowEdges } from '@/components/ui/windowEdges';
import { common } from '@/config/strings/common';

/** The prescriptions to order by. */
export function UploadedPrescriptionsView() {
  const hub = useUploadedPrescriptions();
  const { rows, place, isBusy } = hub;
  const { bottom } = useWindowEdges();
  // Null while the carousel is not rendered, so a tap on a thumbnail does nothing while the cart
  // is busy.
  const carousel = useRef<CarouselHandle>(null);
  const [hasOptions, setHasOptions] = useState(false);
  // Separate from hasOptions, because choosing past prescriptions opens the picker and closes the
  // options with the same tap.
  const [isPicking, setIsPicking] = useState(false);
  // Id that the question before a deletion is about; undefined means no question, which is also
  // what DELETE sets on an empty list. Keeping the id and not the place means that the answer
  // still meets the same prescription if the list changes meanwhile.
  const [toDelete, setToDelete] = useState<string>();
  // Undefined while busy and for an empty list; both take the carousel off the screen.
  const shown = isBusy ? undefined : rows[place];

  // "Add more" asks for room before it opens the options. With 5 prescriptions in the cart and a
  // limit of 5, the toast appears and the options stay closed.
  return (
    <View style={viewStyles.container}>
      <UploadedPrescriptionsHeader
        title={common.uploaded_prescriptions}
        onPressBack={hub.goBack}
        onPressDelete={() => setToDelete(rows[place]?.id)}
      />
      <View style={styles.pages}>
        {shown && <PrescriptionCarousel ref={carousel} rows={rows} place={place} onTurn={hub.show} />}
        <Spinner visible={isBusy} backgroundColor="transparent" />
      </View>
      <View style={[styles.bottom, { paddingBottom: 16 + bottom }]}>
        <PrescriptionStrip rows={rows} place={place} onPress={(index) => carousel.current?.turnTo(index)} />
        <Button
          title={pharmacyStrings.addMore}
          onPress={() => hub.hasRoom() && setHasOptions(true)}
          isOutlined
        />
        <Button title={pharmacyStrings.proceed} disabled={isBusy || !rows.length} onPress={hub.proceed} />
      </View>
      {hub.isFull && <CustomToast toastMsg={TOO_MANY} />}
      {hasOptions && (
        <Overlay name="Add a prescription" onClose={() => setHasOptions(false)} style={styles.layer}>
          <PrescriptionUploadOptions
            onFiles={(files, source) => hub.add((to) => to.addFiles(files, source))}
            setSelectPrescriptionVisible={setIsPicking}
            hidePrescriptionOptions={() => setHasOptions(false)}
          />
        </Overlay>
      )}
      {isPicking && (
        <SelectEPrescriptionModal
          isVisible
          onSubmit={(records) => {
            setIsPicking(false);
            // Goes through hub.add, which also turns the list to the first of the new
            // prescriptions if they are accepted.
            hub.add((to) => to.addRecords(records));
          }}
        />
      )}
      {toDelete !== undefined && (
        <CustomAlert
          description={pharmacyStrings.areYouSureWantToDelete}
          answers={['Cancel', 'Delete']}
          onNoPress={() => setToDelete(undefined)}
          onYesPress={() => {
            setToDelete(undefined);
            // toDelete is the value of this render, so it still holds the id although the state
            // was just cleared.
            hub.remove(toDelete);
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  pages: { flex: 1 },
  bottom: { gap: 12, paddingTop: 12, paddingHorizontal: 20, backgroundColor: colors.WHITE },
  layer: { justifyContent: 'flex-end' },
});
