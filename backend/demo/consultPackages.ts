/** Prepaid bundles of consultations. Identifiers are those of the subscriptions that they become. */
export type ConsultPlan = {
  /** The sub-plan of the subscription. */
  id: string;
  name: string;
  /**
   * In the list below, 'Multiple' marks the plans that a family or several children share,
   * 'Individual' those for one patient.
   */
  type: 'Individual' | 'Multiple';
  /**
   * Rupee amounts or not, both prices are whole numbers here. It may equal `price`, as in the
   * child care plan (1999 and 1999), so a saving worked out from the two can be zero; for the
   * single family doctor plan it is 1500 - 999 = 501.
   */
  listPrice: number;
  price: number;
  /**
   * The number also stands in the text of `name` ("4 consultations"), so change both together.
   */
  consultations: number;
  months: number;
  /**
   * Each package below marks exactly one plan, but the type does not enforce it: keep that when
   * adding or removing plans.
   */
  preselected?: boolean;
  /** Its name says it all: no benefits are listed. */
  isPlain?: boolean;
};

export type ConsultPackage = {
  /** The plan of the subscription. */
  id: string;
  name: string;
  icon: string;
  /**
   * Apart from `icon`: the one-tap package shows 'phone-call' there, but 'stethoscope' here.
   */
  specialityIcons: string[];
  /**
   * Not a key: two packages share the same speciality, so tell packages apart by `id`.
   */
  speciality: string;
  about: string;
  bestseller?: boolean;
  /** One consultation with the next free doctor. */
  oneTap?: boolean;
  plans: ConsultPlan[];
};

/**
 * Plan ids begin with the id of their package and are unique across the whole list, not just
 * within one package. Keep both when adding a plan, since subscriptions carry these ids.
 */
export const consultPackages: ConsultPackage[] = [
  {
    id: 'family-doctor',
    name: 'Family Doctor Package',
    icon: 'stethoscope',
    specialityIcons: ['stethoscope', 'users-three'],
    speciality: 'General Physician/ Internal Medicine',
    about: 'Online consultations with a general physician for you or your family.',
    bestseller: true,
    plans: [
      {
        id: 'family-doctor-single',
        name: '4 consultations',
        type: 'Individual',
        listPrice: 1500,
        price: 999,
        consultations: 4,
        months: 6,
        preselected: true,
      },
      {
        id: 'family-doctor-family',
        name: '10 consultations',
        type: 'Multiple',
        listPrice: 3600,
        price: 1999,
        consultations: 10,
        months: 12,
      },
    ],
  },
  {
    id: 'womens-care',
    name: "Women's Care Package",
    icon: 'woman',
    specialityIcons: ['woman', 'pregnant'],
    speciality: 'Obstetrics & Gynaecology',
    about: 'Online consultations with a gynaecologist.',
    plans: [
      {
        id: 'womens-care-single',
        name: '3 consultations',
        type: 'Individual',
        listPrice: 2100,
        price: 1499,
        consultations: 3,
        months: 6,
        preselected: true,
      },
      {
        id: 'womens-care-year',
        name: '6 consultations in a year',
        type: 'Individual',
        listPrice: 4200,
        price: 2699,
        consultations: 6,
        months: 12,
        isPlain: true,
      },
    ],
  },
  {
    id: 'child-care',
    name: 'Child Care Package',
    icon: 'child-program',
    specialityIcons: ['child-program', 'baby'],
    speciality: 'Paediatrics',
    about: 'Online consultations with a paediatrician for all your children.',
    plans: [
      {
        id: 'child-care-family',
        name: '5 consultations',
        type: 'Multiple',
        listPrice: 1999,
        price: 1999,
        consultations: 5,
        months: 12,
        preselected: true,
      },
    ],
  },
  {
    id: 'onetap-doctor',
    name: 'Doctor in One Tap',
    icon: 'phone-call',
    specialityIcons: ['stethoscope'],
    speciality: 'General Physician/ Internal Medicine',
    about: 'One online consultation with the next general physician who is free.',
    oneTap: true,
    plans: [
      {
        id: 'onetap-doctor-single',
        name: '1 consultation',
        type: 'Individual',
        listPrice: 499,
        price: 299,
        consultations: 1,
        months: 1,
        preselected: true,
      },
    ],
  },
];
