/** Tells the connections of one call apart; nobody is let in for knowing one. */
export const newId = () => `${Date.now().toString(36)}-${Math.random().toString(36).slice(2)}`;
