import { LinkedUhidIcon } from './icons/LinkedUhidIcon';
import { PrimaryIcon } from './icons/PrimaryIcon';
import type { MaterialMenuOption } from './menuRow';

type HospitalIdMarkProps = { option: MaterialMenuOption; selected: boolean };

/** Marks the profile that holds the primary hospital ID of the family. */
export function HospitalIdMark({ option, selected }: HospitalIdMarkProps) {
  if (!option.isPrimary) return null;
  const Mark = selected ? PrimaryIcon : LinkedUhidIcon;
  return <Mark style={{ width: 18, height: 18 }} resizeMode="contain" />;
}
