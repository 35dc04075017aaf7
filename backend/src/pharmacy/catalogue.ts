import { banned, everydayProducts, makers, medicines, soldInStoresOnly } from '../../demo/medicines.ts';
import { rowsOf } from '../core/tables.ts';
import { round } from '../core/money.ts';

export type Product = {
  id: number;
  sku: string;
  urlKey: string;
  name: string;
  brand: string;
  maker: string;
  categoryId: string;
  category: string;
  type: 'Pharma' | 'FMCG' | 'PL';
  /** Substance and strength; equal for medicines that can stand in for each other. Empty for everything else. */
  composition: string;
  substance: string;
  strength: string;
  form: string;
  /** `15`, `60 ml`, `S 42`. */
  packSize: string;
  packForm: string;
  /** Units in a pack. */
  units: number;
  price: number;
  /** The price that is asked; the list price when there is no discount. */
  sellingPrice: number;
  needsPrescription: boolean;
  about: string;
  sideEffects: string;
  icon: string;
  maxQuantity: number;
  /** Packs for a month, for medicines that are taken daily. */
  monthly: number;
  /** What comes in several sizes shares a family. */
  family: string;
  /** False for what is sold in stores only, or not at all. */
  sellOnline: boolean;
  isBanned: boolean;
};

const keyOf = (name: string) =>
  name
    .toLowerCase()
    .replaceAll(/[^a-z0-9]+/g, '-')
    .replaceAll(/^-|-$/g, '');

/** What a size like `60 ml`, `30 tablets` or `S 42` consists of; only what is measured has a unit. */
export function packOf(packSize: string) {
  const [, letter = '', amount, word = ''] = /^([SML]?) ?(\d*) ?(\w*)/.exec(packSize)!;
  const unit = { ml: 'ml', g: 'gm', cm: 'cm' }[word] ?? '';
  return { letter, amount: Number(amount), unit };
}

const packForms: Record<string, string> = { Tablet: 'Strip', Capsule: 'Strip', Gel: 'Tube', Cream: 'Tube' };
const icons: Record<string, string> = { Tablet: 'pill', Capsule: 'pill', Inhaler: 'wind' };

/** The medicines in their usual packs, or those that also come in larger ones. */
function medicinesIn(category: string, categoryId: string, isLarger = false): Omit<Product, 'id' | 'sku'>[] {
  return rowsOf(medicines[category]!).flatMap((row) => {
    const [substance = '', strengths = '', form = '', packs = '', price, rx, use, sideEffects = '', monthly] =
      row;
    const [usual = '', larger] = packs.split(', ');
    const pack = isLarger ? larger : usual;
    if (!pack) return [];
    const times = isLarger ? Number(larger) / Number(usual) : 1;
    return strengths.split(', ').flatMap((strength, step) =>
      makers.map((maker) => {
        const counted = /^\d+$/.test(pack);
        const name = `${maker.prefix} ${substance} ${strength} ${form}${counted ? ` ${pack}'s` : `, ${pack}`}`;
        const listPrice = round(Number(price) * maker.price * (1 + 0.55 * step) * times);
        return {
          urlKey: keyOf(name),
          name,
          brand: maker.prefix,
          maker: maker.name,
          categoryId,
          category,
          type: 'Pharma',
          composition: `${substance} ${strength} ${form}`,
          substance,
          strength,
          form,
          packSize: pack,
          packForm: packForms[form] ?? 'Bottle',
          units: counted ? Number(pack) : 1,
          price: listPrice,
          sellingPrice: round(listPrice * 0.88),
          needsPrescription: rx === 'Rx',
          about: `${substance} is used for ${use}.`,
          sideEffects,
          icon: icons[form] ?? 'drop',
          maxQuantity: rx === 'Rx' ? 10 : 20,
          monthly: Number(monthly ?? 0) / times,
          family: larger ? `${maker.prefix} ${substance} ${strength}` : '',
          sellOnline: true,
          isBanned: false,
        } as const;
      }),
    );
  });
}

function everydayIn(category: string, categoryId: string): Omit<Product, 'id' | 'sku'>[] {
  return rowsOf(everydayProducts[category]!).flatMap((row) => {
    const [title = '', brand = '', packs = '', price, discount, icon = '', about = ''] = row;
    const sizes = packs.split(', ');
    return sizes.map((packSize) => {
      // Sizes that are letters cost the same.
      const { letter, amount, unit } = packOf(packSize);
      const smallest = sizes.map(packOf).find((pack) => pack.letter === letter)!;
      const times = amount && smallest.amount ? amount / smallest.amount : 1;
      const listPrice = Math.round(Number(price) * times ** 0.85);
      const name = `${brand} ${title}, ${packSize}`;
      return {
        urlKey: keyOf(name),
        name,
        brand,
        maker: brand,
        categoryId,
        category,
        type: brand === 'Velora Life' ? 'PL' : 'FMCG',
        composition: '',
        substance: '',
        strength: '',
        form: '',
        packSize,
        packForm: 'Pack',
        units: unit ? 1 : amount || 1,
        price: listPrice,
        // Everyday products are priced, as they are shown, in half rupees.
        sellingPrice: Math.round(listPrice * (1 - Number(discount) / 100) * 2) / 2,
        needsPrescription: false,
        about,
        sideEffects: '',
        icon,
        maxQuantity: 20,
        monthly: 0,
        family: sizes.length > 1 ? `${brand} ${title}` : '',
        sellOnline: ![...soldInStoresOnly, ...banned].includes(title),
        isBanned: banned.includes(title),
      } as const;
    });
  });
}

/** Ids of categories begin at 100, those of brands at 900: both list products. */
export const categories = [...Object.keys(medicines), ...Object.keys(everydayProducts)].map((title, at) => ({
  id: String(100 + at),
  title,
  urlKey: keyOf(title),
  isMedicine: title in medicines,
}));

export const products: Product[] = [
  ...categories.flatMap(({ id, title, isMedicine }) => (isMedicine ? medicinesIn : everydayIn)(title, id)),
  ...categories.flatMap(({ id, title, isMedicine }) => (isMedicine ? medicinesIn(title, id, true) : [])),
].map((product, at) => ({ id: 1001 + at, sku: `MED${1001 + at}`, ...product }));

export const brands = [...new Set(products.map(({ brand }) => brand))].map((title, at) => ({
  id: String(900 + at),
  title,
  urlKey: keyOf(title),
}));

const bySku = new Map(products.map((product) => [product.sku, product]));
const byUrlKey = new Map(products.map((product) => [product.urlKey, product]));

/** Finds a product by its code, in capitals or not, or by the key of its page. */
export const productOf = (key: string | null | undefined) =>
  bySku.get((key ?? '').toUpperCase()) ?? byUrlKey.get(key ?? '');

export const substitutesOf = ({ composition, brand }: Product) =>
  composition ? products.filter((other) => other.composition === composition && other.brand !== brand) : [];

/** Everyday products that do the same. */
export const alternativesTo = ({ substance, about, family }: Product) =>
  substance ? [] : products.filter((other) => other.about === about && other.family !== family);

/** Others of the same category, beginning after the product, so that neighbours differ from page to page. */
export function alikeTo(product: Product, most: number) {
  const others = products.filter(
    (other) =>
      other.categoryId === product.categoryId &&
      other.sku !== product.sku &&
      other.composition !== (product.composition || 'none'),
  );
  const start = others.findIndex(({ id }) => id > product.id);
  return [...others.slice(Math.max(start, 0)), ...others.slice(0, Math.max(start, 0))].slice(0, most);
}

/** What people buy along with it: nothing that needs a prescription. */
export const boughtWith = (product: Product) =>
  products
    .filter((other) => other.sellOnline && !other.needsPrescription)
    .filter(({ categoryId }) => categoryId !== product.categoryId)
    .filter(({ id }) => id % 17 === product.id % 17)
    .slice(0, 3);
