/** What a supplier keeps of companies abroad that may buy a technology. Dates are texts, `2026-09-01`. */

/** What came out when the technology was weighed against the region. */
export type AdaptationResult = { level: string; score: number; date?: string };

export type Customer = {
  id: string;
  name: string;
  country: string;
  region: string;
  industry: string;
  interestTech: string;
  techId: string;
  status: string;
  contact: string;
  phone: string;
  email: string;
  createdAt: string;
  lastFollow: string;
  notes: string;
  adaptationResult: AdaptationResult | null;
};

/** A conversation with a customer, and which items of the checklist it covered. */
export type ChatLog = {
  id: string;
  customerId: string;
  customerName: string;
  date: string;
  followPerson: string;
  content: string;
  sopCompleted: string[];
  sopMissing: string[];
};

/** An item of the checklist: a question that begins with 是否. Others name it without that. */
export type SopItem = { id: string; text: string; required: boolean; category: string };

export type AiCheck = {
  id: string;
  chatId: string;
  customerName: string;
  sopCompletionRate: number | string;
  completed: string[];
  missing: string[];
  aiSuggestion: string;
};

export type TrainingScenario = {
  id: string;
  name: string;
  description: string;
  customerPersona: string;
  expectedSOP?: string[];
};

export type CrmStats = {
  totalCustomers: number;
  customersByStatus: Record<string, number>;
  customersByRegion: Record<string, number>;
  customersByIndustry: Record<string, number>;
  totalChats: number;
  avgSopCompletionRate: number;
  sopCompletionByMonth: { month: string; rate: number }[];
  adaptationResults: Record<'green' | 'yellow' | 'red' | 'pending', number>;
};

export type CrmLists = {
  customers: Customer[];
  chats: ChatLog[];
  sop: SopItem[];
  checks: AiCheck[];
  scenarios: TrainingScenario[];
};
