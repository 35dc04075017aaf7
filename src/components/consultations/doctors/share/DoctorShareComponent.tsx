/*
 * Draws the sheet in which the user confirms sharing a doctor's profile. It keeps no state: the
 * doctor, the offered modes and the kind of page come in as props, and helpers turn them into the
 * location, badges and recommendation. Going back and sharing are both handed to the owner with
 * the doctor. The sheet does not close itself, so the owner has to stop drawing it.
 */
import { StyleSheet, View } from 'react-native';
import { BottomPopUp } from '@/components/ui/BottomPopUp';
import { Button } from '@/components/ui/Button';
import { InPerson } from '@/components/ui/icons/InPerson';
import { Online } from '@/components/ui/icons/Online';
import { VeloraDoctorIcon } from '@/components/ui/icons/VeloraDoctorIcon';
import { VeloraPartnerIcon } from '@/components/ui/icons/VeloraPartnerIcon';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { useBackPress } from '@/components/ui/useBackPress';
import { calculateOrvanaDoctorPricing } from '@/helpers/consultations/doctorPricing';
import { experienceText, type DoctorRecord, type Mode } from '@/helpers/consultations/doctorRecord';
import { DoctorPhoto } from '../card/DoctorPhoto';
import { locationOf, offeredModes, recommendation, specialityOf } from './model';

/**
 * fromDoctorDetails tells the doctor's own page from a list. It changes which photo field is
 * checked and is passed on to the texts for location and recommendation.
 */
type DoctorShareComponentProps = {
  doctorData: DoctorRecord;
  fromDoctorDetails?: boolean;
  /** A list with `fromDoctorDetails`, otherwise one value. */
  availableModes?: Mode | readonly (string | null)[] | null;
  selectedConsultMode?: Mode | null;
  onPressGoBack: (doctor: DoctorRecord) => void;
  onPressSharePropfile: (doctor: DoctorRecord) => void;
};

/** Shows what is about to be shared about a doctor. Draw it last in a view that fills the screen. */
export function DoctorShareComponent(props: DoctorShareComponentProps) {
  const { doctorData: doctor, fromDoctorDetails: isProfile, selectedConsultMode: selected } = props;
  // The two flags are independent, so both badges can stand under the photo, or neither.
  const { isOnline, isPhysical } = offeredModes(props.availableModes);
  // Used here just for the member look of the photo; no price is shown. Without a selected mode
  // both flags passed are false.
  const prices = calculateOrvanaDoctorPricing(doctor, selected === 'ONLINE', selected === 'PHYSICAL');
  // The page decides which field must be filled, but the thumbnail is still the first choice for
  // the address. On the doctor's page a doctor with a thumbnail and no photoUrl therefore gets no
  // address, while one with both gets the thumbnail.
  const hasPhoto = isProfile ? doctor.photoUrl : doctor.thumbnailUrl;
  const location = locationOf({ doctor, isProfile });
  // Holds a component, not an element, and needs its capital letter, since JSX takes a lower-case
  // tag for a built-in one. A missing doctorType or any other value gets VeloraDoctorIcon.
  const Brand = doctor.doctorType === 'PELLARIS' ? VeloraPartnerIcon : VeloraDoctorIcon;
  // Shared by the button and the back press of the device, so both leave the sheet the same way.
  const goBack = () => props.onPressGoBack(doctor);
  // A tap beside the sheet leaves it open.
  useBackPress(true, goBack);

  // The experience is compared with null so that 0 is still shown. The qualification and the
  // location are turned into booleans first, because an empty text would otherwise be left as a
  // bare string in a View, which React Native does not allow outside a Text.
  return (
    <BottomPopUp removeTopIcon>
      <View style={styles.sheet}>
        <Brand resizeMode="contain" style={styles.brand} />
        <View style={styles.doctor}>
          <View style={styles.left}>
            <DoctorPhoto
              address={hasPhoto && (doctor.thumbnailUrl || doctor.photoUrl)}
              hasMemberPrice={prices.isOrvanaDoctorOnSelectedConsultMode}
              hasLogo={false}
            />
            {isOnline && (
              <View style={styles.mode}>
                <Online resizeMode="contain" style={styles.icon} />
                <Text style={styles.modeText}>Online</Text>
              </View>
            )}
            {isPhysical && (
              <View style={styles.mode}>
                <InPerson resizeMode="contain" style={styles.icon} />
                <Text style={styles.modeText}>In-Person</Text>
              </View>
            )}
          </View>
          <View style={styles.facts}>
            <Text style={styles.name}>{doctor.displayName}</Text>
            <Text style={styles.speciality}>{specialityOf(doctor)}</Text>
            {doctor.experience != null && (
              <Text style={styles.line}>{experienceText(doctor.experience)}</Text>
            )}
            {!!doctor.qualification && <Text style={styles.line}>{doctor.qualification}</Text>}
            {!!location && <Text style={styles.line}>{location}</Text>}
          </View>
        </View>
        <View style={viewStyles.separator} />
        <Text style={styles.text}>{recommendation({ doctor, isProfile })}</Text>
        <View style={styles.actions}>
          <TextButton title="GO BACK" onPress={goBack} />
          <Button
            title="SHARE PROFILE"
            onPress={() => props.onPressSharePropfile(doctor)}
            style={styles.share}
          />
        </View>
      </View>
    </BottomPopUp>
  );
}

/**
 * The brand is placed absolutely, takes no room in the column and lies over the top right corner.
 * It covers the stretch from 20 to 75 from the right edge (20 plus its width of 55). The name ends
 * at 80, the padding of 20 plus its margin of 60, which leaves 5 between them. A wider brand needs
 * a larger margin on the name. The facts have flex 1, so long lines wrap beside the photo instead
 * of running past the edge.
 */
const styles = StyleSheet.create({
  sheet: { gap: 16, paddingTop: 16, paddingHorizontal: 20 },
  brand: { position: 'absolute', top: 16, right: 20, width: 55, height: 22 },
  doctor: { flexDirection: 'row', gap: 16 },
  left: { alignItems: 'center', gap: 4 },
  mode: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  icon: { width: 14, height: 14 },
  modeText: { ...fonts.IBMPlexSansMedium(11), color: colors.SHERPA_BLUE },
  facts: { flex: 1, gap: 3 },
  name: {
    ...fonts.IBMPlexSansSemiBold(18),
    marginRight: 60,
    color: colors.SEARCH_DOCTOR_NAME,
    textTransform: 'capitalize',
  },
  speciality: { ...fonts.IBMPlexSansSemiBold(12), letterSpacing: 0.3, color: colors.SKY_BLUE },
  line: { ...fonts.IBMPlexSansMedium(12), lineHeight: 17, color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  actions: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 24 },
  share: { width: 160 },
});
