/*
 * Derives the shapes of orders and prescriptions from the GraphQL documents, so a changed query
 * shows up as type errors in the code that reads them.
 */
import type {
  DIAGNOSTIC_HOMEPAGE_API_CALLS,
  GET_PATIENT_LATEST_PRESCRIPTION,
} from '@/graphql/documents/labTests/home';
import type { ResultOf } from '@/graphql/graphql';

/**
 * Takes the type of one entry out of a list that may be null and may hold nulls; anything but a
 * list gives never.
 */
type Entry<List> = NonNullable<NonNullable<List> extends readonly (infer One)[] ? One : never>;
type OpenList = ResultOf<typeof DIAGNOSTIC_HOMEPAGE_API_CALLS>['getDiagnosticOpenOrdersList'];
type OpenOrder = Entry<NonNullable<OpenList>['openOrders']>;
type Attributes = NonNullable<OpenOrder['attributesObj']>;
type Line = Entry<OpenOrder['diagnosticOrderLineItems']>;

/** A lab-test order. Of one that has ended the back end tells less. */
export type TestOrder = Pick<
  OpenOrder,
  'id' | 'displayId' | 'orderStatus' | 'slotDateTimeInUTC' | 'labReportURL' | 'patientObj'
> &
  Partial<
    Pick<
      OpenOrder,
      | 'invoiceURL'
      | 'parentOrderId'
      | 'paymentOrderId'
      | 'totalPrice'
      | 'diagnosticOrderPhlebotomists'
      | 'diagnosticOrderPaymentLinks'
    >
  > & {
    /**
     * Both the object and each of its fields may be missing, so readers need a fallback for every
     * time.
     */
    attributesObj: Partial<Attributes> | null;
    /**
     * The list, an entry and an entry's fields can each be absent.
     */
    diagnosticOrderLineItems: readonly (Partial<Line> | null)[] | null;
  };

/** Lab tests that a doctor has prescribed. */
export type TestPrescription = Entry<
  ResultOf<typeof GET_PATIENT_LATEST_PRESCRIPTION>['getPatientLatestPrescriptions']
>;
