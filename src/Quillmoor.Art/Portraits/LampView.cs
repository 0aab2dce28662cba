using System.Runtime.CompilerServices;

namespace Quillmoor.Art.Portraits;

/// <summary>The sitter as the lamp sees him: whatever it doesn't see lies in a shadow.</summary>
internal sealed class LampView : IDisposable
{
    private const int Size = 720;

    /// <summary>In samples of the lamp's view, in front of a place: round things throw no shadows on themselves.</summary>
    private const float Slack = 3, Lift = 7;

    private readonly Matrix4x4 toLamp;
    private readonly NearestFaces seen;
    private readonly float lift;

    /// <param name="toLight">In the picture, with y down.</param>
    public LampView(Sitter sitter, Vector3 toLight, int width, int height)
    {
        Vector3 right = Vector3.Normalize(Vector3.Cross(toLight, Vector3.UnitY)), down = Vector3.Cross(toLight, right);
        if (down.Y < 0) (right, down) = (-right, -down);
        float scale = Size / (MathF.Max(width, height));
        Vector3 middle = new(width / 2f, height * .55f, 0);
        Matrix4x4 turn = new(right.X, down.X, toLight.X, 0, right.Y, down.Y, toLight.Y, 0, right.Z, down.Z, toLight.Z, 0, 0, 0, 0, 1);
        toLamp = Matrix4x4.CreateTranslation(-middle) * turn * Matrix4x4.CreateScale(scale) * Matrix4x4.CreateTranslation(Size / 2f, Size / 2f, 0);
        lift = Lift / scale;
        seen = new(Size, Size, [.. sitter.Places.Select(place => Vector3.Transform(place, toLamp))], sitter.Indices);
    }

    /// <summary>1 in the light, 0 in a shadow.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public float At(Vector3 place, Vector3 normal)
    {
        Vector3 at = Vector3.Transform(place + normal * lift, toLamp) - new Vector3(.5f, .5f, 0);
        (int x, int y) = ((int)at.X, (int)at.Y);
        if (x < 1 || y < 1 || x >= Size - 2 || y >= Size - 2) return 1;
        int lit = IsLit(-1, -1) + IsLit(2, -1) + IsLit(-1, 2) + IsLit(2, 2);
        if (lit is 0 or 4) return lit / 4;

        (float u, float v) = (at.X - x, at.Y - y);
        // a tent over 3 by 3 steps
        float sum = 0;
        for (int row = -1; row <= 2; row++)
            for (int column = -1; column <= 2; column++)
            {
                float part = MathF.Max(0, 1 - MathF.Abs(column - u) / 2) * MathF.Max(0, 1 - MathF.Abs(row - v) / 2);
                sum += part * IsLit(column, row);
            }

        return sum / 4;

        int IsLit(int column, int row) => seen.Depths[(y + row) * Size + x + column] < at.Z + Slack ? 1 : 0;
    }

    public void Dispose() => seen.Dispose();
}
