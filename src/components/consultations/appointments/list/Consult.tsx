/*
 * Puts the consultation list screen together: header, tabs, filter layer and notices. The state
 * and the actions come from useConsultList, which is fed with the route's params; this component
 * only decides which parts are present and wires their callbacks. The filter's selection goes back
 * into that hook, which hands out the list that the tab draws.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { SignUpForm } from '@/components/shared/people/signUpForm/SignUpForm';
import { TabHeader } from '@/components/ui/TabHeader';
import { viewStyles } from '@/components/ui/theme';
import { AppointmentFilterScene } from './AppointmentFilterScene';
import { AppointmentTab } from './AppointmentTab';
import { ListTabs } from './ListTabs';
import type { ListParams } from './model';
import { NewAppointmentNotice } from './NewAppointmentNotice';
import { PackageTab } from './PackageTab';
import { RescheduledNotice } from './RescheduledNotice';
import { TopRow } from './TopRow';
import { useConsultList } from './useConsultList';

/**
 * One shared object, so that a route without params passes the same reference on every render. A
 * literal in the default would be a new object each time.
 */
const NONE: ListParams = {};

/** All appointments of the family, and the packages that pay for some. */
export function Consult() {
  const { params = NONE } = useRoute<RouteProp<{ list: ListParams | undefined }>>();
  // Called once here and handed down in pieces, so the top row, the tab and the filter work on the
  // same list and selection.
  const page = useConsultList(params);
  const { list, packages, selection, rescheduled, newAppointment } = page;
  // The top row waits for the first answer, as neither the total nor the presence of rows is known
  // before. Without packages the tab prop is false, and ListTabs then makes no second page. Layer
  // and notices come after the tabs and are mounted only while needed, so they start fresh each
  // time; the notice of a move comes last.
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
            {list.state.kind !== 'waiting' && (
              <TopRow
                selection={selection}
                hasRows={list.state.kind === 'rows'}
                total={list.total}
                onShowAll={() => page.select('ALL')}
              />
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

const styles = StyleSheet.create({ fill: { flex: 1 } });
