/*
 * Builds the gallery pages that show figures: the clips, spread over as many pages as they need,
 * and one page of material settings, ground marks and a cross-fade. Both kinds get their figures
 * from Stand, which puts a hero on a card and returns its mesh body; from there callers reach the
 * material, the owner and the clip player.
 */
using Quillmoor.Art.Figures;

namespace Quillmoor.Workbench.Gallery;

/// <summary>Every clip that a hero has, and every setting of a material.</summary>
public static class FigurePages
{
    private const int Rows = 4, Model = 7;

    private static readonly string[] Heroes = [.. FigureArt.Heroes];

    /// <summary>
    /// The clip names come from the first hero alone, yet other heroes play them too, so all need
    /// the same clips.
    /// </summary>
    public static IEnumerable<GalleryPage> All =>
    [
        .. FigureArt.Clips(Heroes[0]).Keys.Chunk(Rows * Showcase.Columns)
            .Select((clips, page) => new GalleryPage($"Clips {page + 1}", screen => Clips(screen, clips, page))),
        new("Materials", Materials),
    ];

    private static void Clips(SceneObject screen, string[] clips, int page)
    {
        Showcase cards = new(screen, "Clips", Rows);
        foreach ((int i, string clip) in clips.Index())
        {
            // Heroes take turns, and the count runs on over the pages, so a new page doesn't begin
            // with the first hero again unless the numbers happen to divide.
            ClipPlayer player = Stand(cards, clip, (page * Rows * Showcase.Columns + i) % Heroes.Length).Owner.Get<ClipPlayer>()!;
            player.Owner.Parent!.LocalScale = new(.78f);   // leaves room for those who lie or jump
            // Sets the starting time below. A clip of 1 second starts at 1.5 - 1.3 % 1 = 1.2 and
            // stands at 2.5 when the picture is taken, halfway through a round. With .5 in place
            // of 1.5 the start could fall below zero.
            float length = player.ClipOf(clip)!.Length;
            player.SetLoops(clip, true);
            player.Play(clip);

            // Each is in its middle when the picture is taken.
            player.SetTime(clip, length * 1.5f - GalleryPage.AtRest % length);
        }
    }

    private static void Materials(SceneObject screen)
    {
        Showcase cards = new(screen, "Materials", Rows);
        Paint("No outline", material => material.OutlineWidth = 0);
        // Changes nothing, to show the material as the layout makes it.
        Paint("Ink outline", _ => { });
        Paint("Chosen", material => Outline(material, Color.Of(0xFFE48C)));
        Paint("Target", material => Outline(material, Hue.Coral));
        Paint("Rim light", material => material.Rim = Hue.Sky.WithAlpha(1.2f));
        Paint("Lamplight", material => material.Light = new(1.15f, .85f, .6f));
        Paint("Tint", material => material.Tint = Hue.Leaf);
        Paint("Glaze", material => material.Glaze = Hue.Leaf.WithAlpha(1 / 3f));
        Paint("Flash", material => material.Flash = Hue.Cream.WithAlpha(.45f));
        Paint("Silhouette", material => material.Flash = Hue.Plum);
        Paint("See-through", material => material.Tint = Color.White.WithAlpha(.45f));
        // A negative scale on one axis mirrors the figure and turns the winding of its triangles
        // round.
        Stand(cards, "Mirrored").Owner.LocalScale = new(-1, 1, 1);
        ClipPlayer player = Stand(cards, "Cross-fade").Owner.Get<ClipPlayer>()!;
        player.Run(Alternate(player));
        Mark("Circle", Hue.Leaf).ShowSector(.8f);
        Mark("Sector", Hue.Coral).ShowSector(.8f, 140);
        Mark("Box", Hue.Sky).ShowBox(.55f, .55f);
        Mark("Lane", Hue.Violet).ShowBox(.25f, .9f);

        void Paint(string caption, Action<Material> change) => change(Stand(cards, caption).Material);

        static void Outline(Material material, Color color)
        {
            material.Outline = color;
            material.OutlineWidth = .045f;
        }

        // The mark hangs under the figure's body and so moves with it. It is returned without a
        // shape, which the caller chooses.
        GroundMark Mark(string caption, Color color)
        {
            GroundMark mark = new() { Color = color };
            new SceneObject("Mark", Stand(cards, caption).Owner).Add(mark);
            return mark;
        }
    }

    /// <summary>
    /// Without a hero given it takes the one at index 7, so there must be at least eight.
    /// </summary>
    private static MeshBody Stand(Showcase cards, string caption, int hero = Model)
    {
        SceneObject figure = Scene.Build(FigureArt.Layout(Heroes[hero], isNear: true)!);
        figure.Position = cards.Stage(caption) - new Vector3(0, 1, 0);
        figure.Angles = new(0, 158, 0);
        return figure.Find<MeshBody>()!;
    }

    /// <summary>
    /// Runs for as long as the player lives. Each fade takes .6 of its 1 second; at 1.3 seconds the
    /// second one, from running to sitting, is half done, which is what the picture catches.
    /// </summary>
    private static IEnumerator<Wait> Alternate(ClipPlayer player)
    {
        for (int turn = 0; ; turn++)
        {
            player.CrossFade(turn % 2 == 0 ? "Run_01" : "SitLoop_01", .6f);
            yield return Wait.Seconds(1);
        }
    }
}
