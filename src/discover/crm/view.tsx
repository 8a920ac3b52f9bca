/*
 * Turns the lists of the workbench into Preact markup. The components keep no state: records,
 * filters and callbacks come in as props, counting, sorting and filtering are left to the rules,
 * and a click goes back to the caller, which renders again. Labels are translated while rendering,
 * so a new render is enough after a change of language. Text from the records stays as stored and
 * is marked as Chinese for browsers and screen readers.
 */
import { t } from '@/i18n/t';
import type { TextKey } from '@/lib/text-key';
import { languageOf } from '../words';
import type { AiCheck, ChatLog, CrmLists, Customer } from './records';
import {
  choicesOf,
  distribution,
  everything,
  type Filters,
  type Fit,
  figuresOf,
  fitOf,
  fits,
  latestFirst,
  markOf,
  passing,
  rateOf,
  type Share,
} from './rules';

/**
 * Taken from the keys of the JSON file, so a misspelt text name fails the type check instead of
 * showing up on the page.
 */
type Name = keyof typeof import('../texts/workbench.json')['discover']['crmDashboard'] & string;
/**
 * Puts the branch before the name, so 'close' asks for discover.crmDashboard.close. The values
 * fill in the text, as the count of chats does in Details.
 */
export const say = (name: Name, values?: Record<string, string | number>) =>
  t(`discover.crmDashboard.${name}` as TextKey, values);

/** Records are Chinese, and their names often aren't. */
const Own = ({ children }: { children: string | undefined }) => <span lang="zh-CN">{children}</span>;
const Empty = ({ name }: { name: Name }) => <p class="soft">{say(name)}</p>;

/**
 * Shows steps as badges, the done ones first and the missing ones after them in amber. With marked
 * off the tick goes away, which Training needs because its expected steps are neither done nor
 * missed. The step's text is its key, so a text should stand only once in each list.
 */
const Items = ({
  done,
  missing = [],
  marked = true,
}: {
  done: string[];
  missing?: string[];
  marked?: boolean;
}) => (
  <p class="crm-items" lang="zh-CN">
    {done.map((item) => (
      <span key={item} class="badge">
        {marked && '✔ '}
        {item}
      </span>
    ))}
    {missing.map((item) => (
      <span key={item} class="badge badge-amber">
        ✘ {item}
      </span>
    ))}
  </p>
);

/**
 * The name in by makes both the id of the section and the name of its heading: 'Region' gives
 * distRegion and subDistRegion.
 */
type DistributionProps = { by: 'Status' | 'Region' | 'Industry' | 'Adapt'; of: Share[] };

/**
 * Hands each percentage to the stylesheet as --share, so a share of 25 percent becomes '25%'. The
 * names mix stored values with translated ones, such as the word for unknown, so the language is
 * worked out for each name rather than fixed to Chinese.
 */
const Distribution = ({ by, of: shares }: DistributionProps) => (
  <section class="card" id={`dist${by}`}>
    <h3>{say(`subDist${by}`)}</h3>
    {shares.length ? (
      <ul class="crm-bars">
        {shares.map(({ name, count, percent }) => (
          <li key={name}>
            <span lang={languageOf(name)}>{name}</span>
            <b>{count}</b>
            <i style={{ '--share': `${percent}%` }} />
          </li>
        ))}
      </ul>
    ) : (
      <Empty name="emptyGeneric" />
    )}
  </section>
);

/**
 * Typed over every Fit, so a new one doesn't compile until it has a text here and an icon in
 * fitIcons.
 */
const fitTexts: Record<Fit, Name> = {
  green: 'adaptGreen',
  yellow: 'adaptYellow',
  red: 'adaptRed',
  none: 'adaptNone',
};

/**
 * The keys from figuresOf serve twice, as the name of the label and as the id of the value. The
 * cast hides them from the type check, so a new figure needs a text of exactly its own name.
 */
export const Overview = ({ of: lists }: { of: CrmLists }) => {
  // Built on each render and not once for the module, because say answers in the language of the
  // moment.
  const names = Object.fromEntries(Object.entries(fitTexts).map(([fit, text]) => [fit, say(text)])) as Record<
    Fit,
    string
  >;
  return (
    <>
      <h2>{say('subCore')}</h2>
      <dl class="figures">
        {Object.entries(figuresOf(lists)).map(([name, value]) => (
          <div key={name}>
            <dt>{say(name as Name)}</dt>
            <dd id={name}>{value}</dd>
          </div>
        ))}
      </dl>
      <div class="crm-grid">
        <Distribution by="Status" of={distribution(lists.customers, 'status', say('unknown'))} />
        <Distribution by="Region" of={distribution(lists.customers, 'region', say('unknown'))} />
        <Distribution by="Industry" of={distribution(lists.customers, 'industry', say('unknown'))} />
        <Distribution by="Adapt" of={fits(lists.customers, names)} />
      </div>
      <p class="soft small">{say('noteOverview')}</p>
    </>
  );
};

/**
 * Keyed by the status as the records store it, in Chinese. A status that isn't listed gets the
 * quiet badge, so new ones still show.
 */
const statusMarks: Record<string, string> = { 意向强烈: 'badge badge-red', 跟进中: 'badge badge-amber' };
const Status = ({ of: { status } }: { of: Customer }) => (
  <span class={statusMarks[status] ?? 'badge badge-quiet'} lang="zh-CN">
    {status}
  </span>
);

const fitIcons: Record<Fit, string> = { green: '🟢', yellow: '🟡', red: '🔴', none: '' };
/**
 * Renders nothing for a customer without a result. The icon follows from fitOf, the score is
 * printed as it stands, and without a date the brackets stay empty: a score of 80 reads 80（）.
 */
const Adaptation = ({ of: customer }: { of: Customer }) => {
  const result = customer.adaptationResult;
  return (
    result && (
      <p class="small">
        {fitIcons[fitOf(customer)]} {say('adaptScore')}
        {result.score}（{result.date ?? ''}）
      </p>
    )
  );
};

type CustomersProps = {
  of: Customer[];
  filters: Filters;
  /**
   * Takes the complete pair of filters, not only the changed field, since the caller replaces its
   * old pair with it.
   */
  choose(filters: Filters): void;
  open(customer: Customer): void;
};

const filterIds = { status: 'custStatusFilters', region: 'custRegionFilters' };

/**
 * The chips come from all customers and not from those shown, so narrowing by one field never
 * takes away the choices of the other. A click copies the filters and changes one field: with
 * region at everything, choosing 跟进中 passes on that status and leaves the region at everything.
 */
export const Customers = ({ of: customers, filters, choose, open }: CustomersProps) => {
  // Empty both when there are no customers and when the filters fit none; either way the same text
  // stands below the grid.
  const shown = passing(customers, filters);
  return (
    <>
      {(['status', 'region'] as const).map((field) => (
        <div key={field} id={filterIds[field]} class="chips">
          {[everything, ...choicesOf(customers, field)].map((value) => (
            <button
              key={value}
              type="button"
              class="chip"
              aria-pressed={filters[field] === value}
              onClick={() => choose({ ...filters, [field]: value })}
            >
              {value === everything ? say('filterAll') : <Own>{value}</Own>}
            </button>
          ))}
        </div>
      ))}
      <div class="crm-grid">
        {shown.map((customer) => (
          <button key={customer.id} type="button" class="card crm-lead" onClick={() => open(customer)}>
            <span class="crm-head">
              <strong lang="zh-CN">{customer.name}</strong>
              <Status of={customer} />
            </span>
            <span class="soft small" lang="zh-CN">
              {[customer.country, customer.region, customer.industry].join(' · ')}
            </span>
            <span>
              {say('custInterest')}
              <Own>{customer.interestTech}</Own>
            </span>
            {customer.notes && (
              <span class="crm-notes" lang="zh-CN">
                {customer.notes}
              </span>
            )}
            <Adaptation of={customer} />
          </button>
        ))}
      </div>
      {!shown.length && <Empty name="emptyFiltered" />}
    </>
  );
};

/**
 * Leaves out the customer's name, because the card in Chats and the sheet in Details already show
 * it as their heading.
 */
const Talk = ({ of: { date, followPerson, content } }: { of: ChatLog }) => (
  <>
    <p class="soft small">
      {date} · {say('chatFollow')}
      <Own>{followPerson}</Own>
    </p>
    <p lang="zh-CN">{content}</p>
  </>
);

export const Chats = ({ of: chats }: { of: ChatLog[] }) =>
  chats.length ? (
    <div class="stack">
      {latestFirst(chats).map((chat) => (
        <article key={chat.id} class="card">
          <h3 lang="zh-CN">{chat.customerName}</h3>
          <Talk of={chat} />
          <Items done={chat.sopCompleted} missing={chat.sopMissing} />
        </article>
      ))}
    </div>
  ) : (
    <Empty name="emptyChats" />
  );

/**
 * Keeps the order in which the checks come, unlike Chats, which sorts. The figure and its colour
 * class both follow from rateOf, so they can't disagree.
 */
export const Checks = ({ of: checks }: { of: AiCheck[] }) =>
  checks.length ? (
    <div class="stack">
      {checks.map((check) => (
        <article key={check.id} class="card">
          <div class="crm-head">
            <h3 lang="zh-CN">{check.customerName}</h3>
            <span>
              {say('sopProgress')} <b class={`crm-rate ${markOf(rateOf(check))}`}>{rateOf(check)}%</b>
            </span>
          </div>
          <Items done={check.completed} missing={check.missing} />
          {check.aiSuggestion && (
            <p>
              <b>{say('aiSuggestion')}</b>
              <Own>{check.aiSuggestion}</Own>
            </p>
          )}
        </article>
      ))}
    </div>
  ) : (
    <Empty name="emptyChecks" />
  );

/**
 * The count stands in the heading even when it is 0, with the empty text below it. A scenario
 * without expected steps gets an empty row of badges instead of failing.
 */
export const Training = ({ of: { sop, scenarios } }: { of: CrmLists }) => (
  <>
    <h2>
      {say('sopSubLabel')}（<span id="sopCount">{sop.length}</span> {say('sopSubUnit')}）
    </h2>
    {sop.length ? (
      <ol id="sopList" class="card crm-sop">
        {sop.map(({ id, text, required, category }) => (
          <li key={id}>
            <Own>{text}</Own>
            {required && <span class="badge badge-amber">{say('required')}</span>}
            <span class="soft small" lang="zh-CN">
              {category}
            </span>
          </li>
        ))}
      </ol>
    ) : (
      <Empty name="emptySop" />
    )}
    <h2>{say('sceneSub')}</h2>
    <div id="sceneList" class="crm-grid">
      {scenarios.map(({ id, name, description, customerPersona, expectedSOP = [] }) => (
        <article key={id} class="card">
          <h3 lang="zh-CN">🎭 {name}</h3>
          <p lang="zh-CN">{description}</p>
          <p>
            <b>{say('persona')}</b>
            <Own>{customerPersona}</Own>
          </p>
          <Items done={expectedSOP} marked={false} />
        </article>
      ))}
    </div>
    {!scenarios.length && <Empty name="emptyScenes" />}
    <p class="soft small">{say('noteTraining')}</p>
  </>
);

/**
 * The chats are those of this customer already; the caller picks them by customerId, and Details
 * neither filters nor sorts them.
 */
type DetailsProps = { of: Customer; chats: ChatLog[]; close(): void };

/**
 * Its close button carries the id custModalClose, which the screen looks up to move the focus
 * there after opening. Renaming it here alone would break that.
 */
export function Details({ of: customer, chats, close }: DetailsProps) {
  // Rows stay even when their value is undefined, so each customer shows the same labels in the
  // same order. Country and region share one row, and the dot between them remains when one is
  // absent: only a region of 华中 reads ' · 华中'.
  const rows: [Name, string | undefined][] = [
    ['detailStatus', customer.status],
    ['detailCountry', `${customer.country ?? ''} · ${customer.region ?? ''}`],
    ['detailIndustry', customer.industry],
    ['detailInterest', customer.interestTech],
    ['detailContact', customer.contact],
    ['detailPhone', customer.phone],
    ['detailEmail', customer.email],
    ['detailCreated', customer.createdAt],
    ['detailFollow', customer.lastFollow],
  ];
  return (
    <>
      <div class="sheet-head">
        <h2 lang="zh-CN">{customer.name}</h2>
        <button
          type="button"
          id="custModalClose"
          class="btn btn-quiet btn-icon"
          aria-label={say('close')}
          onClick={close}
        >
          ✕
        </button>
      </div>
      <div>
        <Status of={customer} />
        <Adaptation of={customer} />
      </div>
      <dl class="crm-details">
        {rows.map(([name, value]) => (
          <div key={name}>
            <dt>{say(name)}</dt>
            <dd lang="zh-CN">{value}</dd>
          </div>
        ))}
      </dl>
      {customer.notes && (
        <p>
          <b>{say('detailNotes')}</b>
          <Own>{customer.notes}</Own>
        </p>
      )}
      {chats.length > 0 && (
        <section>
          <h3>{say('detailChats', { count: chats.length })}</h3>
          {chats.map((chat) => (
            <Talk key={chat.id} of={chat} />
          ))}
        </section>
      )}
    </>
  );
}
