import type {} from '@/questions/components';
import { collect, drawInteraction, drawMaterials } from '@/questions/views';

window.UnifiedQRenderer = {
  renderMaterialsOnly: (container, question) => drawMaterials(container, question.materials),
  renderInteraction: (container, question) => drawInteraction(container, question),
  collect,
};
