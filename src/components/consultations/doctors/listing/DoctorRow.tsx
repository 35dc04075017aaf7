/*
 * Binds one row of the list to a DoctorCard, so that a press on the card becomes a call of the
 * shared actions with this row's doctor.
 */
import { DoctorCard } from '../card/DoctorCard';
import type { Row } from './model';
import type { Criteria, ListingParams } from './params';
import type { DoctorActions } from './useDoctorActions';

/**
 * ListContent builds these once per render for the rows and the doctor of the hour alike.
 */
export type CardInList = {
  params: ListingParams;
  filtersApplied: string;
  sortValue: string;
  actions: DoctorActions;
};

type DoctorRowProps = CardInList & Row & { mode: Criteria['mode'] };

/**
 * The rest is spread first, so the props named after it win.
 */
export const DoctorRow = ({ doctor, rowId, mode, params, actions, ...applied }: DoctorRowProps) => (
  <DoctorCard
    {...applied}
    rowData={doctor}
    rowId={rowId}
    selectedConsultMode={mode}
    callSaveSearch={params.callSaveSearch}
    appliedOrvanaCouponCode={params.appliedOrvanaCouponCode}
    onPress={(_, isOnline) => actions.open(doctor, rowId, isOnline)}
    onPressConsultNowOrBookAppointment={(kind) => actions.consult(doctor, kind, rowId)}
    onPressRequest={() => actions.request(doctor)}
    onPlanSelected={actions.showPlanAdded}
  />
);
