import type { Hono } from 'hono';
import { memberCashback, orvanaPlans } from '../core/membership.ts';
import { rupees } from '../core/money.ts';
import { webPage } from '../programmes/webPage.ts';

const benefits = [
  'Many doctors cost less, or give you health credits back.',
  `${memberCashback}% of what your medicines cost comes back as health credits.`,
  'It counts for your whole family.',
];

type Plan = (typeof orvanaPlans)[number];
/** What a page tells the application of the plan that was chosen. */
type Choice = (plan: Plan) => object;

const planCard = (plan: Plan, choice: Choice) =>
  `<section class="card"><h2>${plan.durationInMonth} months</h2>${plan.price > plan.currentSellingPrice ? `<s>${rupees(plan.price)}</s> ` : ''}<b>${rupees(plan.currentSellingPrice)}</b>
<button onclick='tell(${JSON.stringify(choice(plan))})'>Choose ${plan.durationInMonth} months</button></section>`;

/** Where the application sends whoever wants to know more about the membership. */
const page = (choice: Choice) =>
  webPage(
    'Orvana membership',
    `<style>.card h2{margin:0 0 6px}.card button{margin:12px 0 0}</style>
<ul>${benefits.map((benefit) => `<li>${benefit}</li>`).join('')}</ul>${orvanaPlans.map((plan) => planCard(plan, choice)).join('')}
<script>tell({ pageLoaded: true })</script>`,
  );

export function membershipPages(app: Hono) {
  for (const path of ['/consult-landing', '/pharma-landing', '/test-landing'])
    app.get(`/site${path}`, (c) => c.html(page((plan) => plan)));
  // Here the membership is bought by itself, whatever lies in a cart.
  const payFor: Choice = (plan) => ({ action: 'PAY', selection: JSON.stringify(plan) });
  app.get('/site/orvana', (c) => c.html(page(payFor)));
}
