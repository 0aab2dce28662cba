/*
 * Paints a page of strips, one for each effect name, with four moments of the effect side by side.
 * Paint looks up each recipe and calls Strip, which measures the effect with Room and has the
 * studio photograph four copies. Each copy wraps the recipe in a Still whose time is frozen.
 * TimesOf feeds both the measuring and the drawing, so the frame fits just the moments that are
 * shown.
 */
using Quillmoor.Art;
using Quillmoor.Art.Effects;
using SkiaSharp;

namespace Quillmoor.Workbench.Sheets;

/// <summary>Every effect at four moments, drawn by the game's renderer.</summary>
public static class EffectSheets
{
    private const int Side = 120, Across = 4;
    private static readonly float[] Moments = [.12f, .3f, .55f, .8f];

    /// <summary>One moment of a recipe, for ever.</summary>
    private sealed record Still(EffectRecipe Of, float Time) : EffectRecipe(Of.Name, 1, true)
    {
        public override void Draw(float time, float strength, EffectCanvas canvas) => Of.Draw(Time, 1, canvas);
    }

    public static Picture Paint()
    {
        string[] names = [.. EffectBook.Names];
        int wide = Side * Moments.Length;
        return SheetPage.Paint(Across * (wide + 14) + 14, (names.Length + Across - 1) / Across * (Side + 32) + 14, Palette.Ink, page =>
        {
            foreach (string name in names)
            {
                EffectRecipe recipe = EffectBook.Find(name)!;
                using SKImage strip = Strip(recipe, EffectBook.IsOnScreen(name) ? Palette.Walnut : 0x54487E);
                page.Canvas.DrawImage(strip, page.Next(wide, Side, recipe.Loops ? name : $"{name}   {recipe.Length:0.0} s"), new SKSamplingOptions());
            }
        });
    }

    /// <summary>The square that an effect fills when it is turned to the right.</summary>
    public static (Vector3 Middle, float Size) Room(EffectRecipe recipe)
    {
        // Strip turns its holders by the same 90 degrees, so the bounds found here match what is
        // drawn there.
        Matrix4x4 toTheRight = Matrix4x4.CreateRotationY(MathF.PI / 2);
        EffectCanvas all = new() { Place = toTheRight };
        foreach (float time in TimesOf(recipe)) recipe.Draw(time, 1, all);
        (Vector3 low, Vector3 high) = (new(float.MaxValue), new(float.MinValue));
        foreach (EffectSprite sprite in all.Sprites)
        {
            // A flat sprite of size 2 whose cell is not Soft reaches 2.1 sideways and .315 up and
            // down.
            Vector3 reach = new Vector3(1, sprite.Flat ? .15f : sprite.Tall, 0) * sprite.Size * (sprite.Cell == EffectCells.Soft ? .6f : 1.05f);
            low = Vector3.Min(low, sprite.At - reach);
            high = Vector3.Max(high, sprite.At + reach);
        }

        return ((low + high) / 2, MathF.Max(high.X - low.X, high.Y - low.Y));
    }

    /// <summary>
    /// A looping recipe is sampled over two seconds instead of its length: at .24, .6, 1.1 and 1.6.
    /// </summary>
    private static float[] TimesOf(EffectRecipe recipe) => [.. Moments.Select(part => part * (recipe.Loops ? 2 : recipe.Length))];

    private static SKImage Strip(EffectRecipe recipe, uint ground)
    {
        float[] times = TimesOf(recipe);
        (Vector3 middle, float size) = Room(recipe);
        const float Field = 4;
        float scale = Field / size;
        return Studio.Open.Shoot(Side * times.Length, Side, default, Field, () =>
        {
            for (int i = 0; i < times.Length; i++)
            {
                SceneObject holder = new("Effect") { new Effect { Recipe = new Still(recipe, times[i]) } };
                holder.LocalScale = new(scale);
                holder.LocalAngles = new(0, 90, 0);
                // With four moments the offsets are -6, -2, 2 and 6. The middle is scaled before
                // it is taken away because the holder is scaled too.
                holder.Position = new Vector3((i - (times.Length - 1) / 2f) * Field, 0, 0) - middle * scale;
            }
        }, background: ground, tilt: 10);
    }
}
