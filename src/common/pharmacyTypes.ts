/** A product as the pharmacy's catalogue describes it. Flags are 1 or 0, or "Yes" and "No". */
export type CatalogueProduct = {
  id?: number | string;
  sku?: string;
  name?: string | null;
  description?: string | null;
  price?: number;
  /** Absent, empty or 0 when the product sells at its list price. */
  special_price?: number | string | null;
  mou?: string | null;
  pack_form?: string | null;
  pack_size?: string | null;
  image?: string;
  small_image?: string | null;
  thumbnail?: string | null;
  type_id?: string | null;
  subcategory?: string | null;
  url_key?: string | null;
  status?: string | null;
  is_in_stock?: number;
  is_prescription_required?: number | string | null;
  is_express?: string | null;
  is_in_contract?: string | null;
  dc_availability?: string | null;
  /** Only a 0 keeps a product out of the application. */
  sell_online?: number | null;
  MaxOrderQty?: number;
  suggested_qty?: number | string | null;
  merchandising?: number | string | null;
};

/** What is written about a medicine. Most of it is HTML, in which "$name" stands for the product. */
export type MedicineOverview = Partial<
  Record<
    | 'AboutProduct'
    | 'Uses'
    | 'HowToTake'
    | 'MedicinalBenefits'
    | 'StoragePlace'
    | 'Storage'
    | 'ColdChain'
    | 'SideEffects'
    | 'WarningsAndPrecautions'
    | 'DrugInteractions'
    | 'AlcoholContent'
    | 'PregnancyContent'
    | 'BreastfeedingMothersContent'
    | 'DrivingContent'
    | 'LiverContent'
    | 'KidneyContent'
    | 'HabitForming'
    | 'DietAndLifestyle'
    | 'SpecialAdvise'
    | 'DiseaseConditionGlossary',
    string | null
  >
> & { CompositionContentFAQs?: { field_question?: string; field_answer?: string }[] | null };

/** A product in several sizes, colours and the like. */
export type VariantFamily = {
  attributes?: { label?: string; values?: { code?: string | number; label?: string }[] }[];
  /** By the codes of one value of each attribute, joined by "_". */
  products?: Record<
    string,
    { sku: string; is_in_stock?: number | boolean; unit_of_measurement?: string | null }
  >;
};

type ProductText =
  | 'manufacturer'
  | 'banned'
  | 'consume_type'
  | 'product_form'
  | 'product_information'
  | 'is_returnable'
  | 'vegetarian'
  | 'storage'
  | 'key_ingredient'
  | 'key_benefits'
  | 'safety_information'
  | 'size'
  | 'flavour_fragrance'
  | 'colour'
  | 'variant'
  | 'expiry_date'
  | 'direction_for_use_dosage'
  | 'allergen_info'
  | 'marketer_address'
  | 'country_of_origin'
  | 'packer_name'
  | 'packer_address'
  | 'importer_name'
  | 'importer_address'
  | 'import_date'
  | 'generic_name';

/** Everything that the catalogue says of a product on its own page. */
export type ProductDetails = Omit<CatalogueProduct, 'image'> &
  Partial<Record<ProductText, string | null>> & {
    category_id?: string | number | null;
    image?: string[] | null;
    unit_of_measurement?: string | string[] | null;
    multi_variants_products?: VariantFamily | null;
    PharmaOverview?:
      | {
          Composition?: string | null;
          generic?: string | null;
          Strength?: string | null;
          Unit?: string | null;
          NewPharmaOverview?: MedicineOverview | null;
        }[]
      | null;
  };

type Choice = { id: string; name: string };
type SubCategory = { title: string; category_id: string };

/** Products of a category, page by page, with the ways to sort and filter them. */
export type CategoryPage = {
  products?: CatalogueProduct[];
  count?: number;
  design?: { mobile_banner_image?: string | null }[];
  filters: {
    attribute: string;
    name: string;
    /** "multi" takes several values. */
    select_type?: string;
    values: (Choice & { child?: SubCategory[] })[];
  }[];
  sort_by: Choice[];
};

export type PharmacyBanner = {
  name?: string;
  image?: string;
  category_id?: string;
  sku?: string;
  ip_id?: string;
  ip_section_name?: string;
};

export type CategoryTile = {
  category_id?: string;
  title: string;
  url_key?: string;
  image_url?: string;
};

export type HomeWidgets = {
  metadata?: {
    section_key?: string;
    section_name?: string;
    section_position?: number | string;
    visible?: boolean;
  }[];
  hot_sellers?: { category_id?: string; products?: CatalogueProduct[] } | null;
  [section: string]: unknown;
};

export type OfferBrand = {
  id: string | number;
  url_key?: string;
  /** A whole number. */
  position?: string;
  /** Two whole numbers joined by a dash. */
  discount?: number | string;
  promotional_message?: string;
  image?: string;
};

/** A product as the search service describes it. */
export type SearchProduct = {
  sku?: string;
  name?: string;
  price?: number;
  special_price?: number | string | null;
  /** "in-stock", "out-of-stock" or "banned". */
  status?: string;
  is_prescription_required?: number | string | null;
  maxOrderQty?: number;
  suggested_qty?: string;
  pack_form?: string;
  pack_size?: string;
  unit_of_measurement?: string;
  category?: string;
  subCategory?: string;
  thumbnail?: string | null;
  url_key?: string;
};

/** A text to search for, or a product. */
export type SearchSuggestion = { type: 'suggestion'; name: string } | (SearchProduct & { type: 'product' });

/** A filter of the search; those of type "list" have values, the others a range. */
export type SearchFilter = {
  id?: string;
  name?: string;
  type?: string;
  values?: { id?: string | number; name?: string }[];
  min?: number;
  max?: number;
};

export type SearchSelection = {
  id: string;
  selValues?: (string | number)[];
  selMin?: number;
  selMax?: number;
};

export type SearchPage = {
  products?: SearchProduct[];
  matchingProducts?: number;
  search_heading?: string;
  sortBy?: Partial<Choice>[];
  filters?: SearchFilter[];
};
