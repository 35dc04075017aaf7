/** Whether the patient has to do anything: for a test that needs nothing the back end says that in words. */
export const isAdviceToFollow = (advice: string | null | undefined): advice is string =>
  !!advice && !/^no special preparation/i.test(advice.trim());
