import { formFile } from '../formFile';

/** A picture of the device as the photo endpoints take it. */
export async function photoForm(userId: number, uri: string): Promise<FormData> {
  const type = 'image/jpg';
  const form = new FormData();
  form.append('myfile', await formFile({ uri, name: 'pic.jpg', type }));
  form.append('userId', String(userId));
  form.append('Content-Type', type);
  return form;
}
