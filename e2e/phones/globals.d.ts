type Jest = typeof import('@jest/globals')

declare const jest: Jest['jest']
declare const expect: Jest['expect']
declare const test: Jest['test']
declare const beforeAll: Jest['beforeAll']
declare const beforeEach: Jest['beforeEach']
declare const afterEach: Jest['afterEach']
declare const afterAll: Jest['afterAll']
