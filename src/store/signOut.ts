import { createAction } from '@reduxjs/toolkit';

/** Every slice forgets the user, and every routine stops. */
export const userSignedOut = createAction('userSignedOut');
