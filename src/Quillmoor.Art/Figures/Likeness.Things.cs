using static Quillmoor.Art.Meshes.MeshKit;

namespace Quillmoor.Art.Figures;

/// <summary>What the things of portraits are put together from.</summary>
internal partial class Likeness
{
    /// <summary>One half of an axe's head: forged iron, and a ground edge that curves.</summary>
    public void Bit(float at, int side, uint color)
    {
        const int Rows = 12, Columns = 12;
        const float Ground = .68f;
        foreach (int face in Sides)
        {
            Part(0, Ground, Palette.Dark(color, .26f), Palette.Dark(color, .08f));
            Part(Ground, 1, Palette.Light(color, .3f), Palette.Light(color, .5f));

            void Part(float from, float to, uint near, uint far) => Cloth(Steel, Rows + 1, Columns, null, (row, column) =>
            {
                // seen from its face, columns run to the right
                float across = (float)column / Columns, along = row * 2f / Rows - 1;
                float part = side * face > 0 ? float.Lerp(from, to, across) : float.Lerp(to, from, across);
                float high = .062f + .125f * part * part, bulge = .05f * part * part * (1 - along * along);
                float thick = part < Ground ? .034f - .012f * part : .026f * (1 - part) / (1 - Ground);
                return (new(face * thick, side * (.02f + .17f * part + bulge), at + along * high),
                    Palette.Mix(near, far, (part - from) / (to - from)));
            });
        }
    }

    public void Longbow(float half, uint wood, uint grip)
    {
        const int Steps = 24;
        float bulge = -.24f;
        // its string is in front of hair and sleeves, not in them
        using Scope scope = Within(Matrix4x4.CreateRotationZ(.5f));
        for (int i = 0; i < Steps; i++)
        {
            (Vector3 from, Vector3 to) = (At(i), At(i + 1));
            float near = MathF.Abs(i + .5f - Steps / 2f) / Steps * 2;
            Rod(Bone.Main, from, to, .026f - .014f * near, .026f - .014f * near, near < .2f ? Palette.Leather : near > .86f ? grip : wood, 10);
        }

        Rod(Bone.Main, At(0), At(Steps), .005f, .005f, Palette.Paper, 6);
        foreach (int end in Sides) Rod(Bone.Main.Glossy, new(0, 0, end * half * .2f), new(0, 0, end * half * .24f), .031f, .031f, grip, 12);

        // the ends turn away from the archer
        Vector3 At(int i)
        {
            float along = i * 2f / Steps - 1, square = along * along;
            return new(0, bulge * (square - .35f * square * square * square), along * half);
        }
    }
}
