import type { MiddlewareHandler } from 'hono';

// The development server shows the application at another port than these pages.
const mayFrame = "frame-ancestors 'self' http://localhost:* http://127.0.0.1:*";

/** What a browser is told with every answer: to believe its type, and to show no page within that of a stranger. */
export const browserHeaders: MiddlewareHandler = async (c, next) => {
  await next();
  c.header('X-Content-Type-Options', 'nosniff');
  // Beside what the page itself asks for: a browser keeps to both.
  c.header('Content-Security-Policy', mayFrame, { append: true });
};
