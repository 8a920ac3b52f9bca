/** How well sound and picture travel: the way there and back in milliseconds, and bars from 1 to 4. */
export function qualityOf(stats: RTCStatsReport): { rtt: number; networkQuality: string } {
  let [rtt, lost] = [0, 0];
  stats.forEach((entry) => {
    if (entry.type === 'candidate-pair' && entry.nominated)
      rtt = Math.round((entry.currentRoundTripTime ?? 0) * 1000);
    if (entry.type === 'remote-inbound-rtp') lost = Math.max(lost, entry.fractionLost ?? 0);
  });
  const steps = [rtt > 150 || lost > 0.01, rtt > 300 || lost > 0.04, rtt > 600 || lost > 0.1];
  return { rtt, networkQuality: `${4 - steps.filter(Boolean).length}/4` };
}
