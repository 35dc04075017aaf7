/** Where a link leads: a route with what its screen is told. */
export type LinkTarget = {
  routeName?: string;
  id?: string;
  params?: Record<string, unknown>;
  isCall?: boolean;
  isOrvanaMember?: boolean;
  isOrvanaMembershipExpired?: boolean;
  mediaSource?: string;
  voipCallType?: string;
  voipAppointmentId?: string;
  isCorporateSubscribed?: boolean;
  movedFromBrandPages?: boolean;
  dealId?: string;
  movedFrom?: string;
  /** The parts of the link, or the address of a page. */
  urlParams?: string | string[] | { url?: string };
  documentId?: string;
  /** The consultation that a chat room opens for. */
  appointment?: object;
  // What only the start of the application reads of a link.
  data?: string | string[];
  mobileNumber?: string;
  patientId?: string;
  patientUhid?: string;
  carePersonaId?: string;
  allProfile?: boolean | '';
  /** The application knows no such path, and the route is only the nearest one. */
  timeout?: boolean;
};

type Ports = {
  /** Reads the state store. */
  storeState?: () => {
    orvanaMembership: { orvanaCashback: Record<string, unknown> | null; orvanaMembershipCharges: number };
    referralProgram: { agentReferralCode: string };
  };
  linkRouter?: {
    handleOpenURL: (link: string) => LinkTarget | undefined;
    pushTheView: (target: LinkTarget) => void;
  };
  /** Fills in the link router, which otherwise comes after the first screens. */
  fetchLinkRouter?: () => Promise<unknown>;
};

/** What helpers need of the layers above them, which fill it in as they load. */
export const ports: Ports = {};
