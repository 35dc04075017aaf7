import type { ComponentProps } from 'react';
import { Text as ToolkitText, View } from 'react-native';
import { useNews, type NewsRole } from './useNews';

type NewsProps = ComponentProps<typeof View> & {
  role: NewsRole;
  /** The words for iPhones, which cannot find them in components of the application's own. */
  says?: string;
};

/**
 * What has changed, read out to somebody who does not see it: a failure as "alert", at once, everything else as
 * "status". The kit's `Text` does the same in these roles.
 */
export const News = ({ role, says, ...props }: NewsProps) => (
  <View role={role} {...props} {...useNews(role, says ?? props.children)} />
);

export const NewsText = ({ role, ...props }: ComponentProps<typeof ToolkitText> & { role: NewsRole }) => (
  <ToolkitText role={role} {...props} {...useNews(role, props.children)} />
);
