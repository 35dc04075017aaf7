/*
 * Lists the exports of the shimmer modules under their names and draws them once SHOW is pressed.
 * The modules are merged into one list of name and layout pairs; the name then serves as title, as
 * React key and as the key to the argument in `given`. A new export of these modules therefore
 * joins the page by itself, and needs an entry in `given` if it takes an argument.
 */
import type { ComponentType, ReactNode } from 'react';
import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/ui/Button';
import * as consult from '@/components/ui/shimmer/consultations';
import * as healthRecords from '@/components/ui/shimmer/records';
import * as home from '@/components/ui/shimmer/home';
import * as labTests from '@/components/ui/shimmer/labTests';
import * as membership from '@/components/ui/shimmer/membership';
import * as packages from '@/components/ui/shimmer/packages';
import * as pharmacy from '@/components/ui/shimmer/pharmacy';
import * as vaccination from '@/components/ui/shimmer/vaccination';
import { Text } from '@/components/ui/Text';
import { Section } from './Section';

type Layout = ((given?: never) => ReactNode) | ComponentType;

/**
 * Names must differ across the modules: if two export the same one, the later spread replaces the
 * earlier and the list is one shorter.
 */
const layouts = Object.entries<Layout>({
  ...home,
  ...consult,
  ...pharmacy,
  ...labTests,
  ...vaccination,
  ...healthRecords,
  ...membership,
  ...packages,
});

/** What the layouts that take something are given. */
const given: Record<string, unknown> = {
  renderSectionLoadingShimmer: { height: 80, width: '100%' },
  renderPDPComponentsShimmer: { height: 40, width: '60%' },
  renderImageCarouselShimmer: { height: 160, width: '100%' },
  renderDoctorDetailsShimmer: { height: 120 },
  renderItemPriceShimmer: true,
  renderDiagnosticWidgetShimmer: true,
  renderDiagnosticWidgetTestShimmer: true,
  renderTestDetailHorizontalOptionShimmer: [1, 2, 3],
};

const draw = (name: string, layout: Layout) => {
  // Functions are called directly, with undefined where `given` has no entry. Their hooks would
  // count as hooks of Placeholders and change in number with `shown`, so such layouts must do
  // without them. What is not a function, such as the object that `memo` returns, is rendered as
  // an element below.
  if (typeof layout === 'function') return (layout as (argument: unknown) => ReactNode)(given[name]);
  const Component = layout as ComponentType;
  return <Component />;
};

/**
 * GlobalSearchShimmer alone gets a fixed height of 400; for other names the style is false, which
 * React Native ignores.
 */
export function Placeholders() {
  const [shown, setShown] = useState(false);
  return (
    <Section title={`${layouts.length} placeholders`}>
      <Button title={shown ? 'HIDE' : 'SHOW'} testID="placeholders" onPress={() => setShown(!shown)} />
      {shown &&
        layouts.map(([name, layout]) => (
          <View key={name} style={{ marginHorizontal: -20, gap: 8 }}>
            <Text style={{ marginLeft: 20 }}>{name}</Text>
            <View style={name === 'GlobalSearchShimmer' && { height: 400 }}>{draw(name, layout)}</View>
          </View>
        ))}
    </Section>
  );
}
