/*
 * Keeps tables as plain arrays in memory and answers through a chain that can be awaited like the
 * SDK's. Reads, writes and procedures all pass through `query`, which does nothing until it is
 * awaited. Errors thrown on the way come back in the `error` field of the answer instead of being
 * thrown at the caller.
 */
import type { ServiceContext } from '@/cloud/context';
import type { Result } from '@/cloud/result';
import type { Database, Query, Row } from '@/cloud/sdk';

/**
 * Stands in for the learner's tables in tests. `refuses` decides which rows the database turns down; an `offline` one
 * answers every request with an error.
 */
export function fakeCloud({ id = '7' }: { id?: string } = {}) {
  const tables: Record<string, Row[]> = {};
  /** What the procedures answer, and how they were called. */
  const procedures: Record<string, unknown> = {};
  // Filled when a procedure is called, even if the query is never awaited or is refused.
  const calls: { procedure: string; parameters: Row }[] = [];
  const cloud = {
    tables,
    procedures,
    calls,
    offline: false,
    refuses: (_row: Row) => false,
    // Succeeds even when `offline` is set; the error appears once a query is awaited.
    connect: async (): Promise<Result<ServiceContext>> => ({ ok: true, rdb, user: { id } }),
  };

  // `run` supplies the rows and does any writing, so awaiting the same query twice writes twice.
  function query(run: () => Row[]): Query<never> {
    const steps: ((rows: Row[]) => Row[])[] = [];
    // Kept out of `steps`, because the cut must follow all filtering and sorting, whatever the
    // order of the calls. Offset 2 with limit 3 yields `slice(2, 5)`.
    let first = 0;
    let size = Number.POSITIVE_INFINITY;
    const add = (step: (rows: Row[]) => Row[]) => {
      steps.push(step);
      return chain;
    };
    const chain = {
      select: () => chain,
      // Strict comparison: "7" doesn't match 7.
      eq: (column: string, value: unknown) => add((rows) => rows.filter((row) => row[column] === value)),
      order(column: string, { ascending = true } = {}) {
        // Values are compared as text, so 10 comes before 9.
        const compare = (a: Row, b: Row) => String(a[column]).localeCompare(String(b[column]));
        // The first column counts most, so it is sorted last.
        steps.unshift((rows) => rows.toSorted((a, b) => (ascending ? compare(a, b) : compare(b, a))));
        return chain;
      },
      limit(count: number) {
        size = count;
        return chain;
      },
      offset(count: number) {
        first = count;
        return chain;
      },
      // biome-ignore lint/suspicious/noThenProperty: like the SDK's, it is sent when it is awaited
      then: (done: (answer: unknown) => unknown, failed: (error: unknown) => unknown) =>
        Promise.resolve()
          .then(() => {
            // Checked before `run`, so an offline write changes nothing.
            if (cloud.offline) throw { code: 'network', message: 'offline' };
            const rows = steps.reduce((all, step) => step(all), run());
            return { data: rows.slice(first, first + size), error: null };
          })
          .catch((error) => ({ data: null, error }))
          .then(done, failed),
    };
    return chain as unknown as Query<never>;
  }

  // Called before a row is stored, and inside `run`, so that a refusal ends up in the answer.
  function accept(row: Row): Row {
    if (cloud.refuses(row)) throw { code: '42501', message: 'refused' };
    return row;
  }
  const rdb = {
    from(table: string) {
      const rows = (tables[table] ??= []);
      return {
        select: () => query(() => rows),
        insert: (row: Row) =>
          query(() => {
            // Each new row is stamped a millisecond later than the one before, starting at 1970,
            // so the order is the same in every test run. A `created_at` in the given row wins.
            const created_at = new Date(rows.length).toISOString();
            return [rows[rows.push({ created_at, ...accept(row) }) - 1]!];
          }),
        upsert: (given: Row | Row[], { onConflict }: { onConflict: string }) =>
          query(() =>
            [given].flat().map((row) => {
              // The column names must be separated by bare commas. A row that matches in all of
              // them is changed in place; otherwise the new one is added.
              const unique = onConflict.split(',');
              const there = rows.find((other) => unique.every((column) => other[column] === row[column]));
              if (there) return Object.assign(there, accept(row));
              return rows[rows.push({ ...accept(row) }) - 1]!;
            }),
          ),
        update: (values: Row) => {
          const chain = query(() => rows);
          return Object.assign(chain, {
            // Replaces the filter of the chain with one that also writes. `refuses` sees just the
            // changed values here, not the whole row.
            eq: (column: string, value: unknown) =>
              query(() =>
                rows.filter((row) => row[column] === value).map((row) => Object.assign(row, accept(values))),
              ),
          });
        },
      };
    },
    rpc(procedure: string, parameters: Row) {
      calls.push({ procedure, parameters });
      return query(() => {
        // Lets `refuses` turn down a procedure by its parameters.
        accept(parameters ?? {});
        return (procedures[procedure] ?? []) as Row[];
      });
    },
  } as unknown as Database;
  return cloud;
}
