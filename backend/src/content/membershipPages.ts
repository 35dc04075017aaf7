import type { Hono } from 'hono';
import { memberCashback, orvanaPlans } from '../core/membership.ts';
import { webPage } from '../programmes/webPage.ts';

const benefits = [
  'Many doctors cost less, or give you health credits back.',
  `${Math.round(memberCashback * 100)}% of what your medicines cost comes back as health credits.`,
  'It counts for your whole family.',
];

const planCard = (plan: (typeof orvanaPlans)[number]) =>
  `<section class="card"><h2>${plan.durationInMonth} months</h2><s>₹${plan.price}</s> <b>₹${plan.currentSellingPrice}</b>
<button onclick='tell(${JSON.stringify(plan)})'>Choose ${plan.durationInMonth} months</button></section>`;

/** Where the application sends whoever wants to know more about the membership. */
const page = () =>
  webPage(
    'Orvana membership',
    `<style>.card h2{margin:0 0 6px}.card button{margin:12px 0 0}</style>
<ul>${benefits.map((benefit) => `<li>${benefit}</li>`).join('')}</ul>${orvanaPlans.map(planCard).join('')}
<script>tell({ pageLoaded: true })</script>`,
  );

export function membershipPages(app: Hono) {
  for (const path of ['/consult-landing', '/pharma-landing', '/test-landing', '/orvana'])
    app.get(`/site${path}`, (c) => c.html(page()));
}
