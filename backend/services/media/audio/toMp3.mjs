import { buffer } from 'node:stream/consumers'
import { createMp3Encoder } from 'wasm-media-encoders'

/** `node toMp3.mjs`: a spoken WAV file goes in, an MP3 file of a tenth of its size comes out. */
const sound = await buffer(process.stdin)
const sampleRate = sound.readUInt32LE(24)
const start = sound.indexOf('data', 12, 'latin1') + 8
const samples = Float32Array.from(
  { length: Math.floor((sound.length - start) / 2) },
  (_, index) => sound.readInt16LE(start + 2 * index) / 0x8000,
)

const encoder = await createMp3Encoder()
// The same number of bytes for each second, so that a player knows how long it is and where each second lies.
encoder.configure({ sampleRate, channels: 1, bitrate: 40 })
const step = sampleRate * 10
for (let from = 0; from < samples.length; from += step) {
  process.stdout.write(Buffer.from(encoder.encode([samples.subarray(from, from + step)])))
}
process.stdout.write(Buffer.from(encoder.finalize()))
