namespace Quillmoor.Art.Pictures;

/// <summary>The quill of the game's name on violet enamel, for title bars, taskbars and file managers.</summary>
public static class ProgramIcon
{
    private const float Field = 64;
    private const uint Enamel = 0x5B3F94, Shade = 0xD9A6D6;

    /// <param name="size">In pixels; it can be told from others from 16 on.</param>
    public static Picture Paint(int size) => Painting.Make(size, size, canvas =>
    {
        canvas.Scale(size / Field);
        using Relief icon = new(1.2f);
        icon.Add(Palette.Lamp, Shapes.Block(3, 3, 58, 58, 16));
        icon.Add(Enamel, Shapes.Block(8, 8, 48, 48, 11));
        icon.Add(Palette.Paper, "M9 58Q14 40 22 30Q35 11 56 8Q57 25 47 36L41 36L43 41Q33 50 19 48L15 59Z");
        icon.Draw(canvas, 2.2f);

        using Brush brush = new(canvas);
        using SKPath vane = Shapes.Svg("M16 47Q28 27 55 9Q56.5 25 46.5 35L40.5 35L42 40.5Q33 49 18 47Z"), shaft = Shapes.Svg("M13 55Q23 34 45 17");
        brush.Shape(vane, Shade, .45f);
        brush.Trace(shaft, Palette.Plum, 2f, .7f);
    });
}
