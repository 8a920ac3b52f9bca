/** What the recognition server says. Any code but 0 is a status and nothing else. */
export type StreamReply = {
  code?: number;
  message?: string;
  result?: { slice_type?: number; voice_text_str?: string; start_time?: number; end_time?: number };
  final?: number;
};

/** The sentences heard so far, and the one that is being heard. */
export type Transcript = { committed: string; interim: string; final: boolean };

export const nothingHeard: Transcript = { committed: '', interim: '', final: false };

export function hear(transcript: Transcript, { result, final }: StreamReply): Transcript {
  const next = { ...transcript, final: transcript.final || final === 1 };
  const text = result?.voice_text_str ?? '';
  if (result?.slice_type === 2) {
    const duration = (result.end_time ?? 0) - (result.start_time ?? 0);
    // Recognisers like to hear a sound in the silence before the first word.
    if (!transcript.committed && text.trim().length <= 1 && duration < 320)
      return { ...transcript, interim: '' };
    return { ...next, committed: transcript.committed + text, interim: '' };
  }
  return result?.slice_type === 1 && text ? { ...next, interim: text } : next;
}
