/*
 * Builds the SVG for each picture of the app and writes it to disk as WebP, PNG or SVG. `drawAll`
 * runs first and makes the folders, then starts eight groups side by side. Most groups walk a
 * table of file name and drawing and pass each SVG to `saveWebp`; icons and launch pictures go
 * through `savePng`. The groups share no state but the folder paths, and they write under
 * different names, so their order does not matter.
 */
import { mkdir, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import sharp from 'sharp'
import { drawPicture } from '../../backend/pictures'
import {
  appIcon,
  favicon,
  iconGround,
  launchPicture,
  layeredIcon,
  maskableIcon,
  notificationIcon,
} from './brand'
import { candidatePortraits } from './elections/candidatePortraits'
import { adding } from './playlist/adding'
import { anywhere } from './playlist/anywhere'
import { handsFree } from './playlist/handsFree'
import { nothingKept } from './playlist/nothingKept'
import { saveSmaller, saveWebp } from './saveWebp'
import { drawTopicPicture, topicPictures } from './topics/topicPictures'
import { clubEvening } from './tour/clubEvening'
import { morningTerrace } from './tour/morningTerrace'
import { readableCity } from './tour/readableCity'
import { savedStories } from './tour/savedStories'
import { drawTourPicture } from './tour/tourPicture'
import { clubCard } from './walkthrough/clubCard'
import { Interface } from './walkthrough/Interface'
import { minutes } from './walkthrough/minutes'
import { sections } from './walkthrough/sections'
import { topics } from './walkthrough/topics'

/** Draws the app's own pictures anew: npx tsx scripts/art/draw.ts */
const root = join(__dirname, '..', '..')
const tour = join(root, 'public', 'tour')
const topicFolder = join(root, 'public', 'topics')
const account = join(root, 'public', 'account')
const club = join(root, 'public', 'club')
const candidates = join(root, 'public', 'candidatos')
const brand = join(root, 'assets', 'brand')
/** For the status bar while something is heard. */
const listening = join(root, 'modules/lock-screen/android/src/main/res/drawable-xxxhdpi')
/**
 * Not in the folder list of `drawAll`: it comes into being as the parent of `tour`. `listening` is
 * not in the list either and has to exist already.
 */
const site = join(root, 'public')

async function tourPictures() {
  // The key is the file name: `image1` gives `image1.webp`, `image1_800.webp` and
  // `image1land.webp`.
  for (const [name, scene] of Object.entries({
    image1: clubEvening,
    image2: savedStories,
    image3: readableCity,
  })) {
    await saveWebp(drawTourPicture(scene, 'upright'), join(tour, `${name}.webp`))
    // Reads the file that the line before has written, so that save must be awaited first. Only
    // the upright picture gets a smaller copy.
    await saveSmaller(join(tour, `${name}.webp`))
    await saveWebp(drawTourPicture(scene, 'sideways'), join(tour, `${name}land.webp`))
  }
}

async function accountPictures() {
  await saveWebp(drawTourPicture(morningTerrace, 'upright'), join(account, 'login_background.webp'))
  await saveWebp(drawTourPicture(morningTerrace, 'sideways'), join(account, 'backgroundland.webp'))
}

async function walkthroughPictures() {
  // Each drawing is made twice, with its own `Interface` each time: `false` for the plain name,
  // `true` for the one ending in `_darkmode`.
  for (const [name, draw] of Object.entries({
    ic_1: sections,
    ic_2: minutes,
    ic_3: clubCard,
    ic_4: topics,
  })) {
    await saveWebp(await draw(new Interface(false)), join(tour, `${name}.webp`))
    await saveWebp(await draw(new Interface(true)), join(tour, `${name}_darkmode.webp`))
    await saveSmaller(join(tour, `${name}.webp`))
    await saveSmaller(join(tour, `${name}_darkmode.webp`))
  }
}

/** White and cream on the paper's blue, so the same ones do for light and dark. */
async function playlistPictures() {
  // The dots belong to the names: the first file is `imageplaylistonb.1.webp`.
  for (const [name, draw] of Object.entries({
    'imageplaylistonb.1': handsFree,
    'imageplaylistonb.2': adding,
    'imageplaylistonb.3': anywhere,
    imageunsavedaudiofiles: nothingKept,
  }))
    await saveWebp(await draw(new Interface(false)), join(tour, `${name}.webp`))
}

async function pictureTopics() {
  // A topic's key becomes two file names, such as `bogota.webp` by day and `bogota_dark.webp` by
  // night, so renaming a key renames both.
  for (const [name, picture] of Object.entries(topicPictures)) {
    await saveWebp(drawTopicPicture(picture, 'day'), join(topicFolder, `${name}.webp`))
    await saveWebp(drawTopicPicture(picture, 'night'), join(topicFolder, `${name}_dark.webp`))
  }
}

/** What the club is good for, shown to whoever joins. */
async function clubPictures() {
  // `as const` at the end of the table keeps the scene names as literal types; without it they
  // would widen to `string`.
  for (const [name, picture] of Object.entries({
    marcas: { scene: 'shop-front', variant: 4 },
    gastronomia: { scene: 'set-table', variant: 8 },
    entretenimiento: { scene: 'cinema' },
    ropa: { scene: 'clothes-rack', variant: 1 },
    turismo: { scene: 'island-beach' },
  } as const))
    await saveWebp(drawPicture(picture, 880, 440), join(club, `${name}.webp`))
}

async function electionPictures() {
  // The name is the ballot number, so candidate 7 is saved as `7.webp`.
  for (const { name, drawing } of candidatePortraits)
    await saveWebp(drawing, join(candidates, `${name}.webp`))
}

/**
 * PNG loses nothing, so the highest compression level costs time and not looks. Unlike `saveWebp`,
 * this sets no limit on the weight.
 */
const savePng = (svg: string, file: string) =>
  sharp(Buffer.from(svg)).png({ compressionLevel: 9 }).toFile(file)

async function brandPictures() {
  await Promise.all([
    savePng(appIcon(1024), join(brand, 'icon.png')),
    savePng(layeredIcon(1024), join(brand, 'adaptive-icon.png')),
    savePng(iconGround(1024), join(brand, 'adaptive-icon-ground.png')),
    // Four times the width at which it is shown.
    savePng(launchPicture(440, '#000000'), join(brand, 'launch-light.png')),
    savePng(launchPicture(440, '#FFFFFF'), join(brand, 'launch-dark.png')),
    savePng(notificationIcon, join(brand, 'notification-icon.png')),
    savePng(notificationIcon, join(listening, 'ic_stat_onesignal_default.png')),
    savePng(appIcon(180), join(site, 'apple-touch-icon.png')),
    savePng(appIcon(192), join(site, 'icon-192.png')),
    savePng(maskableIcon(512), join(site, 'icon-512.png')),
    writeFile(join(site, 'favicon.svg'), `${favicon}\n`),
  ])
}

async function drawAll() {
  // The folders must stand before any group starts, since the savers do not make them. With
  // `recursive`, a folder that already exists is no error.
  const folders = [tour, topicFolder, account, club, candidates, brand]
  await Promise.all(folders.map((folder) => mkdir(folder, { recursive: true })))
  // One failure rejects the whole, for instance when `saveWebp` finds a picture still too heavy at
  // quality 42, its last try. Files written by then stay on disk.
  await Promise.all([
    tourPictures(),
    accountPictures(),
    walkthroughPictures(),
    playlistPictures(),
    pictureTopics(),
    clubPictures(),
    electionPictures(),
    brandPictures(),
  ])
}

void drawAll()
