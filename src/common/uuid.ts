/** A random identifier for records that need no secrecy. */
export const getUuidV4 = () =>
  'xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx'.replace(/[xy]/g, (place) => {
    const random = Math.floor(Math.random() * 16);
    return (place === 'x' ? random : 8 + (random % 4)).toString(16);
  });
