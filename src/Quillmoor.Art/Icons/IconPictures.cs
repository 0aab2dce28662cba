/*
 * Turns an icon's name into a drawing. Look.Read parses the name into shape, colours and setting,
 * and Draw chooses by these between a bare outline, a skill's medal, a rune's glowing sign and the
 * plain icon. Skills and plain icons leave their shape to IconPainter, while shadows and runes
 * merge the recipe's layers into one path and fill that. No state is kept between calls, and the
 * same name gives the same look because its dice are made from it.
 */
namespace Quillmoor.Art.Icons;

/// <summary>Icons by name, as words like "sword_12" or "skill_fire_fist". Every name has a picture, always the same one.</summary>
public static class IconPictures
{
    /// <summary>The shapes that names can ask for.</summary>
    public static IReadOnlyCollection<string> Shapes { get; } = [.. Recipe.All.Keys.Order()];

    /// <summary>False for a name without any word that is known; it gets a picture that suits anything.</summary>
    public static bool Knows(string name) => Look.Read(name).IsKnown;

    public static void Draw(Brush brush, string name, SKRect place)
    {
        Look look = Look.Read(name);
        // The shadow is asked for first, so it wins over a skill or rune in the same name.
        if (look.IsShadow) DrawShadow(brush, name, place, Palette.Plum, 1);
        else if (look.Setting == Setting.Skill) DrawSkill(brush, look, place);
        else if (look.Setting == Setting.Rune) DrawRune(brush, look, place);
        else DrawPlain(brush, look, place);
    }

    /// <summary>The outline of a thing, filled with one colour: what would belong in an empty place.</summary>
    public static void DrawShadow(Brush brush, string name, SKRect place, uint color, float alpha)
    {
        using SKPath path = Outline(Look.Read(name).Recipe, place);
        using SKPaint veil = new() { Color = SKColors.White.WithAlpha((byte)(alpha * 255)) };
        // The layer is faded as a whole when it is restored, so overlapping strokes and fill don't
        // show through each other.
        brush.Canvas.SaveLayer(veil);
        brush.Outline(path, color, 2.5f);
        brush.Canvas.Restore();
    }

    /// <summary>
    /// Recipes are drawn in a field of 64 by 64, which is fitted to the place here. The caller
    /// disposes the path.
    /// </summary>
    private static SKPath Outline(Recipe recipe, SKRect place)
    {
        using SKPathBuilder all = new();
        SKMatrix fit = SKMatrix.CreateScaleTranslation(place.Width / 64, place.Height / 64, place.Left, place.Top);
        foreach (Recipe.Layer layer in recipe.Layers) all.AddPath(layer.Shape, fit);
        return all.Detach();
    }

    private static void DrawRune(Brush brush, Look look, SKRect place)
    {
        // Kept before the place shrinks: a quarter goes from each side, so the sign gets the
        // middle half, 32 of 64.
        float size = place.Width;
        brush.Glow(place.MidX, place.MidY, size * .42f, Palette.Light(look.Tint, .4f), .9f);
        place.Inflate(-size * .25f, -size * .25f);
        using SKPath sign = Outline(look.Recipe, place);
        brush.Outline(sign, Palette.Dark(look.Tint, .65f), size * .045f);
        brush.Shape(sign, 0xFFFBEE, Palette.Light(look.Tint, .55f), 0);
    }

    private static void DrawPlain(Brush brush, Look look, SKRect place)
    {
        // Leaves a margin of 7% on each side.
        place.Inflate(-place.Width * .07f, -place.Height * .07f);
        IconPainter.Draw(brush.Canvas, look.Recipe, place, look.Tint, look.Metal, look.IsFaded);
    }

    private static void DrawSkill(Brush brush, Look look, SKRect place)
    {
        // All measures go by the width, so the place should be square. The parts are painted from
        // back to front: ink, brass, field, rays, icon.
        float size = place.Width, x = place.Left, y = place.Top, rim = size * .075f;
        brush.Disc(place.MidX, place.MidY, size / 2, Palette.Ink);
        brush.Block(x + size * .03f, y + size * .025f, size * .94f, size * .93f, size / 2, Palette.BrassShine, 0xB9742C);
        // At a size of 100 the rim is 7.5 and this is 100 - 15 - 2 = 83.
        float inner = size - rim * 2 - size * .02f;
        using (brush.Inside(x + rim, y + rim * .9f, inner + rim * .25f, inner + rim * .25f, inner / 2 + rim * .12f))
        {
            brush.Field(x, y, size, size, 0, new(place.MidX, y + size * .42f), size * .5f, Palette.Light(look.Field, .5f), look.Field,
                Palette.Dark(look.Field, .45f));
            brush.Rays(place.MidX, place.MidY, size / 2, Palette.White, .5f, 9);
        }

        // The icon comes after the clipped block and gets the middle 58% of the medal.
        place.Inflate(-size * .21f, -size * .21f);
        IconPainter.Draw(brush.Canvas, look.Recipe, place, look.Tint, look.Metal, look.IsFaded);
    }
}
