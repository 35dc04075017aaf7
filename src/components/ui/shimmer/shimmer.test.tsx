/*
 * Checks how many blocks some layouts draw and that a caller's style wins. The layouts are called
 * while the table is built, so each row holds a finished element.
 */
import { render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { renderDoctorDetailsShimmer } from './consultations';
import * as labTests from './labTests';

/**
 * The queryAll form returns an empty array when nothing matches, which the case of zero blocks
 * needs; getAll would throw.
 */
const blocks = () => screen.queryAllByTestId('shimmer');

test.each<[string, ReactElement, number]>([
  ['an unknown list of options', labTests.renderTestDetailHorizontalOptionShimmer(undefined), 0],
  ['three options', labTests.renderTestDetailHorizontalOptionShimmer([null, null, null]), 3],
  ['tests without a heading', labTests.renderDiagnosticWidgetTestShimmer(), 2],
  ['tests with a heading', labTests.renderDiagnosticWidgetTestShimmer(true), 4],
])('%s', async (_, layout, count) => {
  await render(layout);
  expect(blocks()).toHaveLength(count);
});

test('a caller decides how tall the card of a doctor is', async () => {
  await render(renderDoctorDetailsShimmer({ height: 120 }));
  expect(blocks()[0]).toHaveStyle({ height: 120, width: '100%' });
});
