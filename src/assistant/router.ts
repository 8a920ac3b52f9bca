/**
 * What pages ask of the cloud function `ai-router`, and what it answers. Here, rules answer; whoever runs the service can
 * put a language model in their place, as long as it speaks this. Who asks is known from the login alone.
 */

export const aiRouter = 'ai-router';

export type ChatTurnRecord = { role: 'user' | 'assistant'; content: string };

/** `call`: a turn of a voice call, whose answer is spoken. `translate`: what is typed answers a sentence to translate. */
export type TeacherMode = 'chat' | 'translate' | 'call';

export type TeacherOptions = {
  mode?: TeacherMode;
  /** The turns before this one, at most eight. */
  history?: ChatTurnRecord[];
  /** What the picture shows that the learner talks about. */
  image_caption?: string;
  /** Whether the teacher is to ask about the picture, or the message answers that; this counts more than `mode`. */
  image_stage?: 'ask' | 'answer';
};

export type TeacherTurn = { scene: 'teacher'; message: string; session_id: string } & TeacherOptions;
export type TeacherHistory = { scene: 'teacher'; action: 'history'; session_id: string };
/** A WAV file with one channel, 16,000 samples a second and 16 bits each. */
export type Transcription = { action: 'asr'; audioWavBase64: string };

export type AssistantAttachmentRecord =
  | { kind: 'image'; name: string; dataUrl: string }
  | { kind: 'text'; name: string; text: string }
  | { kind: 'doc'; name: string };
export type AssistantTurn = {
  action: 'chat';
  scene: 'assistant';
  message: string;
  session_id: string;
  /** At most six turns; the last one is this message again. */
  history: ChatTurnRecord[];
  ui_lang: 'fr' | 'en' | 'zh';
  attachments?: AssistantAttachmentRecord[];
};

export type RateLimit = 'RATE_LIMITED' | 'RATE_LIMITED_MINUTE' | 'RATE_LIMITED_IP_DAY' | 'RATE_LIMITED_DAY';

/** A failure tells its code in `reason`; a transcription whose quota is used up has “LIMIT” in `error`. */
export type AiRouterReplyRecord = {
  ok: boolean;
  /** The reply, or what was heard. */
  text?: string;
  reason?: string;
  error_code?: string;
  error?: string;
  /** The stored conversation, where it was asked for. */
  history?: ChatTurnRecord[];
};
