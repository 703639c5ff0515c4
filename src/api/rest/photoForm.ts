const photo = { type: 'image/jpg', name: 'pic.jpg' };

/** A picture of the device as the photo endpoints take it. */
export async function photoForm(userId: number, uri: string): Promise<FormData> {
  const form = new FormData();
  // React Native reads the file behind the address when it sends the form.
  form.append('myfile', { ...photo, uri } as unknown as Blob);
  form.append('userId', String(userId));
  form.append('Content-Type', photo.type);
  return form;
}
