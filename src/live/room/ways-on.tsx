import type { DeviceFailure, Part } from './devices';
import type { RoomText } from './texts';

type Props = {
  failures: DeviceFailure[];
  /** The devices that the learner already does without. */
  without: Part[];
  say(key: RoomText): string;
  enterWithout(parts: Part[]): void;
};

/** What is wrong with microphone or camera, what to do about it, and how to enter all the same. */
export function WaysOn({ failures, without, say, enterWithout }: Props) {
  if (!failures.length) return null;
  const missing = [...new Set([...without, ...failures.map(({ device }) => device)])];
  return (
    <>
      {failures.map(({ device, reason }) => (
        <p key={device}>{say(`${device}${reason}`)}</p>
      ))}
      <button type="button" class="btn btn-secondary btn-small" onClick={() => enterWithout(missing)}>
        {say(
          missing.length > 1
            ? 'withoutBoth'
            : missing[0] === 'camera'
              ? 'withoutCamera'
              : 'withoutMicrophone',
        )}
      </button>
    </>
  );
}
