#version 330

// Draws what has no look of its own: nearly everything.

in vec3 at;
in vec4 color;

uniform sampler2D page;
uniform vec4 shade; // lies over everything

out vec4 result;

void main()
{
    result = texture(page, at.xy) * color;
    result.rgb = result.rgb * (1.0 - shade.a) + shade.rgb * result.a;
}
