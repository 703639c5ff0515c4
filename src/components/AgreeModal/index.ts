export { AgreeModal } from './AgreeModal';
export { ConsentRows } from './ConsentRows';
export { hasAll, hasRequired, toFlags } from './consents';
export { showAgeNotice, termPage } from './termPages';
export { useConsents } from './useConsents';
