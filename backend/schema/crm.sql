-- Customers of the sales team, what was said to them, and how the team trains. Only accounts in `staff` read any of it, and
-- no page writes. Whoever runs the deployment enters both the rows and the staff.

create table if not exists staff (
  user_id bigint primary key,
  name text not null default ''
);
alter table staff enable row level security;

create or replace function is_staff() returns boolean
language sql stable security definer set search_path = public as $$
  select exists (select from staff where user_id = caller_id())
$$;
grant execute on function is_staff to learner, visitor;

-- Some columns hold JSON as text.
create or replace function is_json(value text, kind text) returns boolean
language plpgsql immutable as $$
begin
  return jsonb_typeof(value::jsonb) = kind;
exception when others then
  return false;
end $$;

create table if not exists crm_customer (
  id text primary key,
  name text not null,
  country text not null default '',
  region text not null default '',
  industry text not null default '',
  interest_tech text not null default '',
  tech_id text not null default '',
  status text not null default '初步接触',
  contact text not null default '',
  phone text not null default '',
  email text not null default '',
  created_at date not null default current_date,
  last_follow date not null default current_date,
  notes text not null default '',
  -- {"level": "green", "score": 75, "date": "2026-08-25"}
  adaptation_result text check (is_json(adaptation_result, 'object'))
);

create table if not exists crm_chat_log (
  id text primary key,
  customer_id text not null,
  customer_name text not null default '',
  date date not null default current_date,
  follow_person text not null default '',
  content text not null default '',
  -- Lists of items of the checklist.
  sop_completed text not null default '[]' check (is_json(sop_completed, 'array')),
  sop_missing text not null default '[]' check (is_json(sop_missing, 'array'))
);

create table if not exists crm_sop_template (
  id text primary key,
  text text not null,
  required boolean not null default false,
  category text not null default ''
);

create table if not exists crm_ai_check_result (
  id text primary key,
  chat_id text not null,
  customer_name text not null default '',
  sop_completion_rate numeric not null default 0,
  completed text not null default '[]' check (is_json(completed, 'array')),
  missing text not null default '[]' check (is_json(missing, 'array')),
  ai_suggestion text not null default ''
);

create table if not exists crm_training_scenario (
  id text primary key,
  name text not null,
  description text not null default '',
  "customerPersona" text not null default '',
  "expectedSOP" jsonb not null default '[]'
);

create table if not exists crm_stats (
  "totalCustomers" integer not null default 0,
  "customersByStatus" jsonb not null default '{}',
  "customersByRegion" jsonb not null default '{}',
  "customersByIndustry" jsonb not null default '{}',
  "totalChats" integer not null default 0,
  "avgSopCompletionRate" numeric not null default 0,
  "sopCompletionByMonth" jsonb not null default '[]',
  "adaptationResults" jsonb not null default '{}'
);

do $$
declare
  name text;
begin
  foreach name in array array['crm_customer', 'crm_chat_log', 'crm_sop_template', 'crm_ai_check_result',
    'crm_training_scenario', 'crm_stats'] loop
    execute format('alter table %I enable row level security', name);
    execute format('drop policy if exists staff_reads on %I', name);
    execute format('create policy staff_reads on %I for select to learner, visitor using (is_staff())', name);
    execute format('grant select on %I to learner, visitor', name);
  end loop;
end $$;
