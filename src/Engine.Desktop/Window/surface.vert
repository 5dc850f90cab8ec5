#version 330

layout(location = 0) in vec2 place; // pixels from the lower left corner
layout(location = 1) in vec2 cut;
layout(location = 2) in float look;
layout(location = 3) in vec4 tint;

uniform vec2 window;

out vec3 at; // where in the page, and the look: together they cost no more than one
out vec4 color;

void main()
{
    at = vec3(cut, look);
    color = tint;
    gl_Position = vec4(place / window * 2.0 - 1.0, 0.0, 1.0);
}
