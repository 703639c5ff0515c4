import { now, world } from '../world';
import { drawFace, drawNobody } from './faces';

const DAY = 24 * 3_600_000;

/** "1001.jpg": who has just joined hasn't chosen a picture yet. */
export function drawProfileFile(name: string): string {
  const id = Number.parseInt(name, 10);
  const person = world.people.get(id);
  const isNew = person !== undefined && now() - person.registeredAt < DAY;
  return Number.isNaN(id) || isNew ? drawNobody() : drawFace(String(id), person?.gender);
}
