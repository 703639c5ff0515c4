/*
 * Shows the detailed inquiry form for an ID card photo, with a fixed type, and passes the route's
 * `onSuccess` to be called after a sent form has closed.
 */
import type { ScreenProps } from '@/components/screens';
import { t } from '@/store/texts';
import { DetailForm } from './DetailForm';
import { TypeForm } from './fields';

export default function UploadIdCardScreen({ route: { params } }: ScreenProps<'UploadIdCard'>) {
  const title = t('upload_id_card/title');
  return (
    <DetailForm
      isIdCard
      heading={title}
      typeField={<TypeForm name={title} />}
      type="R"
      onClosed={params?.onSuccess}
    />
  );
}
