/*
 * Renders five short captioned videos and a matching sound track for each. A video is a list of
 * shots, and a shot's `scene` function returns lines of a small drawing language in a 690 x 388
 * space, worked out from the time alone. `frames` steps through the shots, turns that text into an
 * SVG with the caption on top and yields raw pixels; `make` feeds those to ffmpeg along with a
 * tune synthesised by `tune`. Both functions round a shot to whole frames in the same way, which
 * keeps sound and picture equally long. `main` makes the videos one after another.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import sharp from 'sharp';
import { picture, SKIES } from './draw';
import { covers } from './scenes';

// tsx art/media/film.ts    renders the sample videos and their sound tracks to backend/media; needs ffmpeg and a Chinese font

interface Shot {
  /**
   * Need not be a whole number of frames: `frames` and `make` both round it. 8 * BEAT is about
   * 4.364 s or 52.4 frames, so that shot gets 52 frames and lasts 4.333 s.
   */
  seconds: number;
  /**
   * Must be a key of SKIES. The type is a plain string, so the compiler does not catch a misspelt
   * one.
   */
  sky: string;
  /** The caption, shown at the top where the player's controls don't cover it. */
  words: string | ((second: number) => string);
  /** `part` goes from 0 to 1, `second` counts from the beginning of the shot. */
  scene: (part: number, second: number) => string;
}

/**
 * Frames per second, used both to sample the scenes and as the rate given to ffmpeg. If the two
 * differed, the picture would run at another speed than the sound.
 */
const FRAMES = 12;
/**
 * The size of the encoded video, not of the drawing space. The raw frames carry no header, so
 * ffmpeg cuts its input into blocks of 640 * 360 * 3 = 691,200 bytes, and the resized frames must
 * have exactly this size. Both numbers must stay even for yuv420p.
 */
const [WIDTH, HEIGHT] = [640, 360];

/** Eases from 0 to 1 while `part` goes from `from` to `to`. */
function move(part: number, from: number, to: number) {
  // Clamping holds the result at 0 before `from` and at 1 after `to`, so a scene can use the value
  // during the whole shot. `from` and `to` must differ, or this divides by zero.
  const t = Math.min(1, Math.max(0, (part - from) / (to - from)));
  // The curve is flat at both ends, so things start and stop gently. With `from` 0.1, `to` 0.5 and
  // `part` 0.2, t is 0.25 and the result 0.0625 * 2.5, about 0.16.
  return t * t * (3 - 2 * t);
}
/**
 * A sine between -1 and 1 that makes `times` full cycles per second; with 0.5 it repeats every two
 * seconds.
 */
const swing = (second: number, times: number) => Math.sin(second * times * 2 * Math.PI);
/**
 * Wraps `text` in a block that moves, scales and turns everything inside it. The text may hold
 * several lines and further blocks, because the closing `end` is added here; without it the
 * transformation would also catch the lines that follow.
 */
const at = (x: number, y: number, size: number, angle: number, text: string) =>
  `at ${x.toFixed(1)} ${y.toFixed(1)} ${size.toFixed(3)} ${angle.toFixed(2)}\n${text}\nend`;
/**
 * One line that draws a named shape. At a size of 0.02 or less, negative sizes included, it gives
 * an empty string, so flames that shrink away vanish from the drawing instead of being drawn at
 * zero size.
 */
const shape = (name: string, x: number, y: number, size: number, colours = '') =>
  size > 0.02 ? `${name} ${x.toFixed(1)} ${y.toFixed(1)} ${size.toFixed(3)} ${colours}`.trim() : '';

/**
 * The text begins with a line break, so it can be added straight to the end of another scene. The
 * shield grows and shrinks between 0.85 and 0.95 every two seconds.
 */
const SAFE = (second: number) => `
  ${at(560, 150, 0.9 + 0.05 * swing(second, 0.5), 0, 'shield 0 0 1.1 warm\ntick 0 0 1.1')}`;

// A pan of burning oil.
const hob = (gas: number, fire: number, second: number, lid?: { x: number; y: number }) => `
  box 0 0 690 300 #E2F1FF
  line #CFE6FD 3 M0 70H690M0 140H690M0 210H690M98 0V300M196 0V300M294 0V300M392 0V300M490 0V300M588 0V300
  box 0 290 690 98 deep
  box 0 276 690 18 white
  box 230 262 230 16 navy 6
  ${[290, 345, 400].map((x, i) => shape('flame', x, 264, gas * (0.28 + 0.03 * swing(second + i / 3, 2)))).join('\n')}
  ${[300, 392, 345].map((x, i) => shape('flame', x, 214, fire * (i === 2 ? 1.5 : 0.8) * (1 + 0.09 * swing(second + i / 3, 1.7)))).join('\n')}
  line navy 14 M430 216H566
  area navy M246 196H444L432 244Q430 250 422 250H268Q260 250 258 244Z
  ${lid ? at(lid.x, lid.y, 1, 0, 'area blue M-104 0Q-96-40 0-40T104 0Z\nbox -108 -4 216 12 deep 6\nbox -16 -56 32 18 warm 7') : ''}`;

/**
 * Every shot picks up where the one before it stopped, so a changed number needs its partner
 * changed too. The fire ends the first shot at 0.35 + 0.75 = 1.1 and starts the second there,
 * which leaves it at 0.8 for the third; the lid ends the third at x 345 and stays there in the
 * fourth.
 */
const fire: Shot[] = [
  {
    seconds: 6,
    sky: 'day',
    words: '油锅起火，千万别泼水',
    // The fire reaches its full size at 80% of the shot, after 4.8 s, and stays there. `hob`
    // shifts the flicker of neighbouring flames by a third of a second so that they don't pulse
    // together.
    scene: (part, second) => hob(1, 0.35 + 0.75 * move(part, 0, 0.8), second),
  },
  {
    seconds: 4,
    sky: 'day',
    words: '第一步：关掉燃气',
    // The gas goes down between 1.2 s and 2.4 s; the burning oil begins to shrink at 2 s and is
    // still large at the end, since the lid has yet to come.
    scene: (part, second) => hob(1 - move(part, 0.3, 0.6), 1.1 - 0.3 * move(part, 0.5, 1), second),
  },
  {
    seconds: 6,
    sky: 'day',
    words: '第二步：从侧面盖上锅盖',
    scene: (part, second) => {
      // The lid slides from x 760 to 345, the middle of the picture, and arrives at 60% of the
      // shot.
      const near = move(part, 0.1, 0.6);
      // The fire starts to die at 45%, when the lid is at about x 435 and already partly over the
      // pan, and is gone at 62%, just after the lid has landed.
      return hob(0, 0.8 * (1 - move(part, 0.45, 0.62)), second, { x: 760 - 415 * near, y: 196 });
    },
  },
  {
    seconds: 6,
    sky: 'day',
    words: '第三步：等锅变凉，再打开',
    // With gas and fire at 0, `shape` leaves out all the flames, and the lid rests where the
    // previous shot put it.
    scene: (_, second) => hob(0, 0, second, { x: 345, y: 196 }) + SAFE(second),
  },
];

// A pedestrian crossing with a traffic light.
const street = (red: boolean, car: number, walker: string) => `
  stage
  skyline
  area #5B7CA6 M0 270H690V388H0Z
  ${[0, 1, 2, 3].map((i) => `box ${250 + i * 48} 274 26 114 white`).join('\n')}
  box 126 150 10 126 navy 4
  box 100 40 62 116 navy 16
  dot 131 72 17 ${red ? 'ember' : '#46618A'}
  dot 131 120 17 ${red ? '#46618A' : '#63CDAE'}
  ${shape('car', car, 322, 1.15, 'warm')}
  ${walker}`;

const road: Shot[] = [
  {
    seconds: 7,
    sky: 'day',
    words: '红灯亮着，站在路边等',
    // The car drives from x -130 to about 830. It reaches roughly 104 units to either side of its
    // origin, so it enters and leaves the 690-wide picture unseen. The person sways by one unit,
    // which keeps the waiting figure from looking frozen.
    scene: (part, second) =>
      street(true, -130 + 960 * part, shape('person', 470, 276 + swing(second, 0.5), 0.8, 'ember')),
  },
  {
    seconds: 8,
    sky: 'day',
    words: '绿灯亮了，左看右看再走',
    scene: (part, second) => {
      // The person waits for the first quarter of the shot, two seconds, before crossing.
      const gone = move(part, 0.25, 1);
      // The bobbing applies while the person is on the way, so the figure stands still before and
      // after. Taking the absolute value turns one sine cycle per second into two hops of up to 5
      // units.
      const step = gone > 0 && gone < 1 ? Math.abs(swing(second, 1)) * 5 : 0;
      // The car stands at x 110 with its front at about 215, short of the stripes that begin at
      // 250. The person moves down by 48 and grows from 0.8 to 1.1, which reads as coming closer
      // to the viewer.
      return street(
        false,
        110,
        shape('person', 470 - 130 * gone, 276 + 48 * gone - step, 0.8 + 0.3 * gone, 'ember'),
      );
    },
  },
  {
    seconds: 7,
    sky: 'warm',
    words: '大车旁边有盲区，离它远一点',
    // The marked area pulses between opacities 0.25 and 0.65, and the `end` after it keeps the
    // engine and the person fully opaque. It comes before the engine so that the engine is drawn
    // over it. The engine creeps forward by 50 units and trembles by 2.
    scene: (part, second) => `
      stage
      skyline 0 0 1 #FFD59A
      area #7990AD M0 272H690V388H0Z
      faint ${(0.45 + 0.2 * swing(second, 0.5)).toFixed(2)}
      area ember M470 276 690 262V330H420Z
      end
      ${at(-60 + 50 * part, 14 + swing(second, 2), 0.82, 0, 'engine')}
      ${shape('person', 628, 318, 0.8, 'blue')}`,
  },
];

/**
 * Seconds per beat at 110 beats a minute, about 0.545. The heart, the counter, the lengths of the
 * pulse shots and the tune all use it; a separate number in one of them would pull picture and
 * sound apart.
 */
const BEAT = 60 / 110;
const heart = (second: number) => {
  // How far the current beat has gone, from 0 up to just under 1.
  const since = (second % BEAT) / BEAT;
  // The heart is squeezed to 1.16 at the moment of the beat and springs back quickly: halfway
  // through it is at about 1.47, and just before the next beat almost at 1.5.
  const size = 1.5 - 0.34 * Math.exp(-since * 5);
  // The glow behind the heart widens from a radius of 120 to 210 while its opacity falls from 0.5
  // to 0, so its jump back to the start at the next beat isn't seen.
  return `
    stage
    faint ${(0.5 * (1 - since)).toFixed(2)}
    dot 345 176 ${(120 + 90 * since).toFixed(0)} glow
    end
    ${at(345, 176, size, 0, 'area ember M0 82C-96 26-92-62-40-62-14-62 0-40 0-34 0-40 14-62 40-62 92-62 96 26 0 82Z\narea shade M0 82V-34C0-40 14-62 40-62 92-62 96 26 0 82Z')}`;
};

/**
 * The lengths are whole numbers of beats because `second` starts again at 0 in every shot, while
 * the tune runs on. Rounding to frames cuts about 0.03 s from each of the first two shots, so
 * heart and tune are about 0.06 s apart in the last one.
 */
const pulse: Shot[] = [
  {
    seconds: 8 * BEAT,
    sky: 'day',
    words: '没有反应，没有呼吸：马上按压',
    scene: (_, second) => heart(second) + `\n${shape('waving', 110, 340, 1.1, 'white deep')}`,
  },
  {
    seconds: 30 * BEAT,
    sky: 'day',
    // Counts from 1 to 30, one per beat. The 0.01 helps a quotient that comes out a hair below a
    // whole number, as may happen at 6 s, which is 11 beats. It can't make the count jump early:
    // at 12 frames a second the quotient moves in steps of 11/72, so its distance to the next
    // whole number is at least 1/72, about 0.014.
    words: (second) => `跟着节拍按胸口正中：${Math.floor(second / BEAT + 0.01) + 1}`,
    scene: (_, second) => heart(second),
  },
  {
    seconds: 8 * BEAT,
    sky: 'day',
    words: '按三十次，吹两口气，不要停',
    scene: (_, second) => heart(second) + SAFE(second),
  },
];

// A classroom that shakes.
const room = (shaking: number, second: number, pupil: string) =>
  at(
    6 * shaking * swing(second, 3.1),
    3 * shaking * swing(second, 4.3),
    1.02,
    0,
    `box -30 -30 760 340 cream
    box -30 262 760 160 #E9C48C
    box 60 50 130 110 sky 6
    line white 6 M125 50V160M60 105H190
    box 470 40 160 96 #2F6F63 6
    ${at(345, -10, 1, 16 * shaking * swing(second, 0.9), 'line navy 4 M0 0V86\narea warm M-44 120Q-40 82 0 82T44 120Z')}
    ${pupil}
    box 200 176 290 18 deep 6
    box 220 194 16 118 deep
    box 454 194 16 118 deep`,
  );

/**
 * The shaking also carries over from shot to shot: it rises to 1, stays there, falls back to 0 and
 * remains 0. `room` moves the view by at most 6 units sideways and 3 up or down, and its walls
 * reach 30 units beyond the picture, so no edge shows.
 */
const quake: Shot[] = [
  {
    seconds: 5,
    sky: 'warm',
    words: '灯在晃，地在抖：地震了',
    // The room is still for the first half second and shakes fully after 2.5 s.
    scene: (part, second) => room(move(part, 0.1, 0.5), second, shape('person', 560, 314, 1, 'ember')),
  },
  {
    seconds: 5,
    sky: 'warm',
    words: '蹲下，躲到结实的桌子底下',
    scene: (part, second) => {
      const near = move(part, 0.1, 0.8);
      // The person moves from x 560 to 345 and shrinks to 0.62, about 104 units high, which fits
      // below the table top. `room` draws the pupil before the table, so the table covers the
      // person. The next shot repeats 345 and 0.62.
      return room(1, second, shape('person', 560 - 215 * near, 314, 1 - 0.38 * near, 'ember'));
    },
  },
  {
    seconds: 6,
    sky: 'warm',
    words: '护住头，抓牢桌腿',
    // The shaking fades out from 3.6 s to the end of the shot. The helmet has the same origin and
    // size as the person, which is what places it on the head; move or scale both together.
    scene: (part, second) =>
      room(
        1 - move(part, 0.6, 1),
        second,
        `${shape('person', 345, 314, 0.62, 'ember')}\nhelmet 345 314 .62 warm`,
      ),
  },
  {
    seconds: 6,
    sky: 'warm',
    words: '停了再走，不坐电梯',
    scene: (part, second) => {
      const gone = move(part, 0.1, 1);
      // The runner ends at x 765, where even the rear foot, about 68 units behind, is past the
      // right edge at 690. The bobbing lifts the figure by up to 4 units three times a second.
      return room(
        0,
        second,
        shape('runner', 345 + 420 * gone, 314 - 4 * Math.abs(swing(second, 1.5)), 0.9, 'ember'),
      );
    },
  },
];

/** A slow zoom into a cover. */
const cover = (name: string, words: string): Shot => {
  // The name must be a key of `covers`. Any other name throws here as soon as the module loads,
  // because `sample` is built at that point, before anything is rendered.
  const [sky, text] = covers[name]!;
  return {
    seconds: 4,
    sky,
    words,
    // Scaling works from the top left corner, so the picture is shifted back by half of what it
    // gains to keep its centre in place. At the end the scale is 1.1: the width gains 69 and the
    // shift is 34.5, the height gains 38.8 and the shift is 19.4.
    scene: (part) => at(-34.5 * part, -19.4 * part, 1 + 0.1 * part, 0, text),
  };
};

const sample = [
  cover('school', '上下楼梯，靠右走，不推挤'),
  cover('electricity', '手是湿的，不碰插头'),
  cover('worksite', '进工地，先系好帽带'),
  cover('swimming', '孩子玩水，大人不离眼'),
  cover('cyber', '验证码，不告诉任何人'),
  cover('home', '每天学一点，平安多一点'),
];

/**
 * Sound samples per second. The raw sound has no header, so ffmpeg is told this same number.
 */
const RATE = 22_050;
/**
 * Steps in halftones above the base pitch in `pluck`, one per beat; the tune starts again after 16
 * beats.
 */
const NOTES = [0, 4, 7, 9, 12, 9, 7, 4, 5, 9, 12, 14, 12, 9, 7, 2];

/** A quiet tune, plucked on the beat. */
function tune(seconds: number, beat: number) {
  // One channel, one number per sample, starting as silence. Plucks are added into it and may
  // overlap.
  const sound = new Float32Array(Math.ceil(seconds * RATE));
  // `from` is in seconds, and `fade` is the time in which the note drops to about 37% of its
  // loudness.
  const pluck = (from: number, halftones: number, loud: number, fade: number) => {
    // Twelve halftones double the frequency: 12 gives 523.2 Hz, and -12 gives 130.8 Hz.
    const pitch = 261.6 * 2 ** (halftones / 12);
    const start = Math.round(from * RATE);
    // After three times `fade` the note is down to about 5% and is cut off, which saves work. The
    // second condition stops notes near the end from running past the buffer.
    for (let i = 0; i < 3 * fade * RATE && start + i < sound.length; i++) {
      const time = i / RATE;
      // The second sine is an octave higher at 30% strength and makes the tone less plain.
      const wave = Math.sin(2 * Math.PI * pitch * time) + 0.3 * Math.sin(4 * Math.PI * pitch * time);
      // Added to what is there, since earlier notes are still sounding. The last factor raises the
      // note from 0 to full within 5 ms; starting at full strength would click.
      sound[start + i]! += loud * wave * Math.exp(-time / fade) * Math.min(1, time * 200);
    }
  };
  // Time is computed as `i * beat` and not summed up, so rounding errors don't gather over a long
  // tune.
  for (let i = 0; i * beat < seconds; i++) {
    pluck(i * beat, NOTES[i % NOTES.length]!, 0.16, 0.4);
    // Every fourth beat also gets the same note an octave lower, louder and longer.
    if (i % 4 === 0) pluck(i * beat, NOTES[i % NOTES.length]! - 12, 0.2, 0.9);
  }
  // Fades out over the last second, as RATE samples are one second, so the tune doesn't break off.
  const samples = sound.map((value, i) => value * Math.min(1, (sound.length - i) / RATE));
  // Overlapping notes can add up to more than 1. Without the clamp such values would wrap round in
  // 16 bits and crackle.
  return Int16Array.from(samples, (value) => Math.max(-1, Math.min(1, value)) * 32_767);
}

/**
 * The box width is estimated, not measured: 26 units per character at font size 25, plus 20 on
 * either side. Ten characters give a box of 300 starting at x 195, centred on 345. Narrow letters
 * or digits leave some spare room. The words go into the SVG unescaped, so they must not contain a
 * less-than sign or an ampersand.
 */
const caption = (words: string) => `
  <rect x="${345 - words.length * 13 - 20}" y="14" width="${words.length * 26 + 40}" height="44" rx="22" fill="#10284A" opacity=".72"/>
  <text x="345" y="45" font-size="25" font-family="Noto Sans CJK SC" font-weight="bold" fill="#fff" text-anchor="middle">${words}</text>`;

/**
 * A generator, so that a frame is drawn when the consumer asks for it and the whole video needn't
 * be held in memory.
 */
async function* frames(shots: Shot[]) {
  for (const { seconds, sky, words, scene } of shots) {
    // Must round as `make` does, or the sound would be longer or shorter than the picture.
    const count = Math.round(seconds * FRAMES);
    for (let i = 0; i < count; i++) {
      // Starts again at 0 in every shot. `part` below is `i / count`, so it stops one step short
      // of 1: in a shot of 72 frames the last value is 71/72.
      const second = i / FRAMES;
      const said = caption(typeof words === 'string' ? words : words(second));
      // Putting the caption just before the closing tag draws it over the scene.
      const svg = picture(690, 388, SKIES[sky]!, scene(i / count, second)).replace('</svg>', `${said}</svg>`);
      // The 690 x 388 drawing has a slightly different ratio from 640 x 360, and 'fill' stretches
      // it to the exact size instead of cropping it. Dropping the alpha channel leaves three bytes
      // per pixel, as the rgb24 input expects.
      yield sharp(Buffer.from(svg)).resize(WIDTH, HEIGHT, { fit: 'fill' }).removeAlpha().raw().toBuffer();
    }
  }
}

async function make(name: string, shots: Shot[], beat: number) {
  // Adds up the rounded lengths, not the ones written in the shots, so the tune ends with the last
  // frame.
  const seconds = shots.reduce((sum, shot) => sum + Math.round(shot.seconds * FRAMES) / FRAMES, 0);
  // The frames occupy ffmpeg's standard input, so the sound goes through a temporary file. The
  // process id keeps two runs at the same time from sharing it.
  const sound = join(tmpdir(), `${name}-${process.pid}.pcm`);
  await writeFile(sound, tune(seconds, beat));
  // Neither input describes itself, so size, pixel format, frame rate, sample rate and channel
  // count must match what `frames` and `tune` produce. The string is split at spaces below, so no
  // single argument in it, the path included, may contain one.
  const inputs = `-f rawvideo -pix_fmt rgb24 -s ${WIDTH}x${HEIGHT} -r ${FRAMES} -i - -f s16le -ar ${RATE} -ac 1 -i ${sound}`;
  // The baseline profile and yuv420p play on a wide range of devices. `+faststart` moves the index
  // to the front of the file so that playback can begin before the download is complete, and
  // `+bitexact` keeps data that depends on the build or the time out of the file.
  const coding =
    '-c:v libx264 -profile:v baseline -preset veryslow -crf 26 -pix_fmt yuv420p -c:a aac -b:a 48k -movflags +faststart -fflags +bitexact';
  // One run writes both files. ffmpeg applies output options to the next output path, so their
  // order matters: the coding options belong to the mp4, and `-vn -b:a 32k` to the mp3, which
  // takes the sound without the picture. Existing files are overwritten.
  const ffmpeg = spawn(
    'ffmpeg',
    [
      '-y',
      '-loglevel',
      'error',
      ...inputs.split(' '),
      ...coding.split(' '),
      `${__dirname}/../../backend/media/video/${name}.mp4`,
      ...'-vn -b:a 32k -fflags +bitexact'.split(' '),
      `${__dirname}/../../backend/media/audio/${name}.mp3`,
    ],
    { stdio: ['pipe', 'inherit', 'inherit'] },
  );
  for await (const frame of frames(shots)) {
    // `write` returns false once the pipe's buffer is full. Waiting for 'drain' lets ffmpeg catch
    // up; otherwise raw frames of about 0.7 MB would pile up in memory.
    if (!ffmpeg.stdin.write(frame)) await once(ffmpeg.stdin, 'drain');
  }
  // Closing the pipe tells ffmpeg that there are no more frames, so it can finish both files.
  ffmpeg.stdin.end();
  // ffmpeg may still be reading the sound, so the temporary file is removed after the process has
  // closed.
  await once(ffmpeg, 'close');
  await rm(sound);
}

/**
 * A beat of 0.5 s is 120 a minute. The pulse video takes BEAT instead, so that its plucks fall
 * together with the heart and the counter.
 */
async function main() {
  await make('sample', sample, 0.5);
  await make('fire', fire, 0.5);
  await make('road', road, 0.5);
  await make('pulse', pulse, BEAT);
  await make('quake', quake, 0.5);
}

void main();
