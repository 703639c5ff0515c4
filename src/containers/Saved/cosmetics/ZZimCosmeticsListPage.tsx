/*
 * Wraps the saved cosmetics in a titled page that supplies the edit mode they need.
 */
import { EditablePage } from '../lists/EditablePage';
import { ZZimCosmetics, type Owner } from './ZZimCosmetics';

export const ZZimCosmeticsListPage = ({ headerText, ...owner }: Owner & { headerText: string }) => (
  <EditablePage title={headerText}>{(editing) => <ZZimCosmetics {...owner} {...editing} />}</EditablePage>
);
