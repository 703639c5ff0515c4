import { useEffect, useRef, useState } from 'react';
import { useScreen } from '@/store/navigation/screen';
import { createBuyingItem } from '../../product/buyingItems';
import type { ProductOptionSheet } from '../../product/options';
import type { OptionSheetHandle } from './OrderSheetMaker';
import { createOrderSheet } from './read';

/** A product with one option is taken at once; for another its option sheet opens, in which people go on. */
export function useOptionChoice(productNo: number) {
  const screen = useScreen();
  const ref = useRef<OptionSheetHandle>(null);
  const [model, setModel] = useState<ProductOptionSheet>();
  useEffect(() => {
    if (model) ref.current?.open();
  }, [model]);

  return {
    /** For the `OrderSheetMaker` that stands beside the button. */
    optionSheet: { ref, ...model },
    /** What to take at once; nothing where the sheet opens instead, or the product can't be read. */
    take: async (onSheet?: () => void) => {
      const items = await createBuyingItem(productNo);
      if (!items || items.length > 0) return items;
      const choice = await createOrderSheet(productNo);
      if (choice && (await screen.isBack())) {
        onSheet?.();
        setModel(choice);
      }
      return undefined;
    },
  };
}
