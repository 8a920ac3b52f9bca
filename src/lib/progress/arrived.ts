const event = 'korva:progress-arrived';

/** Another device's progress has come to this one. */
export const tellProgressArrived = () => document.dispatchEvent(new Event(event));

/** For screens that show progress. */
export const whenProgressArrives = (renew: () => void) => document.addEventListener(event, renew);
