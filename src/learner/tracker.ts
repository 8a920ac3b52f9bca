export type TrackerStats = {
  activityType: string;
  activityLevel: string;
  questionsAnswered: number;
  questionsCorrect: number;
  totalScore: number;
  durationSec: number;
  accuracy: number;
};

/** Counts the answers of one activity and records it when it ends. */
export interface LearningTracker {
  start(type?: string, level?: string): void;
  answerQuestion(isCorrect: boolean, score?: number): void;
  addScore(score?: number): void;
  getStats(): TrackerStats;
  end(overrides?: { questions?: number; correct?: number; score?: number; duration_sec?: number }): void;
  saveProgress(): void;
  isTracking(): boolean;
}

declare global {
  interface Window {
    LearningTracker?: LearningTracker;
  }
}
