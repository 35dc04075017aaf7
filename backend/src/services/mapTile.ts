/** A square of an invented town: enough to see where a map was moved to. */
export function mapTile(x: number, y: number) {
  const street = (at: number, width: number) =>
    `<path d="M0 ${at}H256M${at} 0V256" stroke="#fff" stroke-width="${width}"/>`;
  const isPark = (x * 7 + y * 13) % 5 === 0;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="256" height="256">
<rect width="256" height="256" fill="#e9ecef"/>
<rect x="76" y="76" width="104" height="104" rx="6" fill="${isPark ? '#cfe8cf' : '#dfe3e8'}"/>
${street(64, 6)}${street(192, 6)}${street(0, 24)}${street(256, 24)}</svg>`;
}
