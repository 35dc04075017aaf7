import { brands, categories, products, type Product } from './catalogue.ts';

/** How a list of products can be ordered. */
const orders: Record<string, { name: string; compare: (a: Product, b: Product) => number }> = {
  relevance: { name: 'Relevance', compare: () => 0 },
  'price-asc': { name: 'Price: Low to High', compare: (a, b) => a.sellingPrice - b.sellingPrice },
  'price-desc': { name: 'Price: High to Low', compare: (a, b) => b.sellingPrice - a.sellingPrice },
  discount: { name: 'Discount', compare: (a, b) => discountOf(b) - discountOf(a) },
};

export const sortChoices = Object.entries(orders).map(([id, { name }]) => ({ id, name }));

export const discountOf = ({ price, sellingPrice }: Product) =>
  Math.round(((price - sellingPrice) / price) * 100);

export const sorted = (list: Product[], by: unknown) =>
  list.toSorted(orders[String(by)]?.compare ?? (() => 0));

export const page = <One>(list: One[], number: unknown, size: unknown) => {
  const length = Math.min(Math.max(Number(size) || 10, 1), 50);
  const from = (Math.max(Number(number) || 1, 1) - 1) * length;
  return list.slice(from, from + length);
};

type Chosen = {
  brands?: string[];
  categories?: string[];
  price?: [number, number];
  discount?: [number, number];
};

const within = (value: number, range?: [number, number]) =>
  !range || (value >= range[0] && value <= (range[1] || Infinity));

export const filtered = (list: Product[], { brands: names, categories: ids, price, discount }: Chosen) =>
  list.filter(
    (product) =>
      (!names?.length || names.includes(product.brand)) &&
      (!ids?.length || ids.includes(product.categoryId)) &&
      within(product.sellingPrice, price) &&
      within(discountOf(product), discount),
  );

/** Products of a category or a brand; both have ids. */
export function productsIn(id: string) {
  const brand = brands.find((one) => one.id === id);
  return products.filter((product) => (brand ? product.brand === brand.title : product.categoryId === id));
}

export const brandsIn = (list: Product[]) => [...new Set(list.map(({ brand }) => brand))];
export const categoriesIn = (list: Product[]) =>
  categories.filter(({ id }) => list.some(({ categoryId }) => categoryId === id));

const wordsOf = (text: string) =>
  text
    .toLowerCase()
    .split(/[^a-z0-9]+/)
    .filter(Boolean);

const index = products.map((product) => ({
  product,
  words: wordsOf(`${product.name} ${product.category}`),
}));

/** Every typed word begins a word of the name or the category; names that begin with the text come first. */
export function search(text: unknown) {
  const typed = wordsOf(String(text ?? '').slice(0, 100));
  if (!typed.length) return [];
  return index
    .filter(({ words }) => typed.every((word) => words.some((one) => one.startsWith(word))))
    .map(({ product }) => product)
    .toSorted((a, b) => Number(startsWith(b, typed[0]!)) - Number(startsWith(a, typed[0]!)));
}

const startsWith = ({ substance }: Product, word: string) => substance.toLowerCase().startsWith(word);
