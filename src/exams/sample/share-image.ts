/** A result as a picture to show around. */
import type { Level } from './levels';
import { bandOf, type ExamResults } from './scoring';
import { say } from './texts';

const bands = { good: '#0f766e', fair: '#c2410c', poor: '#b3261e' };
const violet = '#4f46e5';
const grey = '#55697a';

/**
 * Paints from back to front: the sky and its discs, the titles, the white card, then the figures.
 * Later layers cover earlier ones, so the order matters. Widths follow the canvas, but most
 * heights are fixed; the card ends at 440, and only the gradient and the two bottom lines follow
 * the height.
 */
export function drawCard(
  canvas: HTMLCanvasElement,
  { score, accuracy, correct, wrong, unanswered, duration }: ExamResults,
  level: Level,
  totalScore: number,
): void {
  const context = canvas.getContext('2d')!;
  const { width, height } = canvas;
  const middle = width / 2;

  function write(text: string | number, x: number, y: number, font: string, colour: string): void {
    context.font = `${font} Arial, sans-serif`;
    context.fillStyle = colour;
    // The last argument squeezes text that is wider than the canvas less 40, so long translations
    // stay inside. `x` is the middle of the text, because `textAlign` is set to centre before the
    // first call.
    context.fillText(String(text), x, y, width - 40);
  }
  function disc(x: number, y: number, radius: number, opacity: number): void {
    context.fillStyle = `rgb(255 255 255 / ${opacity}%)`;
    context.beginPath();
    context.arc(x, y, radius, 0, 2 * Math.PI);
    context.fill();
  }

  context.clearRect(0, 0, width, height);
  context.textAlign = 'center';
  const sky = context.createLinearGradient(0, 0, 0, height);
  sky.addColorStop(0, violet);
  sky.addColorStop(1, '#7e22ce');
  context.fillStyle = sky;
  context.fillRect(0, 0, width, height);
  disc(350, 80, 60, 10);
  disc(50, 420, 80, 8);

  write(say('canvasTitle'), middle, 60, 'bold 24px', '#fff');
  write(level.name, middle, 95, 'bold 18px', 'rgb(255 255 255 / 90%)');

  // Its thick round edge gives the card its corners, in browsers without `roundRect` too.
  context.fillStyle = context.strokeStyle = '#fff';
  context.lineJoin = 'round';
  // A stroke this wide reaches 16 beyond the rectangle on each side. From 46 and 136 the card
  // therefore begins at 30 and 120, with corners of radius 16, and the fill closes its middle.
  context.lineWidth = 32;
  context.strokeRect(46, 136, width - 92, 288);
  context.fillRect(46, 136, width - 92, 288);
  write(score, middle, 200, 'bold 64px', bands[bandOf(accuracy)]);
  write(say('canvasTotal', { n: totalScore }), middle, 225, '16px', grey);
  write(say('canvasAcc', { n: accuracy }), middle, 260, 'bold 18px', '#334155');

  context.strokeStyle = '#dfe9e7';
  // The thick stroke of the card would otherwise still apply to this line.
  context.lineWidth = 1;
  context.beginPath();
  context.moveTo(50, 280);
  context.lineTo(width - 50, 280);
  context.stroke();

  // Two columns share the width between margins of 50. On a canvas 400 wide each takes 150, with
  // centres at 125 and 275. The figures fill them row by row, so the third stands at the left of
  // the second row.
  const column = (width - 100) / 2;
  const figures = [
    [correct, say('statCorrect'), bands.good],
    [wrong, say('statWrong'), bands.poor],
    [unanswered, say('statUnanswered'), grey],
    [say('durationMin', { n: duration }), say('statDurationShort'), violet],
  ] as const;
  figures.forEach(([value, name, colour], i) => {
    const x = 50 + column * ((i % 2) + 0.5);
    const y = i < 2 ? 310 : 370;
    write(value, x, y, 'bold 24px', colour);
    write(name, x, y + 22, '13px', grey);
  });

  const today = new Date().toLocaleDateString('zh-CN');
  write(today, middle, height - 30, '13px', 'rgb(255 255 255 / 80%)');
  write(say('canvasBrand'), middle, height - 12, '12px', 'rgb(255 255 255 / 60%)');
}

/**
 * The link is never put on the page; clicking it in code starts the download. The date in the file
 * name is the day in UTC, while the card shows the local day.
 */
export function saveCard(canvas: HTMLCanvasElement, { name }: Level): void {
  const link = document.createElement('a');
  link.href = canvas.toDataURL('image/png');
  link.download = `HSK3.0-${name}-成绩-${new Date().toISOString().slice(0, 10)}.png`;
  link.click();
}

/** Hands the picture to the device's own way of sharing. */
export async function shareCard(
  canvas: HTMLCanvasElement,
  { name }: Level,
  { score, accuracy }: ExamResults,
): Promise<void> {
  const image = await new Promise<Blob | null>((done) => canvas.toBlob(done, 'image/png'));
  if (!navigator.share || !navigator.canShare) return alert(say('alertNoNativeShare'));
  const files = [new File([image ?? ''], 'HSK3.0成绩.png', { type: 'image/png' })];
  // Having a share function does not mean that files are accepted, so the device is asked about
  // this very file.
  if (!navigator.canShare({ files })) return alert(say('alertNoFileShare'));
  // The promise also rejects when the learner closes the share sheet, so this is logged and not
  // shown as an error.
  await navigator
    .share({
      title: `我的HSK 3.0 ${name}考试成绩`,
      text: `我在KorvaNest完成了HSK 3.0 ${name}考试，得分${score}分，正确率${accuracy}%！`,
      files,
    })
    .catch((error: unknown) => console.warn('[H3] not shared:', error));
}
