/*
 * Stands in for the consultation package list, for the top of a package's details, and for the top
 * and bottom of the page after purchase, all from full-width list blocks and centred half-width
 * lines.
 */
import { Block } from './Block';
import { List, ListBlock, listOf } from './holders';

const line = <Block height={10} width="50%" style={{ alignSelf: 'center', marginVertical: 10 }} />;

export const renderConsultPackageListShimmer = () => listOf(3, 170);
export const renderConsultPackageDeatilShimmerTop = () => (
  <List>
    <ListBlock height={170} />
    {line}
    {line}
    <ListBlock height={30} />
    <ListBlock height={30} />
  </List>
);
export const renderConsultPackagePostPurchaseShimmerTop = () => (
  <List>
    <ListBlock height={170} />
    <ListBlock height={120} />
  </List>
);
export const renderConsultPackagePostPurchaseShimmerBottom = () => listOf(2, 50);
