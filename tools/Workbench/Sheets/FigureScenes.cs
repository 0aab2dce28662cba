using System.Numerics;
using Hearth;
using Quillmoor.Art;
using Quillmoor.Art.Figures;
using SkiaSharp;

namespace Quillmoor.Workbench.Sheets;

/// <summary>Bodies from their templates, drawn by the game's own renderer.</summary>
public static class FigureScenes
{
    private const int Wide = 720, High = 360;

    /// <summary>On the seats and in the beds of the rooms, with the weapons of those who walk on their backs.</summary>
    public static Picture Guests() => SheetPage.Paint(2 * Wide + 42, 2 * High + 80, Palette.Dusk, page =>
    {
        foreach (string room in (string[])["Pub_01", "Bedroom_01", "Restaurant_01", "Lobby_01"])
            Show(page, room, Studio.Open.Shoot(Wide, High, new(0, 2, 0), 6.2f, () => Fill(room), 1.1f));
    });

    internal static SceneObject Fill(string room)
    {
        SceneObject level = RoomSheets.Place(room);
        Dice dice = new(room);
        string[] heroes = [.. FigureArt.Heroes];
        (string Place, string Clip)[] uses = [("EventSitMain", "SitLoop_01"), ("EventSleepLInit", "SleepLLoop_01"),
            ("EventSleepRInit", "SleepRLoop_01")];
        foreach ((string place, string clip) in uses)
            foreach (SceneObject spot in level.FindObjects(name => name.StartsWith(place)))
                Put(dice.Pick(heroes), clip == "SitLoop_01" && dice.OneIn(3) ? "Drinking_01" : clip, spot.Position, spot.Angles.Y);
        foreach (int side in (int[])[1, -1])
        {
            SceneObject walker = Put(dice.Pick(heroes), "Walk_01", new(side * 4.6f, 0, .7f), 180 + side * 54);
            foreach (string hand in (string[])["R", "L"]) walker.FindObject("WeaponMesh_" + hand)!.SetParent(walker.FindObject("WeaponSwap_" + hand));
        }

        return level;
    }

    internal static SceneObject Put(string name, string clip, Vector3 at, float yaw, bool isNear = false)
    {
        SceneObject body = Scene.Build(FigureArt.Layout(name, isNear)!);
        (body.Position, body.LocalAngles) = (at, new(0, yaw, 0));
        ClipPlayer player = body.Find<ClipPlayer>()!;
        player.Play(clip);
        // a body learns that it is in bed when it is posed, and the studio draws only once
        player.CurrentPose();
        return body;
    }

    internal static void Show(SheetPage page, string caption, SKImage picture)
    {
        using (picture) page.Canvas.DrawImage(picture, page.Next(picture.Width, picture.Height, caption), new SKSamplingOptions());
    }
}
