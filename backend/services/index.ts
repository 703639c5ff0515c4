import { Hono } from 'hono';
import { partnerRoutes } from './partners';
import { postcodeRoutes } from './postcode';
import { trackingRoutes } from './tracking';

/** Stands in for the outside services that watch the app: what reaches them is in the journal. */
export const serviceRoutes = new Hono()
  .route('/', partnerRoutes)
  .route('/postcode', postcodeRoutes)
  .route('/', trackingRoutes);

serviceRoutes.post('/collect/:service', (c) => c.body(null, 204));

// Remote configuration holds texts only; "judge" names the versions under store review.
serviceRoutes.get('/remote-config', (c) =>
  c.json({
    judge: JSON.stringify({ android: '', ios: '' }),
    review_write: 'none',
    suggest: '{}',
    home_preview: '',
    user_input_tag: '',
    dev_tag: '',
  }),
);
