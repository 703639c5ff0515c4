/*
 * Draws the ranking's title bar, the same above the list and while waiting for it.
 */
import { MainTextTitleHeader, NotificationButton, SearchButton } from '@/components/Header';
import { t } from '@/store/texts';

/**
 * Made once, so that each render hands over the same array.
 */
const buttons = [<SearchButton key="search" />, <NotificationButton key="notifications" />];

export const RankHeader = () => <MainTextTitleHeader isCustomView title={t('rankTitle')} buttons={buttons} />;
