/**
 * Joins the address parts that are present with commas, so missing ones leave no gap, and puts the
 * zip code last, after a hyphen.
 */
type Text = string | null | undefined;

type Facility = {
  streetLine1?: Text;
  streetLine2?: Text;
  city?: Text;
  state?: Text;
  country?: Text;
  zipCode?: Text;
};

/** The address of a hospital in one line. */
export function getHospitalLocation(facility?: Facility | null) {
  const { streetLine1, streetLine2, city, state, country, zipCode } = facility ?? {};
  const parts = [streetLine1, streetLine2, city, state, country].filter(Boolean).join(', ');
  return `${parts} ${zipCode ? ` - ${zipCode}` : ''}`;
}
