-- Exam papers as the server knows them, and what learners reached in them.

create table if not exists exam_paper (
  paper_key text not null,
  version integer not null default 1,
  -- name, exam_family, level, variant, pass_pct
  paper_meta jsonb not null default '{}',
  primary key (paper_key, version)
);

create or replace view v_exam_paper_meta as select paper_key, paper_meta, version from exam_paper;
grant select on v_exam_paper_meta to learner, visitor;

-- One row for each graded attempt. Only the grading procedure writes here.
create table if not exists exam_result (
  id bigint generated always as identity primary key,
  user_id bigint not null,
  exam_key text not null,
  paper_key text not null,
  attempt integer not null check (attempt >= 1),
  total_count integer not null,
  correct_count integer not null,
  max_score numeric not null,
  total_score numeric not null,
  -- json keeps the order of the sections, which jsonb would not.
  grading_meta json not null default '{}',
  questions_snapshot jsonb not null default '[]',
  answers jsonb not null default '{}',
  grading_provider text not null,
  started_at timestamptz,
  submitted_at timestamptz not null default now(),
  created_at timestamptz not null default now(),
  unique (user_id, paper_key, attempt)
);
alter table exam_result enable row level security;
drop policy if exists own_rows on exam_result;
create policy own_rows on exam_result to learner using (user_id = caller_id());
grant select on exam_result to learner;
