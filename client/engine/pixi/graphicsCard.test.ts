/*
 * Runs `usesWebGl` on made-up device names, with a stubbed `document` whose canvas hands out a
 * minimal WebGL context.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { usesWebGl } from './graphicsCard.ts';

// PixiJS loads in a browser only.
vi.mock('pixi.js', () => ({ isWebGLSupported: () => true }));

const NVIDIA = 'ANGLE (NVIDIA, NVIDIA GeForce RTX 3060 Direct3D11 vs_5_0 ps_5_0, D3D11)';
const SWIFT_SHADER =
  'ANGLE (Google, Vulkan 1.3.0 (SwiftShader Device (Subzero) (0x0000C0DE)), SwiftShader driver)';
const BASIC_RENDER = 'ANGLE (Microsoft, Microsoft Basic Render Driver Direct3D11 vs_5_0 ps_5_0, D3D11)';

// The last two rows show that a setting outranks the device: "webgl" accepts even a software
// renderer, and "canvas" refuses a real card.
test.each([
  ['', NVIDIA, true],
  ['', SWIFT_SHADER, false],
  ['', BASIC_RENDER, false],
  ['', 'llvmpipe (LLVM 15.0.6, 256 bits)', false],
  ['', 'softpipe', false],
  ['', 'Software Rasterizer', false],
  ['', 'Apple Software Renderer', false],
  ['webgl', SWIFT_SHADER, true],
  ['canvas', NVIDIA, false],
])('with the setting "%s" and the device %s, WebGL is taken: %s', (renderer, device, isTaken) => {
  // Registered before the stub is set, so that a failed expectation cannot leak it into the next
  // row.
  onTestFinished(() => void vi.unstubAllGlobals());
  const extensions: Record<string, object> = {
    WEBGL_debug_renderer_info: { UNMASKED_RENDERER_WEBGL: device },
  };
  // `getParameter` echoes its argument, so the device name stored as the extension's constant
  // comes back as the answer.
  const gl = { getExtension: (name: string) => extensions[name], getParameter: (name: string) => name };
  vi.stubGlobal('document', { createElement: () => ({ getContext: () => gl }) });
  expect(usesWebGl(renderer)).toBe(isTaken);
});
