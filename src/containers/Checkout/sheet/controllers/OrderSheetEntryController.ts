/*
 * Loads and parses an order sheet. The shop's answer is awaited first, so a refusal rejects before
 * the points are asked for.
 */
import { getOrderSheet } from '@/api/shop';
import { generateOrderSheet } from '../parsers/OrderSheetParser';
import { loadQuorvelPoint } from './OrderSheetPointHandler';
import { accepted } from './refusal';

export class OrderSheetEntryController {
  constructor(private readonly orderSheetNo: string) {}

  async loadOrderSheet(auth: { phoneNumber?: string }) {
    const sheet = await accepted(getOrderSheet(this.orderSheetNo));
    return generateOrderSheet(sheet, await loadQuorvelPoint(), auth);
  }
}
