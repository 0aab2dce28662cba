using System.Text;
using Raylib_cs;

namespace Hearth.Desktop;

/// <summary>A compiled shader.</summary>
internal sealed unsafe class ShaderProgram
{
    private readonly uint id;

    public ShaderProgram(string vertex, string fragment)
    {
        fixed (byte* first = Encoding.ASCII.GetBytes(vertex + '\0'), second = Encoding.ASCII.GetBytes(fragment + '\0'))
            id = Rlgl.LoadShaderCode((sbyte*)first, (sbyte*)second);
    }

    public int this[string uniform]
    {
        get
        {
            fixed (byte* name = Encoding.ASCII.GetBytes(uniform + '\0')) return Rlgl.GetLocationUniform(id, (sbyte*)name);
        }
    }

    public void Use() => Rlgl.EnableShader(id);
}
