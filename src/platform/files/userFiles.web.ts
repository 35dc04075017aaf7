/** A page keeps files in its memory alone. */
export const removeUserFiles = async () => {};
