#version 330

// Draws all surfaces that have a look. Colours are multiplied by their cover.

in vec3 at;
in vec4 color;

uniform sampler2D page;
uniform sampler2D looks; // a row for every look that is in use
uniform vec2 window;
uniform vec4 shade; // lies over everything

out vec4 result;

const vec3 mist = vec3(0.23, 0.42, 0.55);
const vec3 ember = vec3(1.0, 0.55, 0.2);
const vec3 char = vec3(0.11, 0.08, 0.1);

vec4 edge; // beyond it lie other pictures
vec2 stepX, stepY; // what a pixel of the window is in the page

vec4 sampleAt(vec2 place)
{
    bool isInside = all(greaterThanEqual(place, edge.xy)) && all(lessThanEqual(place, edge.zw));
    return isInside ? textureGrad(page, place, stepX, stepY) : vec4(0.0);
}

// One of some places around a pixel.
vec4 around(vec2 place, float radius, int i, int count)
{
    float angle = 6.2832 * float(i) / float(count);
    float pixels = radius * window.y / 1080.0;
    return sampleAt(place + (stepX * cos(angle) + stepY * sin(angle)) * pixels);
}

// Where the processor draws, a branch that is not taken costs as much as one that is. A loop without rounds costs nothing:
// this is why the next two count to nothing when they are not needed.

vec4 blurred(vec2 place, float radius)
{
    int count = radius > 0.0 ? 8 : 0;
    vec4 sum = sampleAt(place);
    for (int i = 0; i < count; i++) sum += around(place, radius, i, count) + 1.5 * around(place, radius * 0.5, i, count);
    return sum / (1.0 + 2.5 * float(count));
}

// 1 at the picture's edge, fading outwards.
float rim(vec2 place, float strength)
{
    int count = strength > 0.0 ? 12 : 0;
    float near = 0.0, far = 0.0;
    for (int i = 0; i < count; i++)
    {
        near = max(near, around(place, 3.0, i, count).a);
        far += around(place, 6.5, i, count).a;
    }
    return max(near, min(1.0, far / 6.0) * 0.6) * strength;
}

float chance(vec2 cell) { return fract(sin(dot(cell, vec2(12.9898, 78.233))) * 43758.5453); }

float grain(vec2 place)
{
    vec2 cell = floor(place), f = smoothstep(0.0, 1.0, fract(place));
    return mix(mix(chance(cell), chance(cell + vec2(1, 0)), f.x), mix(chance(cell + vec2(0, 1)), chance(cell + vec2(1, 1)), f.x), f.y);
}

// Paper burns from its edges to the middle.
vec4 burnt(vec4 surface, vec2 place, float amount)
{
    vec2 size = (edge.zw - edge.xy) * vec2(textureSize(page, 0));
    vec2 inside = (place - edge.xy) / (edge.zw - edge.xy);
    vec2 cells = inside * size / max(size.x, size.y) * 7.0;
    float hold = grain(cells) * 0.45 + grain(cells * 2.7) * 0.2 + 0.35 * (1.0 - 2.0 * max(abs(inside.x - 0.5), abs(inside.y - 0.5)));
    float left = hold - amount * 1.1 + 0.08;
    float glow = smoothstep(0.1, 0.02, left);
    surface.rgb = mix(surface.rgb, mix(char, ember, smoothstep(0.06, 0.0, left)) * surface.a, glow);
    return surface * smoothstep(-0.015, 0.005, left);
}

void main()
{
    int row = int(at.z + 0.5) - 1;
    vec4 flash = texelFetch(looks, ivec2(0, row), 0);
    vec4 outline = texelFetch(looks, ivec2(1, row), 0);
    vec4 amounts = texelFetch(looks, ivec2(2, row), 0); // dissolve, fog, blur, print
    edge = texelFetch(looks, ivec2(3, row), 0);
    stepX = dFdx(at.xy);
    stepY = dFdy(at.xy);

    vec4 surface = blurred(at.xy, amounts.z * 8.0);
    if (amounts.w > 0.0) surface = vec4(min(1.0, 1.4 * (surface.a - dot(surface.rgb, vec3(0.2126, 0.7152, 0.0722)))));
    surface.rgb = mix(surface.rgb, flash.rgb * surface.a, flash.a);
    surface.rgb = mix(surface.rgb, mist * surface.a, amounts.y * 0.6);
    surface *= 1.0 - 0.25 * amounts.y;
    if (amounts.x > 0.0) surface = burnt(surface, at.xy, amounts.x);
    surface += vec4(outline.rgb, 1.0) * rim(at.xy, outline.a) * (1.0 - surface.a) * (1.0 - amounts.x);
    result = surface * color;
    result.rgb = result.rgb * (1.0 - shade.a) + shade.rgb * result.a;
}
