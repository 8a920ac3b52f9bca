/*
 * Reads the CRM tables asynchronously. A list read waits for the database, selects all rows,
 * converts them and turns to the sample when the result is empty or something throws. The
 * statistics take a path of their own, without conversion and without touching the remembered
 * source. The surroundings are a function called anew at each read, so globals set after creation
 * are still seen.
 */
import { databaseOf } from '@/cloud/context';
import type { Database } from '@/cloud/sdk';
import { withTimeout } from '@/cloud/time-out';
import type { AiCheck, ChatLog, CrmStats, Customer, SopItem, TrainingScenario } from './records';
import { normalizeAiCheck, normalizeChatLog, normalizeCustomer } from './rows';
import type { sampleCrm } from './sample';

declare global {
  interface Window {
    MockCRMData?: typeof sampleCrm;
    CloudBaseCRM?: ReturnType<typeof cloudCrm>;
  }
}

type Table = Parameters<Database['from']>[0];
type Surroundings = { cloud: typeof window.KorvaCloud; sample: typeof window.MockCRMData };

/** How long a read waits for the cloud before it takes the sample. */
const patience = 8000;

/**
 * Reads what the database has of customers. It shows real ones to the staff alone; whoever gets no rows, for that or any other
 * reason, gets the sample.
 */
export function cloudCrm(
  here: () => Surroundings = () => ({ cloud: window.KorvaCloud, sample: window.MockCRMData }),
) {
  // Shared by the list reads of one instance. Nothing sets it back, so it stays 'cloud' even if a
  // later read falls back.
  let source: 'cloud' | 'mock' = 'mock';

  async function queryTable(table: Table): Promise<unknown[]> {
    const database = await withTimeout(databaseOf(here().cloud), patience, 'CRM');
    // A throw, not an empty list: read catches it and takes the sample, and getStats turns it into
    // an empty list.
    if (!database) throw new Error('no cloud');
    const { data, error } = await database.from(table).select('*');
    if (error) throw error;
    return (data as unknown[] | null) ?? [];
  }

  async function read<T>(
    table: Table,
    sample: (crm: typeof sampleCrm) => T[],
    convert: (row: unknown) => unknown = (row) => row,
  ): Promise<T[]> {
    // Conversion stands inside the try as well, so a row that makes it throw also leads to the
    // sample.
    try {
      const rows = (await queryTable(table)).map(convert) as T[];
      // Decided table by table: with rows for customers and none for chats, the customers are real
      // and the chats are the sample's.
      if (rows.length) {
        source = 'cloud';
        return rows;
      }
    } catch {}
    // Looked up after the wait, so a sample that arrived meanwhile counts. Without one the list is
    // empty.
    const data = here().sample;
    return data ? sample(data) : [];
  }

  const getCustomers = () => read<Customer>('crm_customer', (crm) => crm.getCustomers(), normalizeCustomer);
  const getChatLogs = () => read<ChatLog>('crm_chat_log', (crm) => crm.getChatLogs(), normalizeChatLog);

  return {
    getCustomers,
    getCustomerById: async (id: string) =>
      (await getCustomers()).find((customer) => customer.id === id) ?? null,
    getChatLogs,
    getChatLogsByCustomer: async (customerId: string) =>
      (await getChatLogs()).filter((chat) => chat.customerId === customerId),
    getSopTemplate: () => read<SopItem>('crm_sop_template', (crm) => crm.getSopTemplate()),
    getAiCheckResults: () =>
      read<AiCheck>('crm_ai_check_result', (crm) => crm.getAiCheckResults(), normalizeAiCheck),
    getTrainingScenarios: () =>
      read<TrainingScenario>('crm_training_scenario', (crm) => crm.getTrainingScenarios()),
    async getStats(): Promise<CrmStats | null> {
      // A failure and an empty table both leave first undefined; then the sample's figures serve,
      // or null without a sample.
      const [first] = await queryTable('crm_stats').catch(() => []);
      return (first as CrmStats | undefined) ?? here().sample?.getStats() ?? null;
    },
    isCloudBaseReady: () => !!here().cloud?.isConfigured(),
    /** Once a table has answered with rows, the cloud. */
    getLastSource: () => source,
  };
}
