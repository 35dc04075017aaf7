/*
 * Reads the route's parameters, hands them to `useEditProfile` and draws the screen from the state
 * that comes back. In mode 'first' the body is the sign-up form; in the other modes it is the
 * member card with CANCEL and SAVE. Form values, saving and deleting belong to the hook, while
 * this component itself keeps only which pop-up is open. The card reports presses on the photo or
 * on a fixed field, and those choose the pop-up.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { EditProfileParams } from '@/components/shared/people/editProfileParams';
import { SignUpForm } from '@/components/shared/people/signUpForm/SignUpForm';
import { UploadPrescriprionPopup } from '@/components/shared/prescriptions/upload/UploadPrescriprionPopup';
import { Button } from '@/components/ui/Button';
import { DeleteMenu } from '@/components/ui/DeleteMenu';
import { Header } from '@/components/ui/Header';
import { More } from '@/components/ui/icons/More';
import { KeyboardRoom } from '@/components/ui/KeyboardRoom';
import { ScrollView } from '@/components/ui/ScrollView';
import { Spinner } from '@/components/ui/Spinner';
import { StickyBottomComponent } from '@/components/ui/StickyBottomComponent';
import { colors } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { LocalStrings } from '@/config/strings/localStrings';
import { generateTestID } from '@/helpers/testId';
import { CannotEdit } from './CannotEdit';
import { ConfirmMember } from './ConfirmMember';
import { MemberCard } from './MemberCard';
import { titles } from './model';
import { useEditProfile } from './useEditProfile';

/**
 * The confirmation of a new member is not among these: the hook decides when it is due, through
 * `isConfirming`.
 */
type Popup = 'cannotEdit' | 'photo' | 'delete';

/** Adds a member to the family, or changes what may change of one. */
export function EditProfile() {
  // The route may carry no parameters at all; the empty object lets the hook and the card read
  // optional fields without a check.
  const { params = {} } = useRoute<RouteProp<{ EditProfile: EditProfileParams | undefined }>>();
  const state = useEditProfile(params);
  // One value for all pop-ups means that at most one of them can be open; `undefined` means none.
  const [popup, setPopup] = useState<Popup>();
  const close = () => setPopup(undefined);

  return (
    <View style={styles.screen}>
      <Header
        leftIcon="backArrow"
        onPressLeftIcon={state.leave}
        title={titles[state.mode]}
        rightText={{ title: 'HELP', onPress: () => void state.openHelp(), style: styles.help }}
        rightComponent={
          state.mode === 'edit' && (
            <Touchable
              {...generateTestID('button-more')}
              accessibilityLabel="More"
              onPress={() => setPopup('delete')}
            >
              <More />
            </Touchable>
          )
        }
      />
      {state.mode === 'first' ? (
        <SignUpForm openAsPage open navSrc={params.movedFrom} formEditProfile goBack={state.goBack} />
      ) : (
        <KeyboardRoom style={styles.fill}>
          <ScrollView bounces={false} style={styles.fill}>
            <MemberCard
              state={state}
              params={params}
              onPressPhoto={() => setPopup('photo')}
              onPressFixed={() => setPopup('cannotEdit')}
            />
          </ScrollView>
          <StickyBottomComponent position={false} defaultBG>
            <Button title="CANCEL" onPress={state.leave} style={styles.fill} />
            <Button title="SAVE" disabled={!state.canSave} onPress={state.save} style={styles.fill} />
          </StickyBottomComponent>
        </KeyboardRoom>
      )}
      {popup === 'cannotEdit' && (
        <CannotEdit
          onClose={close}
          onNewMember={() => {
            // Closed first, because `startNewMember` changes the state behind the pop-up but does
            // not know of `popup`.
            close();
            state.startNewMember();
          }}
        />
      )}
      <UploadPrescriprionPopup
        type="Non-cart"
        isVisible={popup === 'photo'}
        isProfileImage
        heading="Upload Profile Picture"
        hideTAndCs
        optionTexts={{ camera: LocalStrings.photo, gallery: LocalStrings.gallery }}
        onClickClose={close}
        onResponse={(_, [photo]) => {
          // Closes whatever the answer holds. An empty list leaves `photo` undefined, and then the
          // present picture is kept.
          close();
          if (photo) state.photo.change(photo);
        }}
      />
      {popup === 'delete' && (
        <DeleteMenu
          title="Delete Profile"
          onClose={close}
          onDelete={() => {
            // The menu goes away before the question is asked, so the two do not lie on top of
            // each other. Nothing is deleted yet at this point: the user still has to answer YES.
            close();
            state.askToDelete();
          }}
        />
      )}
      {state.isConfirming && (
        <ConfirmMember form={state.form} onEdit={state.stopConfirming} onConfirm={state.confirm} />
      )}
      <Spinner visible={state.busy} />
    </View>
  );
}

/**
 * `fill` is shared by the scrolling area, where it takes the remaining height, and by the two
 * bottom buttons, where it gives each half of the row.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.DEFAULT_BACKGROUND_COLOR },
  fill: { flex: 1 },
  help: { color: colors.APP_YELLOW },
});
