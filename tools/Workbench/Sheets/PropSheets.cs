/*
 * Photographs every prop in its Loop_01 clip, then eight moments each of a few chosen clips, and
 * places them with FigureScenes.Show. Shoot first builds the prop to measure its mesh, then builds
 * it again inside the studio's callback.
 */
using Quillmoor.Art;
using Quillmoor.Art.Rooms.Props;

namespace Quillmoor.Workbench.Sheets;

/// <summary>Every prop at rest, and below them moments of the clips that matter.</summary>
public static class PropSheets
{
    private const int Side = 170, Moments = 8;

    private static readonly (string Prop, string Clip)[] Films =
    [
        ("Treasurebox_02", "End_01"), ("DimensionGate_01", "Start_01"), ("BByongHammer_01", "Start_01"), ("TouchGold_01", "Hit_01"),
        ("RelicShield_01", "BattleCry_01"),
    ];

    public static Picture Paint() => SheetPage.Paint(Moments * (Side + 14) + 20, 8 * (Side + 32) + 20, Palette.Dusk, page =>
    {
        foreach (string name in PropArt.Names) FigureScenes.Show(page, name, Shoot(name, "Loop_01", 0, 1.25f));
        // Dividing by 7 makes the last moment the very end of the clip; only the first carries the
        // caption.
        foreach ((string prop, string clip) in Films)
            for (int i = 0; i < Moments; i++) FigureScenes.Show(page, i == 0 ? clip : "", Shoot(prop, clip, i / (Moments - 1f), 2));
    });

    private static SkiaSharp.SKImage Shoot(string name, string clip, float part, float margin)
    {
        Func<SceneObject> layout = PropArt.Layout(name)!;
        Mesh mesh = Scene.Build(layout).Get<MeshBody>()!.Mesh!;
        Vector3 middle = (mesh.Lowest + mesh.Highest) / 2, size = mesh.Highest - mesh.Lowest;
        // A prop whose larger side is 2 gets 2.5 + .15 = 2.65 at rest and 4 + .6 = 4.6 in a film,
        // which leaves more room for movement.
        float high = MathF.Max(size.X, size.Y) * margin + (margin - 1) * .6f;
        return Studio.Open.Shoot(Side, Side, new(-middle.X, middle.Y + (margin - 1.25f) * .5f, 0), high, () =>
        {
            SceneObject prop = Scene.Build(layout);
            prop.LocalAngles = new(0, 165, 0);
            ClipPlayer player = prop.Get<ClipPlayer>()!;
            player.Sample(clip, part * player.ClipOf(clip)!.Length);
        }, background: 0xF3CF9C, tilt: 18);
    }
}
