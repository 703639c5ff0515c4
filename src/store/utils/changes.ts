/** The fields of a form that differ from what is stored: another phone may have changed the others meanwhile. */
export const changedFields = <Form extends object>(form: Form, stored: Readonly<Form>) =>
  Object.fromEntries(
    Object.entries(form).filter(([field, value]) => value !== stored[field as keyof Form]),
  ) as Partial<Form>;

export const hasChanges = <Form extends object>(form: Form, stored: Readonly<Form>) =>
  Object.keys(changedFields(form, stored)).length > 0;
