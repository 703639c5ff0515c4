import dayjs from 'dayjs';
import { createRandom } from './random';
import { seedPeople } from './people';
import { Table } from './table';
import type {
  Advertisement,
  Brand,
  Category,
  CodeRow,
  Cosmetic,
  CosmeticOption,
  Like,
  Notification,
  Review,
  ShopProduct,
  Wish,
} from './types';

const SEED = 20260;

function createWorld(start: number) {
  const random = createRandom(SEED);
  const { people, follows } = seedPeople(random, start);
  return {
    /** How far the world's clock is ahead of this machine's. */
    ahead: start - Date.now(),
    people: new Table(people),
    follows: new Table(follows),
    brands: new Table<Brand>(),
    categories: new Table<Category>(),
    cosmetics: new Table<Cosmetic>(),
    options: new Table<CosmeticOption>(),
    reviews: new Table<Review>(),
    likes: new Table<Like>(),
    products: new Table<ShopProduct>(),
    wishes: new Table<Wish>(),
    codes: new Table<CodeRow>(),
    advertisements: new Table<Advertisement>(),
    notifications: new Table<Notification>(),
  };
}

export type World = ReturnType<typeof createWorld>;

/** The one sample world that all endpoints read and change. */
export const world: World = createWorld(Date.now());

/** The world as at the start. The object stays the same, so that everyone who imported it sees it. */
export const resetWorld = (start: number) => {
  Object.assign(world, createWorld(start));
};

export const now = () => Date.now() + world.ahead;

/** A time as the servers write it. */
export const stamp = (time: number) => dayjs(time).format('YYYY-MM-DD HH:mm:ss');
