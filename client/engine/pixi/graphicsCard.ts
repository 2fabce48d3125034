import { isWebGLSupported } from 'pixi.js';

/** What WebGL's device is called when the browser computes the pixels on the processor. */
const SOFTWARE = /SwiftShader|llvmpipe|softpipe|Basic Render|Software/i;

function deviceName(): string {
  const gl = document.createElement('canvas').getContext('webgl');
  // Without the extension, the plain name is the true one.
  const name = gl?.getParameter(
    gl.getExtension('WEBGL_debug_renderer_info')?.UNMASKED_RENDERER_WEBGL ?? gl.RENDERER,
  );
  gl?.getExtension('WEBGL_lose_context')?.loseContext();
  return String(name);
}

/** Whether to draw with WebGL: where a graphics card does it, unless the setting `renderer` names one way. */
export const usesWebGl = (renderer?: string): boolean =>
  renderer !== 'canvas' && isWebGLSupported() && (renderer === 'webgl' || !SOFTWARE.test(deviceName()));
