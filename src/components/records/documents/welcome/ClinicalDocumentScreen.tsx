/*
 * Draws a header with the profile image on an otherwise empty page; the back arrow and the image
 * both lead back.
 */
import { View } from 'react-native';
import { PubSubTypes } from '@/common/pubSubTypes';
import { Header } from '@/components/ui/Header';
import { viewStyles } from '@/components/ui/theme';
import { publish } from '@/platform/bus';
import { ProfileImageComponent } from '../../parts/ProfileImageComponent';
import { useWhose } from '../../whose';

/**
 * Needs nothing from the component, so one function outside it serves every render.
 */
const leave = () => publish(PubSubTypes.Back);

/** A page with a header and nothing below it. */
export function ClinicalDocumentScreen() {
  // Called without an argument; only the profile is used, for the image.
  const { profile } = useWhose();
  return (
    <View style={viewStyles.container}>
      <Header
        leftIcon="backArrow"
        onPressLeftIcon={leave}
        title="CLINICAL DOCUMENT"
        container={{ borderBottomWidth: 0 }}
        rightComponent={<ProfileImageComponent currentPatient={profile} onPressProfileImage={leave} />}
      />
    </View>
  );
}
