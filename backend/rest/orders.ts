/*
 * Issues a ticket before an order and ties it to the order afterwards.
 */
import { Hono } from 'hono';
import { orders } from '../../src/api/endpoints/orders';
import { answerMember } from '../answer';
import { world } from '../world';

export const orderTicketRoutes = new Hono();

// The ticket's id travels through the app as `payload` and comes back with the order.
answerMember(orderTicketRoutes, orders.shopPreOrder, (_, { id: userId }) => ({
  payload: world.reviewTickets.add({ id: world.reviewTickets.nextId(), userId }).id,
}));

// Both ticket and order must belong to the caller. If either is unknown or foreign, the ticket
// stays unchanged.
answerMember(orderTicketRoutes, orders.shopPostOrder, ({ payload, orderId }, { id: userId }) => {
  const isOwn =
    world.reviewTickets.get(payload)?.userId === userId && world.orders.get(orderId)?.userId === userId;
  if (!isOwn) return { result: false };
  world.reviewTickets.update(payload, { orderNo: orderId });
  return null;
});
