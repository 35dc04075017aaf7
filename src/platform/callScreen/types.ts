/** A doctor's call as its push message describes it. */
export type CallNotice = {
  appointmentId: string;
  patientId?: string;
  doctorId?: string;
  isVideo?: string;
  /** The caller's name. */
  name?: string;
};

/** What the user has done with a call outside the application. */
export type Answer = { appointmentId: string; callType: string; isAccepted: boolean };

export type CallListeners = {
  /** The phone shows a call by itself, of which the application has not heard yet. */
  onAnnounced: (notice: CallNotice) => void;
  onAnswered: (answer: Answer) => void;
};

/** What the user reads of a call. */
export const wordsOf = (caller: string | null | undefined, callType: string) => ({
  title: `${caller || 'Your doctor'} is calling you`,
  text: callType === 'AUDIO' ? 'Audio call' : 'Video call',
});

export const typeOf = ({ isVideo }: CallNotice) => (isVideo === 'true' ? 'VIDEO' : 'AUDIO');
