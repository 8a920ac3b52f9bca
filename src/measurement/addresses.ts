/** Without query and fragment: they can hold keys of lessons and rooms. */
export const bareAddress = (address: string) => address.replace(/[?#].*$/s, '');

/** The same for whatever looks like an address inside a text; code such as `user?.name` stays. */
export const withBareAddresses = (text: string) =>
  text.replace(/((?:\/|\.html)[^\s'"<>()?#]*)[?#](?!\.)[^\s'"<>)]+/g, '$1');
