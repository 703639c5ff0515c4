/*
 * Puts the heading and the subtitle on one shelf with sample texts, the heading broken into two
 * lines.
 */
import { Page, Shelf } from '@/components/Shelf';
import { OptionalStepsTitle, OptionalSubTitleHeader } from './TitleSection';

export const title = '가입 단계 제목';

export const Content = () => (
  <Page>
    <Shelf name="OptionalStepsTitle, OptionalSubTitleHeader">
      <OptionalStepsTitle title={'어떤 피부인지\n알려 주세요'} />
      <OptionalSubTitleHeader subtitle="잘 맞는 제품을 골라 드릴게요." />
    </Shelf>
  </Page>
);
