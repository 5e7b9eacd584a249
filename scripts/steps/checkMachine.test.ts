import { expect, test } from 'vitest'
// @ts-expect-error: the scripts are plain JavaScript
import { checkMachine } from './checkMachine.mjs'

const linux = { platform: 'linux', arch: 'x64' }
const mac = { platform: 'darwin', arch: 'arm64' }

test.each([
  [{ version: '20.1.0', env: {}, machine: linux }, undefined],
  [{ version: '18.20.0', env: {}, machine: linux }, /This is Node 18\.20\.0; Kovarelo needs 20\.0/],
  [{ version: '24.3.0', env: { PORT: '0' }, machine: mac }, undefined],
  [{ version: '24.2.9', env: {}, machine: mac }, /needs 24\.3/],
  [{ version: '24.3.0', env: { PORT: 'abc' }, machine: mac }, /PORT is "abc"/],
  [{ version: '24.3.0', env: { PORT: '65536' }, machine: mac }, /PORT is "65536"/],
])('%j: %s', (given, problem) => {
  const check = () => checkMachine(given)
  if (problem) expect(check).toThrow(problem)
  else expect(check).not.toThrow()
})
