/*
 * Offers the catalogues of products and looks to the app. Each handler has a shelf of its own for
 * what is installed, while the progress listeners of both lie in one map under the names of their
 * events. Products can be listed only while their shelf holds something, so `syncServer` comes
 * before `getList`; looks can be listed at any time.
 */
import { effectLipstick, LOOK_PROGRESS, SKU_PROGRESS } from './constants';
import { errorAsJson, failWith, requireAny } from './errors';
import { lipstick, looks, skus } from './layer/catalogue';
import { isOrderedToFail, requireLibrary } from './layer/library';
import { createShelf } from './layer/shelf';
import { toProductInfo } from './records';

type OnProgress = (percent: number) => void;

const listeners = new Map<string, OnProgress[]>();

const events = <Name extends string>() => ({
  addListener(name: Name, onProgress?: OnProgress) {
    // The list is replaced, not extended, so a round of calls that is under way keeps to the old
    // one. A listener added twice is called twice.
    if (onProgress) listeners.set(name, [...(listeners.get(name) ?? []), onProgress]);
  },
  /** Whoever added them. */
  removeListeners: (name: Name) => void listeners.delete(name),
});

/**
 * Turns a fraction into a whole percentage: 0.256 is told as 26. Listeners are looked up at each
 * report, so one that is added halfway hears the rest.
 */
const emit = (name: string) => (progress: number) =>
  listeners.get(name)?.forEach((listener) => listener(Math.round(progress * 100)));

const skuShelf = createShelf('skus', skus);
const lookShelf = createShelf('looks', looks);

export const SkuHandler = {
  ...events<typeof SKU_PROGRESS>(),
  checkNeedUpdate: () =>
    skuShelf
      .needsUpdate()
      .catch(
        failWith('SkuHandler.checkNeedUpdate 서버 업데이트 필요 확인중 오류가 발생했습니다.', errorAsJson),
      ),
  syncServer: () =>
    skuShelf
      .install(
        skus.map(({ guid }) => guid),
        emit(SKU_PROGRESS),
      )
      .then(() => true, failWith('SkuHandler.syncServer 서버 동기화 오류가 발생했습니다.')),
  async getList(effect: string) {
    // Another effect, an ordered failure or an empty shelf all lead to an empty list, which
    // `requireAny` turns into an error. Callers get at least one product or a rejection, never an
    // empty array.
    const isStocked =
      effect === effectLipstick && !isOrderedToFail('list') && (await skuShelf.installed()).length > 0;
    const products = requireAny('메이크업 SDK에 제품정보', isStocked ? [lipstick] : []);
    return products.map((product) => toProductInfo(product, skuShelf.installed));
  },
  clearAll: skuShelf.clear,
};

export const LookHandler = {
  ...events<typeof LOOK_PROGRESS>(),
  checkNeedUpdate: lookShelf.needsUpdate,
  /** The list of looks is packed with the app, so there is none to fetch. */
  syncServer: async () => requireLibrary(),
  // Doesn't ask the shelf, so looks that haven't been downloaded are listed too.
  getList: async () => looks,
  downloadLook: (guids: string[]) => lookShelf.install(guids, emit(LOOK_PROGRESS)),
  clearAll: lookShelf.clear,
};
