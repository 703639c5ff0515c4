/*
 * Collects the parts of a setting through chained setters; of two calls for the same part, the
 * later wins.
 */
import type { VtoSetting } from './layer/contract';

/** Puts together what the make-up camera tries on. */
export class VtoSettingBuilder {
  private setting: VtoSetting = {};

  private set(part: VtoSetting) {
    // A new object each time, so a setting that `build` has handed out stays as it was when the
    // builder goes on.
    this.setting = { ...this.setting, ...part };
    return this;
  }

  setProduct = (productGuid: string) => this.set({ productGuid });
  setSku = (skuGuid: string) => this.set({ skuGuid });
  setPalette = (paletteGuid: string) => this.set({ paletteGuid });
  setPattern = (patternGuid: string) => this.set({ patternGuid });
  build = () => this.setting;
}
