import { Children, isValidElement, type ReactNode } from 'react';

/** All texts within an element, as one text. */
export const wordsIn = (content: ReactNode): string =>
  Children.toArray(content)
    .map((part) =>
      isValidElement<{ children?: ReactNode }>(part) ? ` ${wordsIn(part.props.children)} ` : part,
    )
    .join('')
    .replaceAll(/\s+/g, ' ')
    .trim();
