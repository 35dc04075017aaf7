import type { UIElements } from '@/components/ui/UIElementsContext';
import type { VeloraClient } from '@/graphql/client/client';
import type { LinkTarget } from '@/helpers/ports';

/** Milliseconds: a little less than the start waits for its first screen, to which the link may lead. */
export const ANSWER_LIMIT = 4000;

/** The functions of the application that are needed to follow a link. */
export type LinkHost = Pick<UIElements, 'setLoading' | 'showVelAlert' | 'hideVelAlert'> & {
  /** Opens a route for a signed-in user; for anybody else it waits for the sign-in. */
  openRoute: (link: LinkTarget) => Promise<void>;
  /** The user has followed the link on a page of the application, or has just signed in for it. */
  isInApp?: boolean;
  returnAuthToken: () => Promise<string | undefined>;
  buildGraphQLClient: (token?: string) => VeloraClient;
  /** Opens consultations and calls by the identifier in a link. */
  consultations: {
    openConsultRoom: (id: string) => Promise<void>;
    answerCall: (id: string) => Promise<void>;
    rejectCall: (id: string) => Promise<void>;
  };
};
