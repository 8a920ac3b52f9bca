/*
 * Sums up an intake conversation by passing its messages to `briefOf` and writing the description,
 * gaps and score into fixed elements of the page. It only reads the intake and keeps nothing
 * between calls, so it has to be called again after a new message or a change of locale.
 */
import { render } from 'preact';
import { t } from '@/i18n/t';
import { byId } from '@/lib/page/by-id';
import type { TextKey } from '@/lib/text-key';
import { categoryLabel } from '../records/titles';
import { fileIcon } from '../talk/files';
import type { Intake } from './intake';
import { askedBy } from './questions';
import { briefOf, type Dimension } from './rules';

/**
 * The `Record` type makes the compiler ask for a text here whenever `Dimension` gains a value.
 */
const missingTexts: Record<Dimension, TextKey> = {
  quantity: 'service.missingQuantity',
  destination: 'service.missingDestination',
  budget: 'service.missingBudget',
  spec: 'service.missingRequirement',
};

/** Writes the summary of a conversation into its elements. */
export function showBrief({ category, icon, messages }: Intake): void {
  const { description, missing, score } = briefOf(messages, askedBy);
  const label = categoryLabel(category);
  const files = messages.flatMap((message) => message.files);
  // Says only whether a point came up, not what was said. With `missing` as `['budget']`, the
  // budget reads as a pending quote and the quantity as mentioned in the chat.
  const told = (dimension: Dimension, otherwise: TextKey) =>
    t(missing.includes(dimension) ? otherwise : 'service.mentionedInChat');

  const texts = {
    briefTitle: `${icon} ${label || t('service.serviceProject')} ${t('service.briefSuffix')}`,
    briefType: label || t('service.typeByAi'),
    briefDestination: told('destination', 'service.confirmWithAi'),
    briefTiming: t('service.confirmInChat'),
    briefServices: t('service.confirmByAiAndTeam'),
    briefDescription: description || t('service.noProjectDescription'),
    briefQuantity: told('quantity', 'service.pendingAdd'),
    briefBudget: told('budget', 'service.quotePending'),
    briefDestinationDetail: told('destination', 'service.pendingAdd'),
    briefSpecialRequirement: told('spec', 'service.pendingAdd'),
    briefScore: `${score}%`,
    briefScoreText: t(missing.length ? 'service.suggestMore' : 'service.infoComplete'),
  };
  for (const [id, text] of Object.entries(texts)) byId(id).textContent = text;

  // A score of 70 gives `70 100`: a dash of 70 units, then a gap of 100.
  byId('briefScoreRing').setAttribute('stroke-dasharray', `${score} 100`);
  byId('briefMissing').hidden = !missing.length;
  // Goes into the first child of `briefMissing`, which the page must provide, and leaves the rest
  // of that element alone. It also runs with nothing missing, which clears items from an earlier
  // call.
  render(
    missing.map((dimension) => <li key={dimension}>{t(missingTexts[dimension])}</li>),
    byId('briefMissing').firstElementChild!,
  );
  render(
    files.length
      ? files.map((file, place) => (
          <span key={place} class="badge badge-quiet">
            {fileIcon(file)} {file.name}
          </span>
        ))
      : t('service.noAttachments'),
    byId('briefAttachments'),
  );
}
