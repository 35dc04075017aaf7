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
  vaccinationCmsIdentifier?: string;
  vaccinationSubscriptionId?: string;
  movedFromBrandPages?: boolean;
  dealId?: string;
  movedFrom?: string;
  urlParams?: Record<string, string>;
  documentId?: string;
};

type Ports = {
  /** Reads the state store. */
  storeState?: () => {
    orvanaMembership: { orvanaCashback: Record<string, unknown> | null; orvanaMembershipCharges: number };
  };
  linkRouter?: {
    handleOpenURL: (link: string) => LinkTarget | undefined;
    pushTheView: (target: LinkTarget) => void;
  };
};

/** What helpers need of the layers above them, which fill it in as they load. */
export const ports: Ports = {};
