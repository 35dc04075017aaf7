/*
 * Sorts, pages, filters, groups and searches the products of the catalogue in memory. filtered,
 * sorted and page each take a list and return a new one, so they can follow one another in that
 * order. The grouping by category and the search index are built once, when the module loads.
 */
import { brands, categories, products, type Product } from './catalogue.ts';

/** How a list of products can be ordered. */
const orders: Record<string, { name: string; compare: (a: Product, b: Product) => number }> = {
  relevance: { name: 'Relevance', compare: () => 0 },
  'price-asc': { name: 'Price: Low to High', compare: (a, b) => a.sellingPrice - b.sellingPrice },
  'price-desc': { name: 'Price: High to Low', compare: (a, b) => b.sellingPrice - a.sellingPrice },
  discount: { name: 'Discount', compare: (a, b) => discountOf(b) - discountOf(a) },
};

export const sortChoices = Object.entries(orders).map(([id, { name }]) => ({ id, name }));

/**
 * In whole percent: a price of 200 sold at 150 gives 25.
 */
export const discountOf = ({ price, sellingPrice }: Product) =>
  Math.round(((price - sellingPrice) / price) * 100);

/**
 * An unknown choice compares all as equal, and as the sort is stable the list keeps its order,
 * just as with relevance.
 */
export const sorted = (list: Product[], by: unknown) =>
  list.toSorted(orders[String(by)]?.compare ?? (() => 0));

export const page = <One>(list: One[], number: unknown, size: unknown) => {
  // Between 1 and 50; a size that is missing, zero or not a number becomes 10.
  const length = Math.min(Math.max(Number(size) || 10, 1), 50);
  // Pages count from 1: page 3 of 20 starts at index 40. Anything lower gives the first page, and
  // a page past the end is empty.
  const from = (Math.max(Number(number) || 1, 1) - 1) * length;
  return list.slice(from, from + length);
};

/**
 * Brands are given by title, categories by id.
 */
type Chosen = {
  brands?: string[];
  categories?: string[];
  form?: string;
  price?: [number, number];
  discount?: [number, number];
};

/**
 * Both ends count as inside. An upper end of 0 means no limit, so [500, 0] is 500 and more.
 */
const within = (value: number, range?: [number, number]) =>
  !range || (value >= range[0] && value <= (range[1] || Infinity));

export function filtered(list: Product[], { brands: names, categories: ids, form, price, discount }: Chosen) {
  // A product needs to be in one of the categories, but must pass all the other filters as well.
  // The Set compares objects, so the list has to hold the catalogue's own products and not copies.
  const inCategories = ids?.length ? new Set(ids.flatMap(productsIn)) : undefined;
  return list.filter(
    (product) =>
      (!names?.length || names.includes(product.brand)) &&
      (!inCategories || inCategories.has(product)) &&
      (!form || product.packForm === form) &&
      within(product.sellingPrice, price) &&
      within(discountOf(product), discount),
  );
}

const byCategory = Map.groupBy(products, ({ categoryId }) => categoryId);

/** The substances of a category of medicines. */
export const partsOf = (categoryId: string) =>
  [...new Set((byCategory.get(categoryId) ?? []).map(({ substance }) => substance))]
    .filter(Boolean)
    .map((title, at) => ({ category_id: `${categoryId}-${at + 1}`, title }));

/** Products of a category, of a part of one, or of a brand; all have ids. */
export function productsIn(id: string) {
  const brand = brands.find((one) => one.id === id);
  if (brand) return products.filter((product) => product.brand === brand.title);
  // '12-3' is the third substance of category 12 as partsOf numbers them, so a new product in the
  // catalogue can shift these ids.
  const [categoryId = ''] = id.split('-');
  const part = partsOf(categoryId).find(({ category_id }) => category_id === id);
  // A part that does not exist gives nothing, rather than the whole category.
  if (!part && id !== categoryId) return [];
  return (byCategory.get(categoryId) ?? []).filter(({ substance }) => !part || substance === part.title);
}

export const brandsIn = (list: Product[]) => [...new Set(list.map(({ brand }) => brand))];
export const categoriesIn = (list: Product[]) =>
  categories.filter(({ id }) => list.some(({ categoryId }) => categoryId === id));

/**
 * Anything but a-z and digits separates words: 'ORS-Powder 5%' becomes ors, powder and 5.
 */
const wordsOf = (text: string) =>
  text
    .toLowerCase()
    .split(/[^a-z0-9]+/)
    .filter(Boolean);

/** In every other sentence about a product. */
const fillers = new Set(wordsOf('a and are for from in is of on that the to used with'));

/**
 * The title is the name without the brand and the space after it, so names must begin with their
 * brand. Fillers are dropped from the description only.
 */
const index = products.map((product) => ({
  product,
  title: product.name.slice(product.brand.length + 1).toLowerCase(),
  words: [
    ...wordsOf(`${product.name} ${product.category}`),
    ...wordsOf(product.about).filter((word) => !fillers.has(word)),
  ],
}));

/**
 * Every typed word begins a word of the name, the category or what the product is for; those whose names begin with the
 * text come first.
 */
export function search(text: unknown) {
  const typed = wordsOf(String(text ?? '').slice(0, 100));
  const [first] = typed;
  // Without this, text with no words would match every product, as every() holds for an empty
  // list.
  if (!first) return [];
  // Only the first typed word decides who comes first; the stable sort leaves the rest in
  // catalogue order.
  return index
    .filter(({ words }) => typed.every((word) => words.some((one) => one.startsWith(word))))
    .toSorted((a, b) => Number(b.title.startsWith(first)) - Number(a.title.startsWith(first)))
    .map(({ product }) => product);
}
