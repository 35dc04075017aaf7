/*
 * Draws the shared header with a back arrow that publishes `PubSubTypes.Back`, the message that
 * the tracker also sends for a back press.
 */
import type { ReactNode } from 'react';
import { PubSubTypes } from '@/common/pubSubTypes';
import { Header } from '@/components/ui/Header';
import { publish } from '@/platform/bus';

type TrackerHeaderProps = { title: string; rightComponent?: ReactNode };

export const TrackerHeader = (props: TrackerHeaderProps) => (
  <Header leftIcon="backArrow" onPressLeftIcon={() => publish(PubSubTypes.Back)} {...props} />
);
