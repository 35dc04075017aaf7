/*
 * Hands the result of useHealthPages to the article card; title and description follow the spread,
 * so they win over it.
 */
import { common } from '@/config/strings/common';
import { useHealthPages } from '../actions/useHealthPages';
import { HealthArticleAndResources } from './HealthArticleAndResources';

export const Articles = () => (
  <HealthArticleAndResources
    {...useHealthPages()}
    title={common.healthBlog}
    description={common.healthBlogDescription}
  />
);
