import { sampleCrm } from '../src/discover/crm/sample.ts';
import type { Accounts } from './accounts.ts';
import type { Database } from './database.ts';
import { tableStatements } from './statements.ts';

/** An account of the staff, with customers to look at, on this machine. A release has only those that its team enters. */
export async function openSampleStaff(database: Database, accounts: Accounts, password: string) {
  const email = 'staff@example.com';
  const id = await accounts.provide(email, password);
  await database.query('insert into staff (user_id, name) values ($1, $2) on conflict do nothing', [
    id,
    email,
  ]);

  const json = JSON.stringify;
  const rows: Record<string, object[]> = {
    crm_customer: sampleCrm.getCustomers().map((lead) => ({
      id: lead.id,
      name: lead.name,
      country: lead.country,
      region: lead.region,
      industry: lead.industry,
      interest_tech: lead.interestTech,
      tech_id: lead.techId,
      status: lead.status,
      contact: lead.contact,
      phone: lead.phone,
      email: lead.email,
      created_at: lead.createdAt,
      last_follow: lead.lastFollow,
      notes: lead.notes,
      adaptation_result: lead.adaptationResult && json(lead.adaptationResult),
    })),
    crm_chat_log: sampleCrm.getChatLogs().map((chat) => ({
      id: chat.id,
      customer_id: chat.customerId,
      customer_name: chat.customerName,
      date: chat.date,
      follow_person: chat.followPerson,
      content: chat.content,
      sop_completed: json(chat.sopCompleted),
      sop_missing: json(chat.sopMissing),
    })),
    crm_sop_template: sampleCrm.getSopTemplate(),
    crm_ai_check_result: sampleCrm.getAiCheckResults().map((check) => ({
      id: check.id,
      chat_id: check.chatId,
      customer_name: check.customerName,
      sop_completion_rate: check.sopCompletionRate,
      completed: json(check.completed),
      missing: json(check.missing),
      ai_suggestion: check.aiSuggestion,
    })),
    crm_training_scenario: sampleCrm.getTrainingScenarios(),
  };
  for (const [table, list] of Object.entries(rows)) {
    const [known] = await database.query(`select from ${table} limit 1`);
    if (known) continue;
    for (const { sql, values } of tableStatements(database.catalogue, {
      table,
      action: 'insert',
      rows: list as Record<string, unknown>[],
    }))
      await database.query(sql, values);
  }
  return { email, password };
}
