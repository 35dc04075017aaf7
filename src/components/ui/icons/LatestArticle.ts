// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const LatestArticle = icon(
  { size: 'md', iconName: 'latestArticleIcon' },
  { source: require('./latest_article.webp') },
);
