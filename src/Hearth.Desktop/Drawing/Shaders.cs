namespace Hearth.Desktop;

internal static class Shaders
{
    public const int MostBones = 64;

    public const string BodyVertex = """
        #version 330
        layout(location = 0) in vec3 at;
        layout(location = 1) in vec2 part;
        layout(location = 2) in vec3 normal;
        layout(location = 3) in vec4 color;
        uniform mat4 toClip;
        uniform vec4 bones[192];
        uniform float outline;
        out vec3 place;
        out vec3 facing;
        out vec3 albedo;
        out float finish;

        void main() {
            int bone = int(part.x + .5) * 3;
            vec4 from = vec4(at, 1.);
            place = vec3(dot(bones[bone], from), dot(bones[bone + 1], from), dot(bones[bone + 2], from));
            facing = vec3(dot(bones[bone].xyz, normal), dot(bones[bone + 1].xyz, normal), dot(bones[bone + 2].xyz, normal));
            albedo = color.rgb;
            finish = part.y;
            if (outline > 0.) place += normalize(facing + vec3(0., 1e-5, 0.)) * outline;
            gl_Position = toClip * vec4(place, 1.);
            if (outline > 0.) gl_Position.z += .004 * gl_Position.w;   // pushed back, so that only the silhouette shows
        }
        """;

    public const string BodyFragment = """
        #version 330
        in vec3 place;
        in vec3 facing;
        in vec3 albedo;
        in float finish;
        uniform vec3 eye;
        uniform vec3 toLight;
        uniform vec3 light;
        uniform vec4 flash;
        uniform vec4 rim;
        uniform vec4 tint;
        uniform float floorHeight;
        uniform float outline;
        out vec4 pixel;

        void main() {
            if (outline > 0.) {
                pixel = vec4(flash.rgb, 1.) * tint.a;
                return;
            }

            vec3 n = normalize(facing), v = normalize(eye - place);
            float lit = smoothstep(.30, .66, dot(n, toLight) * .5 + .5);
            vec3 c = albedo;
            if (finish < 1.5) {
                c *= mix(vec3(.60, .47, .66), vec3(1.07, 1.04, .98), lit);                          // shade leans to plum, light to butter
                c *= mix(vec3(.72, .66, .78), vec3(1.), smoothstep(-.05, .75, place.y - floorHeight));   // feet stand in the floor's shade
                float edge = 1. - max(dot(n, v), 0.), shine = max(dot(n, normalize(v + toLight)), 0.);
                c += finish * (pow(shine, 24.) * .75 + smoothstep(.55, .8, shine) * .12);
                c = mix(c, c * vec3(.50, .36, .52), smoothstep(.62, .95, edge) * .55);
                c += rim.rgb * rim.a * smoothstep(.45, .9, edge) * smoothstep(-.2, .7, n.y + .35 * n.x);
                c *= light;
            } else c *= 1.15;
            pixel = vec4(mix(c * tint.rgb, flash.rgb, flash.a), 1.) * tint.a;
        }
        """;

    public const string SceneryVertex = """
        #version 330
        layout(location = 0) in vec3 at;
        layout(location = 1) in vec2 coordinate;
        layout(location = 3) in vec4 color;
        uniform mat4 toClip;
        uniform vec4 tint;
        uniform float brightness;
        out vec2 uv;
        out vec4 light;

        void main() {
            uv = coordinate;
            light = vec4(color.rgb * tint.rgb * brightness, 1.) * (color.a * tint.a);
            gl_Position = toClip * vec4(at, 1.);
        }
        """;

    /// <summary>Since it never discards, what lies behind something else is not shaded at all.</summary>
    public const string SolidFragment = """
        #version 330
        in vec2 uv;
        in vec4 light;
        uniform sampler2D texture0;
        out vec4 pixel;
        void main() { pixel = texture(texture0, uv) * light; }
        """;

    public const string SeeThroughFragment = """
        #version 330
        in vec2 uv;
        in vec4 light;
        uniform sampler2D texture0;
        out vec4 pixel;

        void main() {
            pixel = texture(texture0, uv) * light;
            if (pixel.a < .02) discard;
        }
        """;

    public const string QuadVertex = """
        #version 330
        layout(location = 0) in vec3 at;
        layout(location = 1) in vec2 coordinate;
        layout(location = 2) in vec4 color;
        uniform mat4 toClip;
        out vec2 uv;
        out vec4 tint;

        void main() {
            uv = coordinate;
            tint = color;
            gl_Position = toClip * vec4(at, 1.);
        }
        """;

    /// <summary>The clamp keeps it from the fast way of Mesa's software renderer, which takes the tint from the wrong input in version 22.</summary>
    public const string QuadFragment = """
        #version 330
        in vec2 uv;
        in vec4 tint;
        uniform sampler2D texture0;
        out vec4 pixel;

        void main() { pixel = texture(texture0, uv) * min(tint, vec4(1.)); }
        """;

    public const string UntintedFragment = """
        #version 330
        in vec2 uv;
        uniform sampler2D texture0;
        out vec4 pixel;
        void main() { pixel = texture(texture0, uv); }
        """;

    /// <summary>Covers everything with one triangle that needs no corners.</summary>
    public const string WholeVertex = """
        #version 330
        out vec2 uv;

        void main() {
            uv = vec2(gl_VertexID & 1, gl_VertexID >> 1) * 2.;
            gl_Position = vec4(uv * 2. - 1., 0., 1.);
        }
        """;

    public const string BlurFragment = """
        #version 330
        in vec2 uv;
        uniform sampler2D texture0;
        uniform vec4 way;
        uniform vec4 veil;
        out vec4 pixel;

        void main() {
            vec4 sum = texture(texture0, uv) * .16;
            float weight = .16;
            for (int i = 1; i <= 6; i++) {
                float part = .14 * exp(-float(i * i) * .09);
                sum += (texture(texture0, uv + way.xy * float(i)) + texture(texture0, uv - way.xy * float(i))) * part;
                weight += 2. * part;
            }

            pixel = mix(sum / weight, vec4(veil.rgb, 1.), veil.a);
        }
        """;

    public const string CopyFragment = """
        #version 330
        in vec2 uv;
        uniform sampler2D texture0;
        uniform vec4 tint;
        out vec4 pixel;

        void main() { pixel = texture(texture0, uv) * tint; }
        """;
}
