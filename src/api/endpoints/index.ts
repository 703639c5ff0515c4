/** Every request of the REST families and the gateway, for the app that sends it and the back end that answers. */
export { account } from './account';
export { channels } from './channels';
export { codes } from './codes';
export { cosmetics } from './cosmetics';
export { developer } from './developer';
export { events } from './events';
export { gateway } from './gateway';
export { likes } from './likes';
export { matching } from './matching';
export { missions } from './missions';
export { notices } from './notices';
export { orders } from './orders';
export { profile } from './profile';
export { reports } from './reports';
export { search } from './search';
export { videos } from './videos';
