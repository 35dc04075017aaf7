import { handleGraphQlError } from '@/helpers/errorAlert';
import { CommonBugFender } from '@/platform/logging';

/** Does one step of a download; when it fails, says so and resolves with nothing. */
export async function attempt<Result>(
  tag: string,
  work: () => Promise<Result>,
  tell: (error: unknown) => void = handleGraphQlError,
) {
  try {
    return await work();
  } catch (error) {
    void CommonBugFender(tag, error);
    tell(error);
    return undefined;
  }
}
