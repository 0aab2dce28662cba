/*
 * Compiles a pair of shaders and finds their uniforms by name, asking the driver only once for
 * each name. Use comes before setting uniforms, which go to the program in use.
 */
using System.Text;
using Raylib_cs;

namespace Hearth.Desktop;

/// <summary>A compiled shader.</summary>
internal sealed unsafe class ShaderProgram
{
    private readonly uint id;
    private readonly Dictionary<string, int> places = [];

    public ShaderProgram(string vertex, string fragment)
    {
        // The driver reads up to a zero byte, so one is appended.
        fixed (byte* first = Encoding.ASCII.GetBytes(vertex + '\0'), second = Encoding.ASCII.GetBytes(fragment + '\0'))
            id = Rlgl.LoadShaderCode((sbyte*)first, (sbyte*)second);
    }

    public int this[string uniform]
    {
        get
        {
            if (places.TryGetValue(uniform, out int known)) return known;
            fixed (byte* name = Encoding.ASCII.GetBytes(uniform + '\0')) return places[uniform] = Rlgl.GetLocationUniform(id, (sbyte*)name);
        }
    }

    public void Use() => Rlgl.EnableShader(id);
}
