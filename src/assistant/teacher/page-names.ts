import type { AiRouterReplyRecord, TeacherMode } from '../router';

declare global {
  /** What the scripts of the teacher's page share. */
  interface Window {
    /** One bubble more, of the learner's or the teacher's. */
    addMessage?(text: string, isLearners?: boolean): void;
    speakText?(text: string): void;
    showTyping?(): void;
    hideTyping?(): void;
    /** What the teacher says instead of an answer that failed. */
    korvErr?(reply: Partial<AiRouterReplyRecord>): string;
    sendMessage?(): Promise<void>;
    sendQuick?(text: string): Promise<void>;
    noteLevel?(text: string): void;
    paintLevel?(level: string): void;
    sessionId?: string;
    /** How typed messages are meant. */
    korvMode?: TeacherMode;
    /** What the picture shows that the next typed message is about. */
    korvPicCap?: string;
    /** The translation challenge. */
    korvTrans?(): Promise<void>;
    /** Talking about a picture. */
    korvPic?(): Promise<void>;
  }
}
