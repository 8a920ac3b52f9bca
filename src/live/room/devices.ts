/** Microphone and camera before and at the door. */
import type { Device } from './trtc';

export type Part = Exclude<Device, 'screen'>;
const parts: Part[] = ['microphone', 'camera'];

/** A device that can't be used, and why. */
export class DeviceFailure extends Error {
  device: Part;
  reason: 'Refused' | 'Missing' | 'Busy';

  constructor(device: Part, error: Error) {
    super(error.message);
    this.device = device;
    this.reason = reasons[error.name]!;
  }
}

const reasons: Record<string, DeviceFailure['reason']> = {
  NotAllowedError: 'Refused',
  SecurityError: 'Refused',
  NotFoundError: 'Missing',
  OverconstrainedError: 'Missing',
  NotReadableError: 'Busy',
  AbortError: 'Busy',
};

/** Tells which device has failed, where that is why; any other error stays what it is. */
export const failureOf = (device: Part, error: unknown): unknown =>
  error instanceof Error && error.name in reasons ? new DeviceFailure(device, error) : error;

/** Which of the two doesn't work by itself, after both together have failed. */
export async function findFailures(
  devices: MediaDevices | undefined = navigator.mediaDevices,
): Promise<DeviceFailure[]> {
  // Browsers offer no devices to a page that came over an open line.
  const refused = new DOMException('', 'NotAllowedError');
  if (!devices) return parts.map((device) => new DeviceFailure(device, refused));

  const failures: DeviceFailure[] = [];
  for (const device of parts)
    try {
      release(await devices.getUserMedia(device === 'camera' ? { video: true } : { audio: true }));
    } catch (error) {
      const failure = failureOf(device, error);
      if (failure instanceof DeviceFailure) failures.push(failure);
    }
  return failures;
}

export function release(stream: MediaStream | undefined): void {
  for (const track of stream?.getTracks() ?? []) track.stop();
}
