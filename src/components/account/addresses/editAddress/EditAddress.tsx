/*
 * Shows the form that turns a place into a complete address, with the place on one card and the
 * receiver's details below. The useEditAddress hook holds the state, and the same object is handed
 * to PlaceCard and ReceiverField, so typing in either reaches the one form that save and remove
 * work on. Only the open or closed menu is kept here. The menu for deleting is offered just when
 * an existing address is edited.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LAB_TESTS, type EditAddressParams } from '@/components/shared/addresses/form/model';
import { Button } from '@/components/ui/Button';
import { DeleteMenu } from '@/components/ui/DeleteMenu';
import { Header } from '@/components/ui/Header';
import { More } from '@/components/ui/icons/More';
import { KeyboardRoom } from '@/components/ui/KeyboardRoom';
import { ScrollView } from '@/components/ui/ScrollView';
import { SectionTitleHeader } from '@/components/ui/SectionTitleHeader';
import { Spinner } from '@/components/ui/Spinner';
import { StickyBottomComponent } from '@/components/ui/StickyBottomComponent';
import { viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { PlaceCard } from './PlaceCard';
import { ReceiverField } from './ReceiverField';
import { useEditAddress } from './useEditAddress';

/** Completes the place that was found on the map to an address, and saves it. */
export function EditAddress() {
  // The screen can be opened without parameters; an empty object then stands in, so that reading
  // params.source below cannot throw.
  const { params = {} } = useRoute<RouteProp<{ EditAddress: EditAddressParams | undefined }>>();
  // Call this once per screen and pass the result down. A second call in a child would not share
  // what was typed here.
  const state = useEditAddress(params);
  // Kept apart from the form state, since opening the menu changes nothing about the address.
  const [isMenuOpen, setIsMenuOpen] = useState(false);

  return (
    <View style={viewStyles.container}>
      <Header
        leftIcon="backArrow"
        onPressLeftIcon={state.goBack}
        title={state.isEdit ? 'EDIT ADDRESS' : 'ADD NEW ADDRESS'}
        rightComponent={
          state.isEdit && (
            <Touchable
              {...generateTestID('button-more')}
              accessibilityLabel="More"
              onPress={() => setIsMenuOpen(true)}
            >
              <More />
            </Touchable>
          )
        }
      />
      <KeyboardRoom style={styles.fill}>
        <ScrollView bounces={false} style={styles.fill} contentContainerStyle={styles.content}>
          <SectionTitleHeader title="ADDRESS DETAILS" />
          <PlaceCard state={state} />
          {params.source !== LAB_TESTS && (
            <ReceiverField
              state={state}
              name="name"
              label="BILL TO*"
              note="This bill will be prepared against this name."
            />
          )}
          <ReceiverField state={state} name="mobileNumber" label="MOBILE NUMBER*" />
        </ScrollView>
        <StickyBottomComponent position={false} defaultBG>
          <Button title={state.saveTitle} disabled={!state.canSave} onPress={state.save} />
        </StickyBottomComponent>
      </KeyboardRoom>
      {isMenuOpen && (
        <DeleteMenu
          title="Delete Address"
          onClose={() => setIsMenuOpen(false)}
          onDelete={() => {
            // The menu closes before the deletion starts, so it does not stay open while that
            // runs.
            setIsMenuOpen(false);
            state.remove();
          }}
        />
      )}
      <Spinner visible={state.isBusy} />
    </View>
  );
}

/**
 * Both the keyboard wrapper and the scroll view fill the height left over, which keeps the save
 * button below the fields instead of on top of them.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { paddingBottom: 24 },
});
