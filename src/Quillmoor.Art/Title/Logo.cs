using Quillmoor.Art.Icons;
using Quillmoor.Art.Interface;
using SkiaSharp;

namespace Quillmoor.Art.Title;

/// <summary>The name of the game on a board that hangs from two ropes.</summary>
internal static class Logo
{
    private const string Name = "QUILLMOOR";
    private const float Middle = 400, Letter = 92;

    public static void Paint(Brush brush)
    {
        foreach (float x in (float[])[Middle - 206, Middle + 206]) brush.Rope(x, -10, 104);
        Quill(brush);
        brush.Wood(Middle - 296, 92, 592, 156, 46);
        brush.Line(Middle - 283, 105, 566, 130, 34, 0xFFDFA0, 3, .6f);
        foreach (float x in (float[])[Middle - 268, Middle + 268]) foreach (float y in (float[])[118, 222]) brush.Stud(x, y, 8);
        Letters(brush);
        IconPictures.Draw(brush, "lantern", SKRect.Create(Middle - 268, 236, 66, 80));
        IconPictures.Draw(brush, "mug", SKRect.Create(Middle + 204, 232, 62, 62));
    }

    private static void Quill(Brush brush)
    {
        using Relief quill = new(1.8f);
        quill.Add(0xFFF3E4, "M430 112Q476 30 586 12Q650 2 690 18Q672 34 650 38L668 44Q640 62 606 64L622 72Q560 104 430 112Z");
        quill.Add(0xE3B4DC, "M586 12Q650 2 690 18Q672 34 650 38L668 44Q640 62 606 64Q640 40 690 18Q630 14 586 12Z");
        quill.Add(Palette.Brass, "M430 112Q520 70 640 30L642 33Q530 84 434 120Z");
        quill.Draw(brush.Canvas, 1.8f);
    }

    /// <summary>The letters stand on an arc and take turns in colour.</summary>
    private static void Letters(Brush brush)
    {
        float spread = 3, width = Name.Sum(letter => Lettering.Measure(letter.ToString(), Letter) + spread) - spread;
        for (int layer = 0; layer < 3; layer++)
        {
            float x = Middle - width / 2;
            for (int i = 0; i < Name.Length; i++)
            {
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
