/*
 * Holds the GLSL sources that ShaderProgram compiles in pairs. The outputs of a vertex shader must
 * match the inputs of its fragment shader by name and type, and the C# code sets uniforms by their
 * names, so a renaming has to be made on all sides. BodyVertex and OutlineVertex both begin with
 * Posed, while FullScreenVertex serves the passes of PostProcessor. CopyFragment is paired with
 * FullScreenVertex there and with QuadVertex in QuadPainter.
 */
namespace Hearth.Desktop;

internal static class Shaders
{
    /// <summary>
    /// Each bone takes three vectors, so 64 of them fill the 192 of the bones array in Posed;
    /// change both together.
    /// </summary>
    public const int MostBones = 64;

    /// <summary>
    /// Poses the corner and darkens it near the floor: up to .05 below the floor the shade is full,
    /// from .75 above it there is none, and at .35 the factor is halfway, (.86, .83, .89). The
    /// second value of part travels on in facing.w. Below 1.5 it scales the gloss in BodyFragment;
    /// from 1.5 on the colour is brightened by 1.15 here and skips the lighting there.
    /// </summary>
    public const string BodyVertex = Posed + """
        uniform float floorHeight;
        out vec4 facing;
        out vec3 albedo;

        void main() {
            vec3 place, way;
            pose(place, way);
            facing = vec4(way, part.y);
            vec3 feet = mix(vec3(.72, .66, .78), vec3(1.), smoothstep(-.05, .75, place.y - floorHeight));   // they stand in the floor's shade
            albedo = color.rgb * (part.y < 1.5 ? feet : vec3(1.15));
            gl_Position = toClip * vec4(place, 1.);
        }
        """;

    /// <summary>A body is small beside its distance, so one direction to the eye serves all of it.</summary>
    public const string BodyFragment = """
        #version 330
        in vec4 facing;   // and the finish
        in vec3 albedo;
        uniform vec3 toEye;
        uniform vec3 toLight;
        uniform vec3 between;
        uniform vec3 light;
        uniform vec3 rim;
        uniform float rimFrom;
        uniform vec3 tint;
        uniform vec4 glaze;
        uniform vec4 flash;
        out vec4 pixel;

        float ramp(float from, float to, float x) {
            float t = clamp((x - from) * (1. / (to - from)), 0., 1.);
            return t * t * (3. - 2. * t);
        }

        void main() {
            vec3 n = normalize(facing.xyz);
            float edge = 1. - dot(n, toEye), shine = max(dot(n, between), 0.), spot = shine * shine * shine;
            spot *= spot;
            spot *= spot;
            vec3 c = albedo * mix(vec3(.60, .47, .66), vec3(1.07, 1.04, .98), ramp(-.4, .32, dot(n, toLight)));   // plum shade, butter light
            c += facing.w * (spot * spot * .75 + ramp(.55, .8, shine) * .12);
            c *= 1. - vec3(.50, .64, .48) * .55 * ramp(.62, .95, edge);
            c += rim * (ramp(rimFrom, .9, edge) * ramp(-.2, .7, n.y + .35 * n.x));
            c = facing.w < 1.5 ? c * light : albedo;
            float pale = dot(c, vec3(.3, .5, .2));
            vec3 hue = c - pale, coat = glaze.rgb - dot(glaze.rgb, vec3(.3, .5, .2));
            float against = max(0., -dot(hue, coat) / (length(hue) * length(coat) + .01));
            // Dark cloth stays dark, light cloth takes little, and so does cloth of the opposite colour: both together would be grey.
            c = mix(c, glaze.rgb * (pale + .15), glaze.a * (1.2 - .8 * min(pale, 1.)) * (1. - .75 * against));
            pixel = vec4(c * tint + flash.rgb, flash.a);
        }
        """;

    /// <summary>
    /// Swells the body along its normals by width; the tiny upward vector keeps normalize from
    /// dividing by zero. Then only the depth is changed: behind.z / behind.w is multiplied by the
    /// corner's own w, so that the later division yields the depth of the point behind while the
    /// place on the screen stays. With away.y at -.5, a corner .1 above the floor is pushed back by
    /// .1 * .75 / .5 - .02 = .13, and one at .4 would get .58 but is held to .35.
    /// </summary>
    public const string OutlineVertex = Posed + """
        uniform float width;
        uniform float floorHeight;

        void main() {
            vec3 place, way;
            pose(place, way);
            place += normalize(way + vec3(0., 1e-5, 0.)) * width;
            gl_Position = toClip * vec4(place, 1.);

            // Pushed back so far that only the silhouette shows, but neither into a wall behind the body nor into the floor.
            vec3 away = normalize(vec3(toClip[0].z, toClip[1].z, toClip[2].z));
            float room = (place.y - floorHeight) * .75 / max(-away.y, .1) - .02;
            vec4 behind = toClip * vec4(place + away * clamp(room, -.05, .35), 1.);
            gl_Position.z = behind.z / behind.w * gl_Position.w;
        }
        """;

    /// <summary>
    /// One flat colour; the line's thickness and depth come from OutlineVertex.
    /// </summary>
    public const string OutlineFragment = """
        #version 330
        uniform vec4 ink;
        out vec4 pixel;
        void main() { pixel = ink; }
        """;

    /// <summary>
    /// Passes on a colour already multiplied by its alpha. Brightness touches the colour only: a
    /// vertex colour of .4 at brightness 2 and a tint alpha of .5 gives .8 * .5 = .4, with alpha
    /// .5. At brightness 2 a vertex colour of .5 therefore leaves the texture as it is. Location 2,
    /// the normal in Posed, is left out because nothing here is lit by direction.
    /// </summary>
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

    /// <summary>
    /// Reads no texture, so the caller must put the texel's colour into the tint, as SceneryPainter
    /// does.
    /// </summary>
    public const string UntexturedFragment = """
        #version 330
        in vec4 light;
        out vec4 pixel;
        void main() { pixel = light; }
        """;

    /// <summary>
    /// Discarded pixels write neither colour nor depth, so the nearly empty parts of a texture do
    /// not hide what is drawn behind them later. The test is on the product of the alphas, so a
    /// very faint tint discards everything.
    /// </summary>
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

    /// <summary>
    /// The corners bring only two coordinates, and OpenGL fills in 0 for the third. QuadPainter's
    /// toClip shrinks by three to match a viewport three times as large as the picture: a corner at
    /// the right edge lands at 1/3 in clip space, which is again the picture's edge.
    /// </summary>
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

    /// <summary>
    /// For quads whose tint is white in all four bytes, where multiplying would change nothing.
    /// </summary>
    public const string UntintedFragment = """
        #version 330
        in vec2 uv;
        uniform sampler2D texture0;
        out vec4 pixel;
        void main() { pixel = texture(texture0, uv); }
        """;

    /// <summary>Covers everything with one triangle that needs no corners.</summary>
    public const string FullScreenVertex = """
        #version 330
        out vec2 uv;

        void main() {
            uv = vec2(gl_VertexID & 1, gl_VertexID >> 1) * 2.;
            gl_Position = vec4(uv * 2. - 1., 0., 1.);
        }
        """;

    /// <summary>
    /// Takes thirteen samples along one direction, so a full blur needs one pass across and one
    /// down. The weights fall from .16 in the middle to about .128 one step away and .005 at the
    /// sixth, and dividing by their sum keeps the brightness. The veil is mixed in last: with an
    /// alpha of .38, 62 percent of the blurred colour remains, and with 0 the blur is untouched.
    /// </summary>
    public const string BlurFragment = """
        #version 330
        in vec2 uv;
        uniform sampler2D texture0;
        uniform vec4 direction;
        uniform vec4 veil;
        out vec4 pixel;

        void main() {
            vec4 sum = texture(texture0, uv) * .16;
            float weight = .16;
            for (int i = 1; i <= 6; i++) {
                float part = .14 * exp(-float(i * i) * .09);
                sum += (texture(texture0, uv + direction.xy * float(i)) + texture(texture0, uv - direction.xy * float(i))) * part;
                weight += 2. * part;
            }

            pixel = mix(sum / weight, vec4(veil.rgb, 1.), veil.a);
        }
        """;

    /// <summary>Where light and dark meet in steps, each pixel takes something of its neighbours along the edge.</summary>
    public const string SmoothFragment = """
        #version 330
        uniform sampler2D texture0;
        out vec4 pixel;

        const vec3 weight = vec3(.3, .6, .1);

        void main() {
            ivec2 at = ivec2(gl_FragCoord.xy), before = max(at - 1, 0), after = min(at + 1, textureSize(texture0, 0) - 1);
            vec4 own = texelFetch(texture0, at, 0);
            vec4 left = texelFetch(texture0, ivec2(before.x, at.y), 0), right = texelFetch(texture0, ivec2(after.x, at.y), 0);
            vec4 up = texelFetch(texture0, ivec2(at.x, before.y), 0), down = texelFetch(texture0, ivec2(at.x, after.y), 0);
            float x = dot(right.rgb - left.rgb, weight), y = dot(down.rgb - up.rgb, weight);
            x *= x;
            y *= y;
            float steep = x + y;
            vec4 along = mix(left + right, up + down, x / (steep + .0001));
            pixel = own + (along - 2. * own) * (min(steep * 40., 1.) * .3);
        }
        """;

    /// <summary>
    /// The tint scales alpha as well as colour: all ones make a plain copy, and four equal smaller
    /// values fade a picture whose colour is multiplied by its alpha.
    /// </summary>
    public const string CopyFragment = """
        #version 330
        in vec2 uv;
        uniform sampler2D texture0;
        uniform vec4 tint;
        out vec4 pixel;

        void main() { pixel = texture(texture0, uv) * tint; }
        """;

    /// <summary>
    /// The head of both posed shaders; it has to stand first because #version must precede all
    /// other code. A corner follows a single bone, whose number is rounded from part.x: bone 5
    /// reads vectors 15 to 17, the three rows of its matrix. The 1 added to the place lets the
    /// bone's shift act on it, and the 0 added to the normal keeps the shift out. The normal is not
    /// brought back to length one here, so its users normalize it.
    /// </summary>
    private const string Posed = """
        #version 330
        layout(location = 0) in vec3 at;
        layout(location = 1) in vec2 part;
        layout(location = 2) in vec3 normal;
        layout(location = 3) in vec4 color;
        uniform mat4 toClip;
        uniform vec4 bones[192];

        void pose(out vec3 place, out vec3 way) {
            int bone = int(part.x + .5) * 3;
            mat3x4 rows = mat3x4(bones[bone], bones[bone + 1], bones[bone + 2]);
            place = vec4(at, 1.) * rows;
            way = vec4(normal, 0.) * rows;
        }

        """;
}
