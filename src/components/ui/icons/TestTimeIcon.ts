// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const TestTimeIcon = icon({ size: 'sm' }, { source: require('./test_time_icon.webp') });
