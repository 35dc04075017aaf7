/*
 * Stands in for one line of a health record: a small box and a long one in the same two colours.
 */
import { colors } from '../theme';
import { Block } from './Block';
import { Row } from './holders';

const recordColors = [colors.LIGHT_GRAY, colors.TEXT_LIGHT_BLUE];

export const renderHealthRecordShimmer = () => (
  <Row style={{ gap: 10 }}>
    <Block height={27} width={40} colors={recordColors} />
    <Block height={27} width="80%" colors={recordColors} />
  </Row>
);
