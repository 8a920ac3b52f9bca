-- Every column and constraint of the tables, with its definition. A release compares them with those that it expects.
select relname::text as "table", attname::text as name,
  concat_ws(' ', format_type(atttypid, atttypmod), case when attnotnull then 'not null' end,
    'default ' || pg_get_expr(adbin, adrelid)) as definition
from pg_class
join pg_attribute on attrelid = pg_class.oid and attnum > 0 and not attisdropped
left join pg_attrdef on adrelid = attrelid and adnum = attnum
where relnamespace = 'public'::regnamespace and relkind = 'r'
union all
select relname, conname, pg_get_constraintdef(pg_constraint.oid)
from pg_constraint
join pg_class on pg_class.oid = conrelid
where relnamespace = 'public'::regnamespace and contype in ('c', 'f', 'p', 'u')
