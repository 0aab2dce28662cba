/*
 * Paints the game's name on a wooden board that hangs from ropes, with a quill on its upper edge
 * and two small pictures at its lower corners. Paint works from back to front, so the order of its
 * calls decides what covers what. Letters measures the whole name before it paints, to centre it
 * on Middle.
 */
namespace Quillmoor.Art.Title;

/// <summary>The name of the game on a board that hangs from two ropes.</summary>
internal static class Logo
{
    private const string Name = "QUILLMOOR";
    private const float Middle = 400, Letter = 92;

    public static void Paint(Brush brush)
    {
        // Painted before the board, which then covers the lower ends.
        foreach (float x in (float[])[Middle - 206, Middle + 206]) brush.Rope(x, -10, 104);
        brush.Wood(Middle - 296, 92, 592, 156, 46);
        brush.Line(Middle - 283, 105, 566, 130, 34, 0xFFDFA0, 3, .6f);
        foreach (float x in (float[])[Middle - 268, Middle + 268]) foreach (float y in (float[])[118, 222]) brush.Stud(x, y, 8);
        Quill(brush);
        Letters(brush);
        IconPictures.Draw(brush, "lantern", SKRect.Create(Middle - 268, 236, 66, 80));
        IconPictures.Draw(brush, "mug", SKRect.Create(Middle + 204, 232, 62, 62));
    }

    /// <summary>It has just been put down on the board's edge, with a drop of ink at its nib.</summary>
    private static void Quill(Brush brush)
    {
        using Brush.Scope place = brush.At(Middle - 150, 98, .84f, -8.5f);
        using Relief quill = new(1.5f);
        quill.Add(Palette.Bone, "M0 1Q40 -9 110 -12L330 -30L332 -25L112 -4Q50 2 0 1Z");
        quill.Add(0xFFF3E4, "M92 -10Q112 -28 150 -34L158 -28L164 -37Q206 -46 236 -47L242 -40L249 -48Q304 -52 352 -38Q336 -30 320 -27L112 -7Z");
        quill.Add(0xE3B4DC, "M98 -5Q120 10 158 10L163 3L171 10Q210 10 240 3L242 -5L252 0Q310 -14 352 -38Q330 -30 320 -28L112 -8Z");
        quill.Add(Palette.Ink, "M-2 2Q14 -6 30 -7L26 2Q10 4 -2 2Z");
        quill.Draw(brush.Canvas, 2);
    }

    /// <summary>The letters stand on an arc and take turns in colour.</summary>
    private static void Letters(Brush brush)
    {
        // Each letter brings one gap and the last is taken off again: nine letters have eight
        // gaps, 24 in all.
        float spread = 3, width = Name.Sum(letter => Lettering.Measure(letter.ToString(), Letter) + spread) - spread;
        // A layer is finished for the whole name before the next begins; letter by letter, the
        // wide ink stroke of one would cover the face of its neighbour.
        for (int layer = 0; layer < 3; layer++)
        {
            float x = Middle - width / 2;
            for (int i = 0; i < Name.Length; i++)
            {
                // The side grows with the distance from the middle: 210 to the left gives -.75, so
                // that letter stands 11.25 lower and is turned by -6 degrees.
                float wide = Lettering.Measure(Name[i].ToString(), Letter), side = (x + wide / 2 - Middle) / 280;
                using (brush.At(x + wide / 2, 116 + side * side * 20, degrees: side * 8))
                {
                    if (layer == 0) Lettering.Stroke(brush, Name[i], -wide / 2, 4, Letter, Palette.Ink, 11);
                    else if (layer == 1) Lettering.Stroke(brush, Name[i], -wide / 2, 2, Letter, 0x9A3444, 6);
                    else Lettering.Face(brush, Name[i], -wide / 2, 0, Letter, i % 2 == 0 ? 0xFFC23Eu : 0xFFA63C);
                }

                x += wide + spread;
            }
        }
    }
}
