import { tour } from './guide';

tour([
  {
    route: 'WebViewer',
    name: 'terms',
    params: ({ backend }) => ({ url: `${backend.url}/api/v1/bo/policy/A` }),
  },
  { route: 'WebViewer', name: 'no address' },
]);
