/*
 * Takes uploads by signed form or signed address and shows them again under the content path. Both
 * ways in check the signature first, then whether bucket, key and type may be stored at all, and
 * only then keep the bytes.
 */
import { Hono } from 'hono';
import { sendFile } from '../media';
import { findFile, keepFile } from './files';
import { mayStore } from './permission';
import { trendPolicies } from './policies';
import { findFormFault, isSignedPath } from './signatures';

export { signAddress } from './signatures';

/** The cloud storage, and the content network as far as it shows what was uploaded. */
export const storageRoutes = new Hono()
  .post('/storage/:bucket', async (c) => {
    const bucket = c.req.param('bucket');
    const form = Object.fromEntries(await c.req.formData());
    const fault = findFormFault(bucket, form);
    if (fault) return c.text(fault, 403);
    const { key, file } = form;
    // Form fields can be text or files, so both kinds are checked before use.
    if (typeof key !== 'string' || !(file instanceof File)) return c.text('The form has no file', 400);
    // A valid signature isn't enough: the key must also lie in a folder open to uploads.
    if (!mayStore(bucket, key, file.type)) return c.text('AccessDenied', 403);

    await keepFile(bucket, key, file);
    // Answers 201 only if the form asked for it, otherwise 200.
    return c.text('', form.success_action_status === '201' ? 201 : 200);
  })
  .put('/storage/:bucket/:key{.+}', async (c) => {
    if (!isSignedPath(c.req.path, c.req.query())) return c.text('SignatureDoesNotMatch', 403);
    const type = c.req.header('content-type') ?? '';
    const { bucket, key } = c.req.param();
    if (!mayStore(bucket, key, type)) return c.text('AccessDenied', 403);
    await keepFile(bucket, key, new Blob([await c.req.arrayBuffer()], { type }));
    return c.text('');
  })
  .get('/storage/:bucket/image/trend/:file', (c) => {
    const policy = trendPolicies[c.req.param('file')];
    return policy ? c.text(policy) : c.text('NoSuchKey', 404);
  })
  .get('/content/:path{.+}', (c, proceed) => {
    const file = findFile(c.req.param('path'));
    // Paths that were never uploaded go on to the next handler.
    return file ? Promise.resolve(sendFile(c, file.bytes, file.type)) : proceed();
  });
