import { useRoute, type RouteProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { SignUpForm } from '@/components/account/profiles/signUpForm/SignUpForm';
import { Cross } from '@/components/ui/icons/Cross';
import { TabHeader } from '@/components/ui/TabHeader';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { nameOf } from '@/helpers/analytics/people';
import { generateTestID } from '@/helpers/testId';
import { AppointmentFilterScene } from './AppointmentFilterScene';
import { AppointmentTab } from './AppointmentTab';
import { ListTabs } from './ListTabs';
import type { ListParams } from './model';
import { NewAppointmentNotice } from './NewAppointmentNotice';
import { PackageTab } from './PackageTab';
import { RescheduledNotice } from './RescheduledNotice';
import { useConsultList } from './useConsultList';

const NONE: ListParams = {};

/** All appointments of the family, and the packages that pay for some. */
export function Consult() {
  const { params = NONE } = useRoute<RouteProp<{ list: ListParams | undefined }>>();
  const page = useConsultList(params);
  const { list, packages, selection, rescheduled, newAppointment } = page;
  return (
    <View style={viewStyles.container}>
      <TabHeader
        screenAsSource="Appointment Section"
        isBack={params.isBack}
        onPatientSelect={page.openFilter}
        SignUpForm={SignUpForm}
      />
      <ListTabs
        startsWithPlans={params.showPackages}
        appointmentTab={
          <View style={styles.fill}>
            {selection !== 'ALL' && (
              <Chosen name={nameOf(selection) ?? ''} onRemove={() => page.select('ALL')} />
            )}
            <AppointmentTab list={list} />
          </View>
        }
        packageTab={packages.length > 0 && <PackageTab packages={packages} />}
      />
      {page.isChoosing && (
        <AppointmentFilterScene
          selectedPatient={selection}
          selectPatient={page.select}
          dismissModal={page.closeFilter}
        />
      )}
      {newAppointment && (
        <NewAppointmentNotice appointment={newAppointment} onOk={page.closeNewAppointment} />
      )}
      {rescheduled && (
        <RescheduledNotice {...rescheduled} onPressCross={page.crossNotice} onClose={page.closeNotice} />
      )}
    </View>
  );
}

const Chosen = ({ name, onRemove }: { name: string; onRemove: () => void }) => (
  <Touchable
    {...generateTestID('button-chosenPatient')}
    accessibilityLabel={`${name}, show all patients`}
    onPress={onRemove}
    style={styles.chip}
  >
    <Text style={styles.name}>{name}</Text>
    <Cross />
  </Touchable>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  chip: {
    ...viewStyles.cardViewStyle,
    flexDirection: 'row',
    alignSelf: 'flex-start',
    alignItems: 'center',
    gap: 8,
    marginTop: 12,
    marginHorizontal: 20,
    paddingVertical: 6,
    paddingHorizontal: 12,
  },
  name: { ...fonts.IBMPlexSansMedium(13), color: colors.SHERPA_BLUE },
});
