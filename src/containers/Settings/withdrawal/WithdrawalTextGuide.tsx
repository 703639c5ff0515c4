/*
 * Draws a step of the way out that loads nothing: two boxes of fixed text inside Guide, which adds
 * the heading and the buttons and leads on to UnSubscribe. The second box builds its text keys
 * from the numbers 1 to 4, so a further line needs both a number and a text.
 */
import { Page } from '@/components/Page';
import { t } from '@/store/texts';
import { Guide, GuideText, NoticeBox } from './guide';

export default function WithdrawalTextGuide() {
  return (
    <Page title={t('unsubscribe/title')}>
      <Guide title="withdrawal/text/title" next="UnSubscribe">
        <NoticeBox title="withdrawal/text/subtitle1">
          <GuideText text="withdrawal/text/desc1" showBullet={false} />
        </NoticeBox>
        <NoticeBox title="withdrawal/text/subtitle2">
          {[1, 2, 3, 4].map((line) => (
            <GuideText key={line} text={`withdrawal/text/desc2/guide${line}`} />
          ))}
        </NoticeBox>
      </Guide>
    </Page>
  );
}
