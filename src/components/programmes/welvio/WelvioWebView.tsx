/*
 * Shows a web page on which health checks or scans are booked and acts on the messages that it
 * posts. The address is `covidUrl` or, without one, the booking page that `useBookingPage`
 * prepares for the user. `hear` closes the page on "back" and otherwise lets `source` decide which
 * kind of event is reported; one radiology event also opens the dialler.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { Linking } from 'react-native';
import { useAuth } from '@/providers/Auth';
import type { Patient } from '@/providers/appCommonValues';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';
import { SitePage } from '@/components/shared/sitePages/SitePage';
import { diagnostics } from '@/config/strings/labTests';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { handleWelvioDeeplinkHelper } from '@/helpers/links';
import { useLoad } from '@/helpers/useLoad';
import type { Attributes } from '@/platform/analytics';
import { postProgrammeEvent, postRadiologyEvent } from './events';

export type WelvioParams = {
  /** Without one the screen opens the page on which a health check is booked. */
  covidUrl?: string;
  /** "welvio" or "radiology": whose pages these are. */
  source?: string;
  currentPatient?: Patient;
  goBackCallback?: () => void;
  requestMicroPhonePermission?: boolean;
};

type Message = {
  event?: string;
  data?: Attributes;
  eventName?: string;
  eventPayload?: Attributes;
};

/**
 * The text has to be JSON: "back" counts with its quotation marks, while the bare word fails to
 * parse. Such text, like a JSON null, becomes an empty message, so `hear` can read the fields
 * without checks.
 */
function read(text: string): Message | 'back' {
  try {
    return (JSON.parse(text) as Message | 'back' | null) ?? {};
  } catch {
    return {};
  }
}

/** The pages on which health checks and scans are booked. */
export function WelvioWebView() {
  const { params = {} } = useRoute<RouteProp<{ WelvioWebView: WelvioParams | undefined }>>();
  const patient = useCurrentPatient();
  const { isDiagnosticOrvanaSubscription: isMember } = useDiagnosticsCart();
  // An empty `covidUrl` counts as missing, both here and where the address is chosen below.
  const bookingPage = useBookingPage(!params.covidUrl);

  function hear(text: string, close: () => void) {
    const message = read(text);
    if (message === 'back') return close();
    const { event = '', data, eventName = '', eventPayload } = message;
    if (params.source === diagnostics.welvioText)
      postProgrammeEvent({ patient, isMember }, eventName, eventPayload);
    if (params.source !== diagnostics.radiology) return undefined;
    // Scans may be booked for a patient handed over by the previous screen, who then takes
    // precedence. Programme events above use the current patient.
    postRadiologyEvent({ patient: params.currentPatient ?? patient, isMember }, event, data);
    // The number comes from the message itself. If the device cannot open the dialler, the
    // rejection is swallowed and the page stays usable.
    if (event === CleverTapEventName.DIAGNOSTIC_RADIOLOGY_CALL_TO_ORDER_CTA_CLICKED)
      Linking.openURL(`tel:${String(data?.['CTA Phone Number'] ?? '')}`).catch(() => {});
    return undefined;
  }

  return (
    <SitePage
      address={params.covidUrl || bookingPage}
      needsMicrophone={params.requestMicroPhonePermission}
      onMessage={hear}
      onClosed={params.goBackCallback}
    />
  );
}

function useBookingPage(isNeeded: boolean) {
  const { returnAuthToken } = useAuth();
  const number = useCurrentPatient()?.mobileNumber ?? '';
  const { answer: address } = useLoad(
    'Welvio_bookingPage',
    () => handleWelvioDeeplinkHelper(returnAuthToken),
    { key: isNeeded ? 'needed' : '' },
  );
  // Undefined until the address has loaded. The number is encoded because a bare plus in a query
  // can be read as a space: +919700300414 becomes %2B919700300414. Passing a function makes
  // `replace` insert the text literally, without giving "$" a special meaning.
  return address?.replace('=mobileNumber', () => `=${encodeURIComponent(number)}`);
}
