namespace Quillmoor.Art.Figures;

/// <summary>What the beards of portraits are put together from. They leave the mouth free to act.</summary>
internal partial class Likeness
{
    /// <summary>A beard from ear to ear whose locks run together.</summary>
    /// <param name="low">Where its longest lock ends.</param>
    /// <param name="wide">How far apart the outermost ones end.</param>
    /// <param name="fork">How far the two in the middle end from it.</param>
    public void Chin(Piece it, float low, float wide, float fork = 0)
    {
        uint color = BeardColor(it), light = Palette.Light(color, .12f);
        Felt(Whiskers, -88, 88, _ => -88, BeardLine, (yaw, part) =>
            .06f * MathF.Min(1, (1 - part) * 5) * MathF.Min(1, (90 - MathF.Abs(yaw)) / 20) - .002f, color, color);
        for (int i = 4; i >= 0; i--)
            foreach (int side in Sides)
            {
                if (i == 0 && (side < 0 || fork > 0)) continue;
                float yaw = i * 18 * side, top = BeardLine(yaw) + 3, end = float.Lerp(low, .84f, i * i / 20f);
                Tress(Whiskers, i == 0 ? .09f : .1f, .055f, i % 2 == 0 ? light : color, OnHead(yaw, top, .004f), OnHead(yaw * .98f, top - 17, .08f),
                    new(side * (wide * i / 4 + (i == 1 ? fork : 0)), end, .3f - .025f * i));
            }
    }

    /// <summary>Where a beard begins: under the mouth, up beside it and to the ears.</summary>
    private static float BeardLine(float yaw)
    {
        float side = MathF.Abs(yaw), cheek = MathF.Max(0, (side - 30) / 56);
        return side < 30 ? float.Lerp(-36, -26, Curves.Smooth(Math.Clamp((side - 12) / 18, 0, 1))) : float.Lerp(-26, 2, cheek * cheek * cheek);
    }

    /// <summary>A moustache of two locks that part under the nose and end beside the mouth.</summary>
    public void Lip(Piece it, float yaw, float pitch, float wide = .034f)
    {
        foreach (int side in Sides)
            Tress(Whiskers, wide, wide * .9f, Palette.Light(BeardColor(it), .14f), OnHead(-2 * side, -16.5f, .02f),
                OnHead(yaw * .4f * side, -18.5f, .042f), OnHead(yaw * .8f * side, -21, .036f), OnHead(yaw * side, pitch, .03f));
    }
}
