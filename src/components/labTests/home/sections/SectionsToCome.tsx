import { View } from 'react-native';
import { renderBannerShimmer, renderDiagnosticWidgetShimmer } from '@/components/ui/shimmer/labTests';

/** Stands for what the operator offers until it is known which sections there are. */
export const SectionsToCome = () => (
  <View style={{ gap: 18 }}>
    {renderBannerShimmer()}
    {renderDiagnosticWidgetShimmer(true)}
    {renderDiagnosticWidgetShimmer(true)}
  </View>
);
