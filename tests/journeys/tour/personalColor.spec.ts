import { tour } from './guide';

tour([{ route: 'PersonalColorError' }]);
