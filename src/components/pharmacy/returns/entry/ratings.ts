/*
 * Holds the icon, face, colours and label for each rating from 1 to 3, plus the grey star for
 * places not reached. The popup reads the looks; the hook uses `label` to look up the reasons to
 * offer, so a changed label also needs the reason lists to change.
 */
import { GreenStarIcon } from '@/components/ui/icons/GreenStarIcon';
import { GreyStarIcon } from '@/components/ui/icons/GreyStarIcon';
import { HappyIcon } from '@/components/ui/icons/HappyIcon';
import { NeutralOrangeIcon } from '@/components/ui/icons/NeutralOrangeIcon';
import { RedStarIcon } from '@/components/ui/icons/RedStarIcon';
import { ShockedIcon } from '@/components/ui/icons/ShockedIcon';
import { YellowStarIcon } from '@/components/ui/icons/YellowStarIcon';
import { colors } from '@/components/ui/theme';

/** How a return can be rated, by the number of stars. `label` also names the reasons that go with it. */
export const ratings = {
  none: { Star: GreyStarIcon },
  1: {
    label: 'POOR',
    Star: RedStarIcon,
    Face: ShockedIcon,
    color: colors.INPUT_FAILURE_TEXT,
    chip: colors.MAROON_SHADOW,
  },
  2: {
    label: 'OKAY',
    Star: YellowStarIcon,
    Face: NeutralOrangeIcon,
    color: colors.PALE_YELLOW,
    chip: colors.ORANGE_SHADOW,
  },
  3: {
    label: 'GREAT',
    Star: GreenStarIcon,
    Face: HappyIcon,
    color: colors.CONSULT_SUCCESS_TEXT,
    chip: colors.GREEN_SHADOW,
  },
} as const;

/**
 * `as const` keeps the literal numbers, so `Stars` is 1, 2 or 3 and `ratings[star]` gives an entry
 * with a label, never `none`. The popup's spoken text says "of 3" and has to follow this length.
 */
export const stars = [1, 2, 3] as const;
export type Stars = (typeof stars)[number];
