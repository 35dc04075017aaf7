export { Attendants } from './page/Attendants';
export { Footer } from './sections/Footer';
export { LaterSection } from './sections/LaterSection';
