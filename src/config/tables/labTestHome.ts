/*
 * Fixed content of the lab-test home: the steps of booking with their pictures, a further set of
 * pictures without texts, and the kinds of section without prices. The pictures are named by
 * literal paths, because the bundler resolves each `require` when it builds; a path put together
 * at run time would not be found.
 */
import type { ImageRequireSource } from 'react-native';

/** How a lab test is booked, step by step. */
export const stepsToBookArray: { heading: string; subtext: string; image: ImageRequireSource }[] = [
  {
    heading: 'Book Online',
    subtext: 'Select a test or package and book appointment on Velorahub',
    image: require('@/images/labTests/steps_for_booking_1.webp'),
  },
  {
    heading: 'Home Sample Collection',
    subtext: 'Certified Velora Agent visits your home for sample collection at selected slot time',
    image: require('@/images/labTests/steps_for_booking_2.webp'),
  },
  {
    heading: 'Fast & Accurate Reports',
    subtext: 'Get reports in 12 to 24 hours. View or download on app anytime',
    image: require('@/images/labTests/steps_for_booking_3.webp'),
  },
];

/**
 * Pictures alone, shown without texts of their own here; their file names count from 0, those of
 * the booking steps from 1.
 */
export const whyBookUsImages: ImageRequireSource[] = [
  require('@/images/labTests/why_book_us_0.webp'),
  require('@/images/labTests/why_book_us_1.webp'),
  require('@/images/labTests/why_book_us_2.webp'),
  require('@/images/labTests/why_book_us_3.webp'),
];

/** Kinds of section, in lower case, whose items have no prices. */
export const STATIC_WIDGET_ARRAY: readonly string[] = ['category_scroll', 'banner', 'category'];
