/** Page-global names with another meaning on other pages. */

/** Appends an entry to the event log of this device. */
type LogEvent = (event: string, props?: Record<string, unknown>) => void;

interface Window {
  KorvaTrack?:
    | LogEvent
    | import('@/measurement/usage-tracker').UsageTracker
    | import('@/measurement/audience-tracker').AudienceTracker;
  /** The text of a key, else the caller's own. */
  tt?(key: string, fallback: string): string;
}
