type Member = { relation?: string | null };

/** Who holds the account: "Self", else the first of the family. */
export const ownProfile = <Profile extends Member>(family: readonly Profile[]): Profile | undefined =>
  family.find(({ relation }) => relation === 'ME') ?? family[0];
