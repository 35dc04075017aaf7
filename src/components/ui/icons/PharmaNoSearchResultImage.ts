// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PharmaNoSearchResultImage = icon({
  source: require('./pharma_no_search_result_image.webp'),
  size: 'lg',
  iconName: 'pharmaNoSearchResult',
});
