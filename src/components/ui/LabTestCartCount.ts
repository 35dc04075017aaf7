import { createContext } from 'react';

/** How many items the lab-test cart holds; its provider fills this in for the cart buttons. */
export const LabTestCartCount = createContext(0);
