import { target } from '@/platform/os';
import { userAgentHeaders } from './userAgentHeaders';

/** The headers with which phones ask for the operator's banners; browsers send them by themselves. */
export const pictureHeaders = async () => (target === 'web' ? undefined : userAgentHeaders());
