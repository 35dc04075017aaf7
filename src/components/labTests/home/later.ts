export { Attendants } from './Attendants';
export { HomeCartBar } from './HomeCartBar';
