import { Problem } from './run.mjs'

/** Says at once, in a sentence, what would otherwise end in a tool's stack trace minutes later. */
export function checkMachine({ version = process.versions.node, env = process.env, machine = process } = {}) {
  // On Linux the project brings the Node that its tools run with; the machine's own only starts them.
  const bringsNode = machine.platform === 'linux' && machine.arch === 'x64'
  const [wantedMajor, wantedMinor] = bringsNode ? [20, 0] : [24, 3]
  const [major, minor] = version.split('.').map(Number)
  if (major < wantedMajor || (major === wantedMajor && minor < wantedMinor)) {
    throw new Problem(
      `This is Node ${version}; Kovarelo needs ${wantedMajor}.${wantedMinor} or newer: https://nodejs.org`,
    )
  }
  const { PORT = '' } = env
  if (PORT !== '' && !(/^\d+$/.test(PORT) && Number(PORT) < 65_536)) {
    throw new Problem(`PORT is "${PORT}", which is no port. Choose a number: PORT=8090 npm start`)
  }
}
