import { after } from './clock.ts';
import { SharedObject } from './expoClasses.ts';

/** Video player that never reaches the end. */
export class VideoPlayer extends SharedObject {
  status = 'loading';
  currentTime = 0;
  duration = 60;
  bufferedPosition = 60;
  playing = false;
  constructor(source?: unknown) {
    super();
    if (source) after(() => this.emit('statusChange', { status: (this.status = 'readyToPlay') }), 50);
  }
  play() {
    this.move(true);
  }
  pause() {
    this.move(false);
  }
  private move(playing: boolean) {
    if (this.playing !== playing) this.emit('playingChange', { isPlaying: (this.playing = playing) });
  }
}
