/*
 * Splits the effects into gallery pages and stages each on a card, scaled to fit. Effects that run
 * once are wrapped in Again, which loops them and shifts their phase to suit the moment of the
 * picture.
 */
using Quillmoor.Art.Effects;
using Quillmoor.Workbench.Sheets;

namespace Quillmoor.Workbench.Gallery;

/// <summary>Every effect, each as large as its card allows.</summary>
public static class EffectPages
{
    private const int Rows = 6;

    public static IEnumerable<GalleryPage> All => EffectBook.Names.Chunk(Rows * Showcase.Columns)
        .Select((names, page) => new GalleryPage($"Effects {page + 1}", screen => Show(screen, names)));

    /// <summary>Plays what runs once over and over, and is at its height when the picture is taken.</summary>
    private sealed record Again(EffectRecipe Once) : EffectRecipe(Once.Name, Once.Length + .4f, Loops: true)
    {
        public override void Draw(float time, float strength, EffectCanvas canvas)
        {
            // Puts the effect 35% through at AtRest. With Once.Length 1, Length is 1.4, and at 1.3
            // seconds this gives (1.3 + 1.4 + .35 - 1.3) % 1.4 = .35. The added Length keeps the
            // sum from going below zero.
            time = (time + Length + Once.Length * .35f - GalleryPage.AtRest % Length) % Length;
            // The last .4 seconds of each round stay empty, as a pause.
            if (time < Once.Length) Once.Draw(time, strength, canvas);
        }
    }

    private static void Show(SceneObject screen, string[] names)
    {
        Showcase cards = new(screen, "Effects", Rows);
        foreach (string name in names)
        {
            EffectRecipe recipe = EffectBook.Find(name)!;
            (Vector3 middle, float size) = EffectSheets.Room(recipe);
            float scale = (cards.FreeHeight - 14) / Showcase.Zoom / size;
            SceneObject holder = new(name) { new Effect { Recipe = recipe.Loops ? recipe : new Again(recipe) } };
            holder.Position = cards.Stage(name, isDark: true) - middle * scale;
            holder.LocalScale = new(scale);
            holder.LocalAngles = new(0, 90, 0);
        }
    }
}
