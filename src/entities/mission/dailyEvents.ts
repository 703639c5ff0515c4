/*
 * Keeps in memory how the person stands in two daily events, the check-in and the choice of goods,
 * and sends their part to the server. Loaded data enters through `saveDailyEvent`, and
 * `announceChange` tells listeners to read the getters anew. When a reply brings no entry, both
 * `applyDailyEvent` methods ask for the schedule and judge from it whether the request arrived.
 */
import { graphqlApi } from '@/api/graphql';
import { succeeded } from '@/api/graphql/answer';
import { serverDateString } from '@/store/dates';
import { isNewUserIn24Hour } from '@/store/session';
import { announceChange } from './changes';
import { getEventDays } from './schedule';
import type { DailyGoodsEventMeta } from './settings/pouch';
import type { DailyEntry } from './types';

/**
 * Compared as text with today's date, so a person without entries counts as not having taken part
 * today.
 */
const LONG_AGO = '20000101';
export const GOODS_TO_CHOOSE = 3;

/** An event in which a person takes part once a day. */
class DailyEvent {
  protected eventId?: number;
  /** Oldest first: the last entry is how it stands. */
  protected eventUsers: DailyEntry[] = [];

  saveDailyEvent(eventId?: number | null, users?: DailyEntry[] | null): void {
    this.eventId = eventId ?? undefined;
    this.eventUsers = users ?? [];
    announceChange();
  }

  openedEvent(): number | undefined {
    return this.eventId;
  }

  /** Whether the person may take part today. */
  availableDaily(): boolean {
    const eventId = this.openedEvent();
    if (!eventId) return false;
    const applied = this.eventUsers.at(-1)?.applied ?? LONG_AGO;
    // With 7 event days and a last entry of day 3 from yesterday, 3 < 7 holds and yesterday sorts
    // before today, so the event is open. After today's entry the dates are equal and it is
    // closed.
    return this.currentDailyDay() < getEventDays(eventId) && applied < serverDateString();
  }

  currentDailyDay(): number {
    return this.eventUsers.at(-1)?.days ?? 0;
  }

  historyDailyEvent(): readonly DailyEntry[] {
    return this.eventUsers;
  }
}

class DailyCheckEvent extends DailyEvent {
  /** Checks in for today; true when the server has the stamp, nothing when nobody can tell. */
  async applyDailyEvent(): Promise<boolean | undefined> {
    const reply = await graphqlApi.applyDailyCheckEvent();
    if (succeeded(reply) && reply.applyDailyCheck) {
      // A new array, so that a list already handed out by `historyDailyEvent` does not change.
      this.eventUsers = [...this.eventUsers, reply.applyDailyCheck];
      announceChange();
      return true;
    }
    // Perhaps only the answer is missing.
    const known = this.currentDailyDay();
    const scheduled = await graphqlApi.listScheduledEvent();
    if (!scheduled) return undefined;
    // Overwrites the entries from which `known` was read, so that had to come first.
    this.saveDailyEvent(scheduled.dailyCheckEventId, scheduled.dailyCheckUsers);
    // Days that grew, say from 3 to 4, show that the stamp arrived after all.
    return this.currentDailyDay() > known;
  }
}

/** New members choose three cosmetics on their first day. */
class DailyGoodsEvent extends DailyEvent {
  private selectedGoods: string[] = [];
  /**
   * The person's entry for the running event; undefined as long as there is none.
   */
  private current?: DailyEntry;
  private currentEventId?: number;
  private eventMetaJson: DailyGoodsEventMeta[] = [];

  reset(): void {
    this.selectedGoods = [];
    this.eventMetaJson = [];
    this.current = undefined;
    this.currentEventId = undefined;
  }

  override saveDailyEvent(eventId?: number | null, users?: DailyEntry[] | null): void {
    // Stands before the check of the 24 hours, so that an old choice is cleared for older members
    // too.
    this.reset();
    if (!isNewUserIn24Hour()) return;
    super.saveDailyEvent(eventId, users);
    if (!eventId || !users) return;
    this.currentEventId = eventId;
    this.current = users.find((entry) => entry.eventId === eventId);
    this.selectedGoods = this.current?.goods ?? [];
    // The announcement in `super` came before the entry and its goods were set, so listeners are
    // told again.
    announceChange();
  }

  /**
   * Asked anew at each call: once the 24 hours are over the event counts as closed, even if no new
   * data came.
   */
  override openedEvent(): number | undefined {
    return isNewUserIn24Hour() ? this.eventId : undefined;
  }

  getSlectedGoods(): readonly string[] {
    return this.selectedGoods;
  }

  /**
   * Takes exactly three goods and throws otherwise. The array itself is kept, and no change is
   * announced.
   */
  setEventGoods(goods: string[]): void {
    if (goods.length !== GOODS_TO_CHOOSE) throw new Error('input goods length not 3');
    this.selectedGoods = goods;
  }

  hasEvent(): boolean {
    return Boolean(this.openedEvent() && this.current);
  }

  isDone(): boolean {
    return this.current?.done === '1';
  }

  saveDailyEventMeta(list?: DailyGoodsEventMeta[] | null): void {
    this.eventMetaJson = list ?? [];
    announceChange();
  }

  getDailyEventMeta(): readonly DailyGoodsEventMeta[] {
    return this.eventMetaJson;
  }

  /** Hands in the chosen cosmetics; true when the server has them, nothing when nobody can tell. */
  async applyDailyEvent(): Promise<boolean | undefined> {
    if (!this.openedEvent() || !this.selectedGoods.length) return false;
    const eventId = this.currentEventId ?? 0;
    const reply = await graphqlApi.applyDailyGoodsEvent(eventId, this.selectedGoods);
    let entry = succeeded(reply) ? reply.applyDailyGoods : undefined;
    if (!entry) {
      // Perhaps only the answer is missing.
      const scheduled = await graphqlApi.listScheduledEvent();
      if (!scheduled) return undefined;
      // An entry for this event that is not marked done does not prove that the goods arrived.
      entry = scheduled.dailyGoodsUsers.find((one) => one.eventId === eventId && one.done === '1');
    }
    if (!entry) return false;
    // The list becomes this one entry, so `currentDailyDay` and `availableDaily` go by it from now
    // on.
    this.eventUsers = [entry];
    this.current = entry;
    announceChange();
    return true;
  }
}

export const dailyCheckEvent = new DailyCheckEvent();
export const dailyGoodsEvent = new DailyGoodsEvent();
