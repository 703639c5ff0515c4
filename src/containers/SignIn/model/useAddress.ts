import { useState } from 'react';
import type { DomainItem } from '@/components/Form/DomainPicker';
import { removeSpace } from '@/store/utils/text';
import { isValidEmail } from '@/store/validators';
import { composeAddress, takeApart, type Address } from './address';

/** The address that a form asks for. `onSettled` gets it whenever its domain has changed. */
export function useAddress(items: readonly DomainItem[], onSettled: (email: string) => void) {
  const [address, setAddress] = useState<Address>({ id: '', domain: '', isDirect: false });
  const offered = items.map(({ value }) => value);

  const settle = (next: Address) => {
    setAddress(next);
    onSettled(composeAddress(next));
  };

  function changeId(text: string) {
    // Phone keyboards add a blank behind a suggestion.
    const id = removeSpace(text);
    const next = { ...address, id };
    // What comes at once was pasted or filled in. What is typed may still go on, until the field is left.
    const isWhole = !address.id.includes('@') && isValidEmail(id);
    if (isWhole) settle(takeApart(next, offered));
    else setAddress(next);
  }

  return {
    ...address,
    email: composeAddress(address),
    changeId,
    leaveId: () => {
      if (address.id.includes('@')) settle(takeApart(address, offered));
    },
    changeDomain: (domain: string) => settle({ ...address, domain: removeSpace(domain) }),
    pickDomain: (picked: string) => {
      const isDirect = picked === 'direct';
      settle({ ...address, domain: isDirect ? '' : picked, isDirect });
    },
  };
}
