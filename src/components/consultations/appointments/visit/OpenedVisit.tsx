import { useRoute, type RouteProp } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { View } from 'react-native';
import { viewStyles } from '@/components/ui/theme';
import type { VisitParams } from './model';

type OpenedVisitProps = { Page: ComponentType<VisitParams> };

/** Shows the visit that the screen was opened with; a message to the phone opens another one in its place. */
export function OpenedVisit({ Page }: OpenedVisitProps) {
  const { params } = useRoute<RouteProp<{ details: VisitParams }>>();
  const { id, appointmentDateTime, appointmentState, doctorInfo } = params.data;
  if (!doctorInfo) return <View style={viewStyles.container} />;
  return <Page key={`${id} ${appointmentDateTime} ${appointmentState ?? ''}`} {...params} />;
}
