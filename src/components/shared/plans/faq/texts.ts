export type Question = { faqQuestion?: string | null; faqAnswer?: string | null };

/** Reads percent codes; what is none, like a lone percent sign, stays as it is. */
export const decoded = (text?: string | null) =>
  (text ?? '').replace(/(?:%[\da-f]{2})+/gi, (codes) => {
    try {
      return decodeURIComponent(codes);
    } catch {
      return codes;
    }
  });
