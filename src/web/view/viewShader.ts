import { GlProgram, getBatchSamplersUniformGroup, Shader } from 'pixi.js';

const vertex = `#version 300 es
  in vec2 aPosition;
  in vec2 aUV;
  in vec4 aColor;
  in vec2 aTextureIdAndRound;

  uniform mat3 uProjectionMatrix;
  uniform mat3 uWorldTransformMatrix;
  uniform vec4 uWorldColorAlpha;

  out vec2 place;
  out vec4 color;
  flat out float sheet;
  flat out float grey;
  flat out float glow;
  flat out float white;

  void main() {
    gl_Position = vec4((uProjectionMatrix * uWorldTransformMatrix * vec3(aPosition, 1.0)).xy, 0.0, 1.0);
    place = aUV;
    color = vec4(aColor.rgb * aColor.a, aColor.a) * uWorldColorAlpha;
    grey = mod(aTextureIdAndRound.x, 2.0);
    glow = mod(floor(aTextureIdAndRound.x / 2.0), 2.0);
    white = floor(aTextureIdAndRound.x / 4.0);
    sheet = aTextureIdAndRound.y;
  }
`;

/**
 * Colours are multiplied by alpha, so a quad that writes none adds its light. What is grey fades into the night: no black, a breath of
 * blue. What is white keeps its ink, or nobody would know who it was.
 */
const fragment = (sheets: number) => `#version 300 es
  in vec2 place;
  in vec4 color;
  flat in float sheet;
  flat in float grey;
  flat in float glow;
  flat in float white;

  uniform sampler2D uTextures[${sheets}];
  out vec4 pixel;

  void main() {
    ${Array.from({ length: sheets }, (_, i) => `if (sheet < ${i}.5) pixel = texture(uTextures[${i}], place);`).join('\n    else ')}
    pixel *= color;
    float light = dot(pixel.rgb, vec3(0.3, 0.59, 0.11));
    pixel.rgb = mix(pixel.rgb, (0.76 * light + 0.13 * pixel.a) * vec3(0.9, 0.88, 1.04), grey);
    pixel.rgb = mix(pixel.rgb, pixel.a * vec3(1.0, 0.97, 0.9), white * clamp(10.0 * light - pixel.a, 0.0, 1.0));
    pixel.a *= 1.0 - glow;
  }
`;

let made: { sheets: number; shader: Shader } | null = null;

/** The one program that draws the game. `sheets`: how many the device can look at in one go. */
export function viewShader(sheets: number): Shader {
  if (made?.sheets === sheets) return made.shader;
  const glProgram = GlProgram.from({ name: 'view', vertex, fragment: fragment(sheets) });
  const shader = new Shader({ glProgram, resources: { batchSamplers: getBatchSamplersUniformGroup(sheets) } });
  made = { sheets, shader };
  return shader;
}
