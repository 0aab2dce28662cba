namespace Quillmoor.Art.Title;

/// <summary>A lit lantern among a few stars, on nothing: the first picture of the program, so it has to be quick.</summary>
internal static class StudioMark
{
    public const int Size = 560;

    public static void Paint(Brush brush)
    {
        const float middle = Size / 2f;
        brush.Glow(middle, middle, middle, Palette.Lamp, .55f);
        brush.Rays(middle, middle, middle, Palette.Butter, .3f);
        Dice dice = new("studio stars");
        for (int i = 0; i < 9; i++)
        {
            float turn = MathF.PI * (.9f + i * .15f), reach = dice.Roll(170, 250);
            using SKPath star = Shapes.Star(middle + MathF.Cos(turn) * reach, middle + MathF.Sin(turn) * reach, dice.Roll(7, 15), .25f, 4);
            brush.Shape(star, Palette.Butter, dice.Roll(.6f, 1));
        }

        IconPictures.Draw(brush, "lantern", SKRect.Create(middle - 120, middle - 140, 240, 240));
    }
}
