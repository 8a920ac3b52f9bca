import { parameter } from '../parameter';

/** What the link into a room says. */
export type Invitation = {
  /** The lesson's number. */
  booking: string;
  code: string;
  /** Makes this person the teacher. */
  token: string;
};

export function readInvitation(search: string): Invitation {
  const after = (parameter: RegExp) => search.match(parameter)?.[1] ?? '';
  return {
    booking: after(/[?&](?:b|booking)=(\d+)/),
    code: after(/[?&]code=(\d{4,8})/),
    token: parameter('tok', search),
  };
}
