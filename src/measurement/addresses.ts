/** Without query and fragment: they can hold keys of lessons and rooms. */
export const bareAddress = (address: string) => address.replace(/[?#].*$/s, '');

/** A text whose addresses have lost query and fragment; code such as `user?.name` stays. */
export const withBareAddresses = (text: string) =>
  text.replace(/((?:\/|\.html)[^\s'"<>()?#]*)[?#](?!\.)[^\s'"<>)]+/g, '$1');
