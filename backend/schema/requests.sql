-- What learners ask the team for, what it answers, and merchants with their products.
-- The team reads `requirement`, sets its status, answers by rows in `project_message` and approves merchants.

create table if not exists requirement (
  id bigint generated always as identity primary key,
  user_id bigint not null default caller_id(),
  -- The conversation that it was written in: one row each, however often a page tries to make it.
  intake text not null default '',
  -- "KN-" and eight digits, once it is handed in.
  number text not null default '',
  title text not null default '',
  category text,
  requirement_type text not null default 'product',
  description text not null default '',
  status text not null default 'draft'
    check (status in ('draft', 'pending', 'published', 'matched', 'negotiating', 'closed', 'cancelled')),
  visibility text not null default 'private',
  metadata jsonb not null default '{}',
  -- Filled in by the team.
  destination_country text not null default '',
  created_at timestamptz not null default now(),
  updated_at timestamptz not null default now()
);
create unique index if not exists requirement_one_draft on requirement (user_id, intake)
  where status = 'draft' and intake <> '';

alter table requirement enable row level security;
drop policy if exists own_rows on requirement;
create policy own_rows on requirement to learner using (user_id = caller_id())
  with check (user_id = caller_id() and status in ('draft', 'pending', 'closed'));
grant select on requirement to learner;
grant insert (intake, title, category, requirement_type, description, status, visibility, metadata),
  update (number, title, category, requirement_type, description, status, visibility, metadata)
  on requirement to learner;

-- What is handed in stays so, whatever still arrives from a page: its learner can only close it.
create or replace function keep_handed_in() returns trigger language plpgsql as $$
begin
  if caller_id() is null or old.status = 'draft' then
    return new;
  end if;
  if new.status <> 'closed' then
    raise exception 'This request is handed in already.' using errcode = '42501';
  end if;
  old.status := 'closed';
  return old;
end $$;
create or replace trigger handed_in before update on requirement for each row execute function keep_handed_in();
create or replace trigger updated before update on requirement for each row execute function keep_updated_at();

-- What the team has written about a request. Learners read it.
create table if not exists project_message (
  user_id bigint not null,
  -- The number of the request.
  project text not null,
  id text not null default gen_random_uuid(),
  role text not null default 'team',
  text text not null default '',
  files jsonb not null default '[]',
  created_at timestamptz not null default now(),
  primary key (user_id, project, id)
);
alter table project_message enable row level security;
drop policy if exists own_rows on project_message;
create policy own_rows on project_message for select to learner using (user_id = caller_id());
grant select on project_message to learner;

-- A slip in the number would send the answer to nobody.
create or replace function find_request() returns trigger language plpgsql as $$
begin
  if not exists (select from requirement where (user_id, number) = (new.user_id, new.project) and number <> '') then
    raise exception 'Account % has no request "%".', new.user_id, new.project using errcode = '23503';
  end if;
  return new;
end $$;
create or replace trigger of_a_request before insert or update on project_message
  for each row execute function find_request();

create table if not exists merchant (
  user_id text primary key default caller_login(),
  company_name text not null,
  region text not null default '',
  category text not null default '',
  main_products text not null default '',
  intro text not null default '',
  contact_name text not null default '',
  phone text not null default '',
  email text not null default '',
  certs jsonb not null default '[]',
  status text not null default 'pending' check (status in ('pending', 'approved', 'rejected')),
  updated_at timestamptz not null default now()
);
create table if not exists merchant_product (
  user_id text not null default caller_login(),
  product_id text not null,
  name text not null default '',
  price text not null default '',
  moq text not null default '',
  description text not null default '',
  image text not null default '' check (length(image) < 900000),
  updated_at timestamptz not null default now(),
  primary key (user_id, product_id)
);

alter table merchant enable row level security;
alter table merchant_product enable row level security;
drop policy if exists approved_or_own on merchant;
drop policy if exists own_to_review on merchant;
drop policy if exists own_to_review_again on merchant;
create policy approved_or_own on merchant for select to learner, visitor
  using (status = 'approved' or user_id = caller_login());
-- Whatever a page writes has to be reviewed, and reviewed again.
create policy own_to_review on merchant for insert to learner, visitor
  with check (user_id = caller_login() and status = 'pending');
create policy own_to_review_again on merchant for update to learner, visitor
  using (user_id = caller_login()) with check (user_id = caller_login() and status = 'pending');

drop policy if exists of_seen_merchants on merchant_product;
drop policy if exists own_to_review on merchant_product;
drop policy if exists own_to_review_again on merchant_product;
create policy of_seen_merchants on merchant_product for select to learner, visitor
  using (exists (select from merchant where merchant.user_id = merchant_product.user_id));
-- Products go with a profile that waits for review, so that none slips in behind an approved one.
create policy own_to_review on merchant_product for insert to learner, visitor
  with check (user_id = caller_login()
    and exists (select from merchant where merchant.user_id = caller_login() and status = 'pending'));
create policy own_to_review_again on merchant_product for update to learner, visitor
  using (user_id = caller_login())
  with check (user_id = caller_login()
    and exists (select from merchant where merchant.user_id = caller_login() and status = 'pending'));
grant select, insert, update on merchant, merchant_product to learner, visitor;
create or replace trigger few before insert on merchant_product for each row
  when (caller_login() is not null) execute function few('user_id', 200, 'ever');

-- An approved profile is public. How to reach the merchant stays with the team.
create table if not exists merchant_contact (
  user_id text primary key,
  contact_name text not null,
  phone text not null,
  email text not null
);
alter table merchant_contact enable row level security;

create or replace function put_contact_aside() returns trigger language plpgsql as $$
begin
  if new.status = 'approved' and (new.contact_name, new.phone, new.email) <> ('', '', '') then
    insert into merchant_contact values (new.user_id, new.contact_name, new.phone, new.email)
      on conflict (user_id) do update set (contact_name, phone, email) = (new.contact_name, new.phone, new.email);
    new.contact_name := '';
    new.phone := '';
    new.email := '';
  end if;
  return new;
end $$;
create or replace trigger approved before insert or update on merchant
  for each row execute function put_contact_aside();
