import { familyNames, languagesByState, mensNames, womensNames } from '../../demo/doctorNames.ts';
import { refuse } from '../core/errors.ts';
import { hospitals, type Hospital } from './hospitals.ts';
import { specialities, type Speciality } from './specialities.ts';
import { idFor } from '../core/tables.ts';

export type Mode = 'ONLINE' | 'PHYSICAL';

/** When a doctor works: hours of the day on days of the week (Sunday is 0). */
type Shift = { mode: Mode; days: number[]; from: number; to: number };

type Price = {
  forMembers: boolean;
  mode: Mode;
  price: number;
  memberPrice: number;
  cashback: number;
  bookingFee: number;
};

export type Doctor = {
  /** The position among all doctors. */
  number: number;
  id: string;
  firstName: string;
  lastName: string;
  name: string;
  gender: 'FEMALE' | 'MALE';
  type: string;
  speciality: Speciality;
  hospital: Hospital;
  qualification: string;
  experience: number;
  languages: string[];
  awards: string;
  modes: Mode[];
  /** The modes in which the doctor decides about each request. */
  byRequest: Mode[];
  shifts: Shift[];
  fees: Record<Mode, number>;
  prices: Price[];
  chatDays: number;
  /** Minutes that consultations usually start late. */
  delay: number;
  skipsQuestions: boolean;
  /** Junior doctors talk to the patient first. */
  hasJuniors: boolean;
  /** The hospital's own system keeps the times of visits. */
  hasHospitalCalendar: boolean;
};

/** A kind of doctor: how to consult them, what they do on request only, and who pays less. */
type Kind = {
  modes: Mode[];
  byRequest?: Mode[];
  partner?: boolean;
  payroll?: boolean;
  /** Works day and night. */
  always?: boolean;
  /** Has few times on any day. */
  brief?: boolean;
  memberPrices?: 'discount' | 'cashback';
  bookingFee?: number;
  hospitalCalendar?: boolean;
};

const both: Mode[] = ['ONLINE', 'PHYSICAL'];
const kinds: Kind[] = [
  { modes: ['ONLINE'], always: true, payroll: true, memberPrices: 'cashback' },
  { modes: both, memberPrices: 'discount' },
  { modes: both, partner: true, bookingFee: 30 },
  { modes: both, memberPrices: 'cashback', bookingFee: 25 },
  { modes: both, byRequest: both },
  { modes: ['ONLINE'], memberPrices: 'discount' },
  { modes: both, partner: true, brief: true },
  { modes: both, hospitalCalendar: true },
  { modes: ['PHYSICAL'], memberPrices: 'discount' },
  { modes: both, byRequest: ['PHYSICAL'], memberPrices: 'cashback' },
  { modes: ['ONLINE'], always: true, memberPrices: 'discount' },
  { modes: both, partner: true, byRequest: ['ONLINE'] },
  { modes: ['ONLINE'], payroll: true },
  { modes: ['PHYSICAL'], partner: true, byRequest: ['PHYSICAL'] },
  { modes: ['ONLINE'], byRequest: ['ONLINE'] },
];

/** The houses of the network that have a speciality of their own. */
const houses: Record<string, string> = {
  Dentistry: 'DENTAL',
  Ophthalmology: 'EYE',
  Diabetology: 'DIABETES',
  Nephrology: 'DIALYSIS',
  Fertility: 'FERTILITY',
  Physiotherapy: 'HOME_CARE',
  'General Surgery': 'SURGERY',
};

export const brands: Record<string, string> = {
  VELORA: 'Velora',
  PELLARIS: 'Pellaris',
  CLINIC: 'Velora Clinic',
  DENTAL: 'Velora Dental',
  DIABETES: 'Velora Diabetes',
  DIALYSIS: 'Velora Dialysis',
  EYE: 'Velora Eye',
  FERTILITY: 'Velora Fertility',
  HOME_CARE: 'Velora Home Care',
  PAYROLL: 'Velora Online',
  SURGERY: 'Velora Surgery',
};

/** There are more doctors for what most people come with. */
const positions = specialities.flatMap((speciality, at) => {
  const several = at === 0 ? 5 : at < 7 ? 2 : 1;
  return Array.from({ length: several }, () => speciality);
});

const everyDay = [0, 1, 2, 3, 4, 5, 6];

function shiftsOf(number: number, { modes, byRequest = [], always, brief }: Kind): Shift[] {
  const daysOff = [0, 1 + (number % 6)].slice(0, 1 + (number % 2));
  const days = everyDay.filter((day) => !daysOff.includes(day));
  const later = number % 4;
  const length = brief ? 1 : 3;
  const hours: Shift[] = always
    ? [{ mode: 'ONLINE', days: everyDay, from: 0, to: 24 }]
    : [
        { mode: 'PHYSICAL', days, from: 9 + later, to: 9 + later + length },
        // Without video consults the evening belongs to visits, too.
        {
          mode: modes.includes('ONLINE') ? 'ONLINE' : 'PHYSICAL',
          days,
          from: 17 + later,
          to: 17 + later + length,
        },
      ];
  return hours.filter(({ mode }) => modes.includes(mode) && !byRequest.includes(mode));
}

function pricesOf(fees: Record<Mode, number>, { modes, memberPrices, bookingFee = 0 }: Kind): Price[] {
  return modes.flatMap((mode) => {
    const price = fees[mode];
    const cashback = memberPrices === 'cashback' && mode === 'ONLINE' ? Math.round(price * 0.15) : 0;
    const everybody = { forMembers: false, mode, price, memberPrice: price, cashback: 0, bookingFee };
    if (!memberPrices) return [everybody];
    return [everybody, { ...everybody, forMembers: true, memberPrice: Math.round(price * 0.8), cashback }];
  });
}

function doctorAt(number: number): Doctor {
  const speciality = positions[number % positions.length]!;
  const kind = kinds[Math.floor(number / positions.length) % kinds.length]!;
  const own = hospitals.filter(({ isPartner }) => isPartner === !!kind.partner);
  // No step of 7: with 21 hospitals it meets three of them only.
  const hospital = own[(number * 8) % own.length]!;
  const isWoman = speciality.name.startsWith('Obstetrics') ? number % 6 !== 0 : number % 2 === 0;
  const firstNames = isWoman ? womensNames : mensNames;
  const firstName = firstNames[(number * 13) % firstNames.length]!;
  const lastName = familyNames[(number * 5 + Math.floor(number / 56)) % familyNames.length]!;
  const experience = number % 34 ? 3 + ((number * 11) % 34) : 1;
  const fee = speciality.fee + Math.floor(experience / 10) * 100;
  const fees = { ONLINE: fee, PHYSICAL: fee + 100 };
  const house = hospital.type === 'CLINIC' ? 'CLINIC' : (houses[speciality.name] ?? 'VELORA');
  const local = languagesByState[hospital.place.state];
  return {
    number,
    id: idFor(`doctor ${number}`),
    firstName,
    lastName,
    name: `Dr. ${firstName} ${lastName}`,
    gender: isWoman ? 'FEMALE' : 'MALE',
    type: kind.payroll ? 'PAYROLL' : kind.partner ? 'PELLARIS' : house,
    speciality,
    hospital,
    qualification: `MBBS, ${speciality.degree}`,
    experience,
    languages: ['English', 'Hindi', ...(local ? [local] : [])].slice(number % 5 === 0 ? 1 : 0),
    awards: experience > 20 ? 'Award for Clinical Excellence of the network' : '',
    modes: kind.modes,
    byRequest: kind.byRequest ?? [],
    shifts: shiftsOf(number, kind),
    fees,
    prices: pricesOf(fees, kind),
    chatDays: [7, 3, 0, 7, 1][number % 5]!,
    delay: number % 11 === 0 && !kind.always ? 15 : 0,
    skipsQuestions: number % 4 === 3,
    hasJuniors: number % 8 === 3,
    hasHospitalCalendar: !!kind.hospitalCalendar,
  };
}

export const doctors = Array.from({ length: 500 }, (_, number) => doctorAt(number));
const byId = new Map(doctors.map((doctor) => [doctor.id, doctor]));

export function doctorOf(id: string | null | undefined) {
  const doctor = byId.get(id ?? '');
  if (!doctor) throw refuse('INVALID_DOCTOR_ID');
  return doctor;
}

/** Undefined for an identifier that no doctor has. */
export const findDoctor = (id: string | null | undefined) => byId.get(id ?? '');

/** Members pay less, or get health credits back and pay the full price. */
export function priceFor({ prices }: Doctor, mode: Mode, isMember: boolean) {
  const own = prices.filter((price) => price.mode === mode);
  const entry =
    own.find(({ forMembers }) => forMembers && isMember) ?? own.find(({ forMembers }) => !forMembers)!;
  return { ...entry, pays: entry.cashback > 0 ? entry.price : entry.memberPrice };
}
