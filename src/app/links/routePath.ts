/** Words in a link's path and the route path that they mean; the first row that fits decides. */
const routePaths: [words: string[], routePath: string][] = [
  [['payment'], 'Payment'],
  [['consult', 'consults'], 'appointments'],
  [['otc', 'medicine'], 'Medicine'],
  [['test', 'tests', 'lab-tests'], 'TestDetails'],
  [['specialties'], 'Speciality'],
  [['shop-by-brand'], 'shop-by-category'],
  [['medicinecart', 'medicines-cart'], 'MedicineCart'],
  [['healthrecordshome'], 'HealthPHRHome'],
  [['shop-by-health-conditions', 'explore-popular-products'], 'search-medicines'],
  [['myorders'], 'MyOrders'],
  [['chatroomredirect'], 'chatroomredirect'],
  [['appointmentdetail'], 'appointmentdetail'],
];

/** The route path of a link's lower-case path, for links that the navigator resolves itself. */
export function getRoutePath(path: string) {
  const routePath = routePaths.find(([words]) => words.some((word) => path.includes(word)))?.[1];
  if (routePath === 'TestDetails' && path.startsWith('test?')) return 'TESTS';
  return routePath ?? 'ConsultRoom';
}
