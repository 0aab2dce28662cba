/*
 * Colours a recipe's layers, gathers them in one Relief in units of the recipe's own field, and
 * draws that scaled into the place.
 */
namespace Quillmoor.Art.Icons;

internal static class IconPainter
{
    private const float Field = 64;

    public static void Draw(SKCanvas canvas, Recipe recipe, SKRect place, uint tint, uint metal, bool faded)
    {
        using Relief relief = new();
        foreach (Recipe.Layer layer in recipe.Layers)
        {
            uint color = Resolve(layer.Color, tint, metal);
            relief.Share(faded ? Palette.Mix(color, 0xA898B2, .76f) : color, layer.Shape, layer.Box);
        }

        canvas.Save();
        // Moved, then scaled: in a place 128 wide at 10, x = 32 lands on 10 + 32 * 2 = 74.
        canvas.Translate(place.Left, place.Top);
        canvas.Scale(place.Width / Field, place.Height / Field);
        relief.Draw(canvas);
        canvas.Restore();
    }

    /// <summary>
    /// A name that is neither one of these three nor in Colors.Named throws.
    /// </summary>
    private static uint Resolve(string color, uint tint, uint metal) => color switch
    {
        "tint" => tint,
        "light" => Palette.Light(tint, .42f),
        "metal" => metal,
        _ => Colors.Named[color],
    };
}
