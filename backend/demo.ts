/*
 * Fills a database with one demo account that already has a profile, practice days, mistakes,
 * reviews and a request with an answer. The account's id comes first, because the rows that the
 * two builders below return lack an owner and get this id just before they are inserted. Reviews
 * come last and go through a stored procedure, called as the learner. Tables that already hold a
 * row of the account are left alone, so the same database can be opened again.
 */
import { randomBytes } from 'node:crypto';
import type { Accounts } from './accounts.ts';
import type { Database } from './database.ts';
import { procedureStatement, tableStatements } from './statements.ts';

/**
 * An account with some days of learning behind it, for whoever looks at the app for the first time.
 * `KORVA_DEMO_ACCOUNT` and `KORVA_DEMO_PASSWORD` set its login; without a password each start makes one.
 */
export async function openDemo(database: Database, accounts: Accounts) {
  // Only an unset variable falls back to the default, here and for the password.
  const email = process.env.KORVA_DEMO_ACCOUNT ?? 'demo@example.com';
  // Four random bytes make eight hex digits after the prefix.
  const password = process.env.KORVA_DEMO_PASSWORD ?? `demo-${randomBytes(4).toString('hex')}`;
  const id = await accounts.provide(email, password);
  // The table name is put into the SQL text, since a parameter can't stand for a name; the names
  // passed are those written in this file. The select has no columns because only the number of
  // rows matters.
  const isKnown = async (table: string) =>
    (await database.query(`select from ${table} where user_id = $1 limit 1`, [id])).length > 0;

  // Requests are inserted before the messages that name them, as the keys keep their order.
  for (const [table, list] of Object.entries({ ...learner(new Date()), ...answeredRequest(new Date()) })) {
    // One row is enough to skip the whole table, so changes made in the demo stay. If its last row
    // is deleted, the next call fills the table again.
    if (await isKnown(table)) continue;
    const rows = list.map((row) => ({ user_id: id, ...row }));
    for (const { sql, values } of tableStatements(database.catalogue, { table, action: 'insert', rows }))
      await database.query(sql, values);
  }
  const reviews = ['茶', '朋友', '明天'].map((word) =>
    procedureStatement(database.catalogue, 'rpc_record_review_attempt', {
      p_question_id: `demo-${word}`,
      p_item_keys: [`vocab:${word}`],
      p_is_correct: word !== '明天',
      p_level: '1',
    }),
  );
  // These statements carry no user id, so the learner is given through the caller.
  if (!(await isKnown('review_item'))) await database.as({ id, anonymous: false }, 'fr', reviews);
  return { email, password };
}

/**
 * Returns rows by table name. Check-ins and practice records come from the same list of days, so
 * their numbers agree.
 */
function learner(now: Date): Record<string, Record<string, unknown>[]> {
  const ago = (days: number) => new Date(now.getTime() - days * 86_400_000);
  // The day is cut from UTC time: at 00:30 in Paris on 22 November, day(1) is 20 November.
  const day = (days: number) => ago(days).toISOString().slice(0, 10);
  const studied = [
    { days: 1, questions: 24, correct: 19, duration_sec: 840 },
    { days: 2, questions: 30, correct: 22, duration_sec: 1080 },
    { days: 3, questions: 12, correct: 10, duration_sec: 420 },
    { days: 5, questions: 18, correct: 11, duration_sec: 660 },
  ];
  const mistakes = [
    {
      stem: '我……喝茶。',
      options: ['喜欢', '认识', '觉得'],
      correct: 'A',
      answered: 'B',
      analysis:
        '« 喜欢 » dit que l’on aime faire quelque chose ; « 认识 » s’emploie pour les personnes que l’on connaît.',
    },
    {
      stem: '昨天我没……学校。',
      options: ['去', '去了', '在去'],
      correct: 'A',
      answered: 'B',
      analysis: 'Après « 没 », le verbe reste seul : la négation du passé exclut « 了 ».',
    },
    {
      stem: '桌子上有三……书。',
      options: ['个', '本', '件'],
      correct: 'B',
      answered: 'A',
      analysis: 'Les livres se comptent avec « 本 ».',
      mastered: true,
    },
  ];
  // The first studied day gives 19 × 10 = 190 points and a progress of round(1900 / 24) = 79.
  return {
    user_profile: [
      {
        nickname: 'Camille',
        bio: 'J’apprends le chinois pour voyager.',
        preferred_lang: 'fr',
        hsk_level: 1,
        preferences: {
          level_village: 1,
          level_source: 'manual',
          interests: ['travel', 'food'],
          country: 'FR',
        },
      },
    ],
    check_in: studied.map(({ days, ...counts }) => ({
      day: day(days),
      ...counts,
      points: counts.correct * 10,
      updated_at: ago(days),
    })),
    learning_record: [
      ...studied.map(({ days, questions, correct, duration_sec }) => ({
        record_type: 'practice',
        ref_key: `quick-l1-${day(days)}`,
        progress: Math.round((100 * correct) / questions),
        duration_sec,
        payload: {
          questions,
          correct,
          points: correct * 10,
          level: 1,
          cats: [],
          duration_sec,
          day: day(days),
        },
        created_at: ago(days),
        updated_at: ago(days),
      })),
      {
        record_type: 'level_station',
        ref_key: `village-1-${ago(5).getTime()}`,
        progress: 100,
        payload: { from: 0, to: 1, hsk: 1, source: 'manual' },
        created_at: ago(5),
        updated_at: ago(5),
      },
    ],
    error_book: mistakes.map(({ stem, options, correct, answered, analysis, mastered = false }, index) => {
      // Letters count from A = 65: for the third mistake, B is options[1] and gives "B. 本".
      const shown = (letter: string) => `${letter}. ${options[letter.charCodeAt(0) - 65]}`;
      const qid = `demo-${index + 1}`;
      return {
        qid,
        scene: 'exam',
        question_snapshot: {
          qid,
          stem,
          materials: [],
          options,
          correct,
          level: 'hsk1',
          cat: 'exam',
          analysis,
        },
        user_answer: shown(answered),
        correct_answer: shown(correct),
        analysis,
        source: 'demo',
        mastered,
        last_seen_at: ago(index + 1),
      };
    }),
  };
}

/** A service request that the team has answered. */
function answeredRequest(now: Date): Record<string, Record<string, unknown>[]> {
  // Counts in hours, unlike the helper of the same name in learner: asked 50 hours ago, answered
  // 26 hours ago.
  const ago = (hours: number) => new Date(now.getTime() - hours * 3_600_000);
  const asked =
    'Je cherche un thé vert du Zhejiang pour ma boutique : 200 kg par an, en sachets de 100 g, livrés à Lyon. Budget : environ 4 000 €.';
  // The message finds its request by the number, so both must carry the same one.
  return {
    requirement: [
      {
        number: 'KN-10240001',
        intake: 'message-demo-1',
        title: 'Achat de produits',
        category: 'procurement',
        requirement_type: 'procurement',
        description: asked,
        status: 'negotiating',
        destination_country: 'France',
        metadata: {
          source: 'publish-chat-v2',
          message_count: 1,
          attachment_count: 0,
          messages: [{ id: 'message-demo-1', text: asked, files: [] }],
        },
        created_at: ago(50),
      },
    ],
    project_message: [
      {
        project: 'KN-10240001',
        id: 'message-demo-2',
        text: 'Bonjour Camille, votre demande est claire. Souhaitez-vous un thé de printemps, ou une récolte d’été convient-elle aussi ? Elle coûte moins cher.',
        created_at: ago(26),
      },
    ],
  };
}
