// Makes the stand-ins' pictures, clips and episodes in services/media. Needs ffmpeg and flite on the PATH:
//   node script/clubMedia.mjs <the assets folder of @lobehub/fluent-emoji-3d> [all | pictures | recordings] [part of a name]
import { execFileSync } from 'node:child_process';
import { copyFileSync, mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { lessonDrawings, lessonPictures, talk } from './club/lesson.mjs';
import { exercise, pictures } from './club/pictures.mjs';
import { renderer } from './drawing/scenes.mjs';

/**
 * The arguments go by position, so a part of a name needs a word before it. Any second word other
 * than `pictures` or `recordings`, such as `all`, runs both halves.
 */
const [things, only, part = ''] = process.argv.slice(2);
if (!things) throw new Error('Name the folder of the rendered things; see the head of this script.');
const render = renderer(things);
const media = fileURLToPath(new URL('../services/media', import.meta.url));

/**
 * Matches anywhere in the key and minds capitals: `soup` picks both `bean-soup` and `pepper-soup`.
 */
const wanted = (table) => Object.entries(table).filter(([name]) => name.includes(part));

/**
 * Writes into an existing `pictures` folder and does not create it. The lettering is saved as it
 * is, while the others are rendered one at a time.
 */
async function drawPictures() {
  for (const [name, svg] of wanted(lessonDrawings))
    writeFileSync(join(media, 'pictures', `${name}.svg`), svg);
  for (const picture of [...pictures, ...lessonPictures].filter(({ name }) => name.includes(part))) {
    await (await render(picture))
      .webp({ quality: 80 })
      .toFile(join(media, 'pictures', `${picture.name}.webp`));
  }
}

const frameRate = 15;
/**
 * At 15 frames a second one swing lasts 3 seconds.
 */
const framesPerSwing = 45;

/**
 * Options are split at each space, so a value that holds spaces, such as a text or a path, must go
 * in `more`.
 */
const run = (program, options, ...more) =>
  execFileSync(program, [...options.split(' '), ...more], { encoding: 'utf8' });
/**
 * ffprobe prints seconds as text; multiplying turns them into a number, so 12.345 becomes 12345.
 */
const lengthMs = (file) =>
  Math.round(run('ffprobe', '-v error -show_entries format=duration -of csv=p=0', file) * 1000);

async function record() {
  const words = JSON.parse(readFileSync(new URL('club/recordings.json', import.meta.url), 'utf8'));
  const folder = join(media, 'recordings');
  const scratch = mkdtempSync(join(tmpdir(), 'halvora-'));
  const speech = join(scratch, 'speech.wav');
  // Every text goes to the same `speech.wav`, so each must be encoded before the next is spoken.
  const speak = (text) => run('flite', '-voice slt --setf duration_stretch=1.12 -t', text, '-o', speech);
  // Runs inside the scratch folder, which lets the options name frames and speech without a path.
  const ffmpeg = (options, file) =>
    execFileSync('ffmpeg', ['-v', 'error', '-y', ...options.split(' '), file], { cwd: scratch });
  // With a part of a name, the entries already listed are kept and just the matching ones
  // replaced; without it the list starts afresh.
  const kept = part ? JSON.parse(readFileSync(join(media, 'recordings.json'), 'utf8')) : {};
  const made = { clips: {}, episodes: {}, talks: {}, dishes: {}, ...kept };
  mkdirSync(folder, { recursive: true });

  // `kind` is the key in both the texts and the result, so the two must agree.
  const films = Object.entries({ clips: exercise, talks: talk }).flatMap(([kind, draw]) =>
    wanted(words[kind]).map(([name, transcript]) => ({ kind, draw, name, transcript })),
  );
  for (const { kind, draw, name, transcript } of films) {
    for (let frame = 0; frame < framesPerSwing; frame++) {
      // One full sine wave: frame 45 would equal frame 0, so the looped frames join without a
      // jump. Every film has 45 frames, so each overwrites all of the last one's.
      const picture = await render(draw(name, Math.sin((frame / framesPerSwing) * 2 * Math.PI)));
      await picture
        .resize(640, 360)
        .png()
        .toFile(join(scratch, `${frame}.png`));
    }
    speak(transcript);
    const file = join(folder, `${name}.mp4`);
    // Looped images have no end of their own, so `-t` stops the film at the length of the speech.
    ffmpeg(
      `-loop 1 -framerate ${frameRate} -i %d.png -i speech.wav -t ${lengthMs(speech) / 1000} -c:v libx264 -crf 32 ` +
        `-g ${framesPerSwing} -pix_fmt yuv420p -c:a aac -b:a 24k -movflags +faststart`,
      file,
    );
    made[kind][name] = { path: `/recordings/${name}.mp4`, durationMs: lengthMs(file), transcript };
  }
  for (const [name, transcript] of wanted(words.dishes)) {
    speak(transcript);
    copyFileSync(join(media, 'pictures', `${name}.webp`), join(scratch, 'dish.webp'));
    const file = join(folder, `${name}.mp4`);
    // The picture is 720 wide and the window 640. The offset moves between 0 and 80, exactly the
    // spare width, so the pan stays inside the picture.
    ffmpeg(
      `-loop 1 -framerate ${frameRate} -i dish.webp -i speech.wav -t ${lengthMs(speech) / 1000} ` +
        '-vf scale=720:-2,crop=640:360:40+40*sin(t/3) -c:v libx264 -crf 32 -pix_fmt yuv420p -c:a aac -b:a 24k -movflags +faststart',
      file,
    );
    made.dishes[name] = { path: `/recordings/${name}.mp4`, durationMs: lengthMs(file), transcript };
  }
  for (const [name, transcript] of wanted(words.episodes)) {
    speak(transcript);
    const file = join(folder, `${name}.mp3`);
    ffmpeg('-i speech.wav -ac 1 -b:a 24k', file);
    made.episodes[name] = { path: `/recordings/${name}.mp3`, durationMs: lengthMs(file), transcript };
  }
  writeFileSync(join(media, 'recordings.json'), `${JSON.stringify(made, null, 2)}\n`);
  rmSync(scratch, { recursive: true });
}

// Pictures come first because the dish films copy theirs from that folder.
if (only !== 'recordings') await drawPictures();
if (only !== 'pictures') await record();
