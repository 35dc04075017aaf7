/*
 * Checks which orders `holdsOrder` finds in one fixed cart, by their items or by their
 * prescription files.
 */
import type { CartAnswer } from '@/store/pharmacyCart/serverCalls';
import { holdsOrder, type ReOrdered } from './fillCart';

const cart = {
  data: {
    medicineOrderCartLineItems: [{ sku: 'a' }, { sku: 'b' }],
    prescriptionDetails: [{ lumyxFileId: '7', fileUrl: 'https://files.example/7' }],
  },
} as unknown as CartAnswer;

/**
 * The item called 'gift' costs 0, so `holdsOrder` passes over it: 'a' with 'gift' counts as held
 * although the cart has no 'gift'.
 */
const items = (...skus: string[]) => ({
  orderType: 'CART_ORDER',
  medicineOrderLineItems: skus.map((medicineSKU) => ({
    medicineSKU,
    price: medicineSKU === 'gift' ? 0 : 10,
  })),
});
const prescriptions = (lumyxPrescriptionFileId: string, prescriptionImageUrl = '') => ({
  orderType: 'UPLOAD_PRESCRIPTION',
  lumyxPrescriptionFileId,
  prescriptionImageUrl,
});

// An order that names nothing is not held, and '7,8' fails because the cart has file 7 alone.
test.each([
  [items('a', 'gift'), true],
  [items('a', 'c'), false],
  [items(), false],
  [prescriptions('7'), true],
  [prescriptions('7,8'), false],
  [prescriptions('', 'https://files.example/7'), true],
  [prescriptions(''), false],
])('the cart holds %j: %s', (order, expected) => {
  expect(holdsOrder(cart, order as unknown as ReOrdered)).toBe(expected);
});
