import { randomId } from '../utils/randomId';
import type { CapturedIdentity, CaptureIdentity } from './identityCapture.types';

type Picture = keyof CapturedIdentity['capturedImages'];

const samples: Record<Picture, string> = {
  lic_front: 'License, front',
  lic_back: 'License, back',
  selfie: 'Selfie',
  passport: 'Passport',
};

const flows: Record<string, Picture[]> = {
  license: ['lic_front', 'lic_back'],
  license_selfie: ['lic_front', 'lic_back', 'selfie'],
  passport: ['passport'],
};

const readPictures = (configuration: string) => {
  const { document_type: document, flow } = JSON.parse(configuration) as {
    document_type?: string;
    flow?: { name: string };
  };
  return flows[document ?? flow?.name ?? ''] ?? [];
};

const ink = { card: '#e8eafd', line: '#456bf2', text: '#202124' };

/** Draws a sample ID card or portrait. */
const drawSample = (picture: Picture) => {
  const canvas = document.createElement('canvas');
  Object.assign(canvas, { width: 480, height: 300, role: 'img', ariaLabel: samples[picture] });
  Object.assign(canvas.style, { width: '100%', borderRadius: '8px', display: 'block' });
  const context = canvas.getContext('2d')!;
  const fill = (color: string, ...area: [number, number, number, number]) => {
    context.fillStyle = color;
    context.fillRect(...area);
  };
  fill(ink.card, 0, 0, 480, 300);
  if (picture === 'lic_back') fill(ink.text, 0, 40, 480, 48);
  else {
    const middle = picture === 'selfie' ? 240 : 110;
    context.fillStyle = ink.line;
    for (const [y, radius, start] of [
      [120, 44, 0],
      [250, 76, Math.PI],
    ] as const) {
      context.beginPath();
      context.arc(middle, y, radius, start, 2 * Math.PI);
      context.fill();
    }
  }
  if (picture !== 'selfie') for (const y of [130, 170, 210]) fill(ink.line, 220, y, y === 210 ? 120 : 200, 12);
  context.fillStyle = ink.text;
  context.font = '32px sans-serif';
  context.fillText(samples[picture], 20, 284);
  return canvas;
};

const addButton = (dialog: HTMLDialogElement, text: string, onPress: () => void, isMain = false) => {
  const button = document.createElement('button');
  button.textContent = text;
  button.onclick = onPress;
  Object.assign(button.style, {
    font: 'inherit',
    fontWeight: '600',
    height: '48px',
    border: '1px solid currentcolor',
    borderRadius: '4px',
    cursor: 'pointer',
    background: isMain ? 'canvastext' : 'transparent',
    color: isMain ? 'canvas' : 'inherit',
  });
  dialog.append(button);
};

/** Replacement for the vendor's kit: a dialog that returns sample images. */
export const captureIdentity: CaptureIdentity = (_key, configuration, onSuccess, onError) => {
  const pictures = readPictures(configuration);
  const dialog = document.createElement('dialog');
  dialog.ariaLabel = 'Identity check';
  Object.assign(dialog.style, {
    width: 'min(300px, calc(100% - 40px))',
    boxSizing: 'border-box',
    maxHeight: '90%',
    overflow: 'auto',
    margin: 'auto',
    padding: '20px',
    border: '0',
    borderRadius: '16px',
    colorScheme: 'light dark',
    background: 'canvas',
    color: 'canvastext',
    font: '14px/20px Inter-Regular, sans-serif',
    gap: '12px',
  });
  const title = document.createElement('strong');
  title.textContent = 'Your identity check';
  title.style.fontSize = '16px';
  const note = document.createElement('span');
  note.textContent = 'In the browser, samples take the place of your documents.';
  const drawnSamples = pictures.map((picture) => [picture, drawSample(picture)] as const);
  const row = document.createElement('div');
  Object.assign(row.style, { display: 'grid', gridTemplateColumns: '1fr 1fr', gap: '12px' });
  row.append(...drawnSamples.map(([, canvas]) => canvas));
  dialog.append(title, note, row);

  const close = () => {
    dialog.close();
    dialog.remove();
  };
  const send = (without?: Picture) => {
    const taken = drawnSamples
      .filter(([picture]) => picture !== without)
      .map(([picture, canvas]) => [picture, canvas.toDataURL('image/jpeg').split(',')[1]]);
    close();
    onSuccess({ docUUID: randomId(), capturedImages: Object.fromEntries(taken) });
  };
  const cancel = () => {
    close();
    onError(new Error('The capture was canceled'));
  };
  addButton(dialog, 'Send', () => send(), true);
  if (pictures.includes('selfie')) addButton(dialog, 'Leave out the selfie', () => send('selfie'));
  addButton(dialog, 'Cancel', cancel);
  dialog.oncancel = (event) => {
    event.preventDefault();
    cancel();
  };
  document.body.append(dialog);
  dialog.showModal();
  dialog.style.display = 'grid';
};
