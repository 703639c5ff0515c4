/*
 * Draws a profile picture by the id that starts the file name; an unreadable id or a person
 * without a picture gets drawNobody, while an unknown id still gets a face.
 */
import { world } from '../world';
import { hasOwnPicture } from '../world/people';
import { drawFace, drawNobody } from './faces';

/** By a name such as "1001.jpg". */
export function drawProfileFile(name: string): string {
  const id = Number.parseInt(name, 10);
  const person = world.people.get(id);
  const hasNone = person !== undefined && !hasOwnPicture(person);
  return Number.isNaN(id) || hasNone ? drawNobody() : drawFace(String(id), person?.gender);
}
