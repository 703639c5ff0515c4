/*
 * Tells that the chosen option has no reviews or videos, and offers a button that goes back to
 * `REP_OPTION`, the cosmetic as a whole.
 */
import { REP_OPTION } from '@/store/constants/cosmetics';
import { t } from '@/store/texts';
import { Notice } from './Notice';

interface EmptyOptionProps {
  of: 'review' | 'video';
  isDark?: boolean;
  onChangeOption: (chasu: number) => void;
}

/** Nothing is there of the chosen option, but of others. */
export const EmptyOption = ({ of, isDark, onChangeOption }: EmptyOptionProps) => (
  <Notice
    isDark={isDark}
    text={t(`cosmetics/${of}/empty/option`)}
    button={t('cosmetics/option/showAll')}
    onPress={() => onChangeOption(REP_OPTION)}
  />
);
