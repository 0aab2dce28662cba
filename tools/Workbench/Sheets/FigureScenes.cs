/*
 * Composes scenes of bodies and photographs them onto pages: guests in rooms, rows of characters,
 * moments of a fight and steps of a fade between clips. Each picture comes from a callback given
 * to the studio, which fills the scene through Fill or Put, and Show then draws the image on the
 * page. Put builds, places and poses a body; callers may still change the object that it returns,
 * as Fight does with the scale.
 */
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

    /// <summary>The callings, the staff and the bosses, as close as in a hero's window.</summary>
    public static Picture Lineup() => SheetPage.Paint(2 * Wide + 42, 3 * (High + 14) + 14, Palette.Dusk, page =>
    {
        Row(0xF6D0A0, 3.6f, "Brann_01", "Dunstan_02", "Sorrel_01", "Selwyn_01");
        Row(0xF6D0A0, 3.6f, "Seraphine_03", "Ashlind_03", "HonorLadyLynx_03", "Mirabel_03");
        Row(0xA9DCD2, 3.6f, "Innkeeper_01", "Clang_01", "ChefDumpling_01", "DoctorFume_01");
        Row(0xA9DCD2, 3.6f, "MisterLedger_01", "Peddler_01", "CitizenGrandma_01", "NobleHeir_01");
        Row(0xB9A6DE, 3.6f, "SlimeBoss_01", "FatRatBoss_01", "GoblinBoss_01", "SkeletonBoss_01");
        Row(0xB9A6DE, 5.4f, "GolemBoss_01", "MimicBoss_01", "Dragon_01", "GhostBoss_01");

        // Spacing grows with the height of the view, so a row for larger bodies spreads in
        // proportion: at 3.6 the four stand at about -2.38, -.79, .79 and 2.38.
        void Row(uint ground, float high, params string[] names) => Show(page, "", Studio.Open.Shoot(Wide, High, new(0, high * .37f, 0), high, () =>
        {
            for (int i = 0; i < names.Length; i++) Put(names[i], "Stand_01", new((i - 1.5f) * high * .44f, 0, 0), 166, isNear: true);
        }, .7f, ground));
    });

    /// <summary>A party against a boss and its helpers at four moments, as coarse as a machine without a graphics card shows them.</summary>
    public static Picture Fight() => SheetPage.Paint(2 * Wide + 42, 2 * High + 80, Palette.Dusk, page =>
    {
        (string Name, string Clip, float X, float Z, float Scale)[] fighters =
        [
            ("Clemmie_02", "Attack_02", -4.6f, 1.2f, 1), ("Orrin_03", "Skill_04", -3.7f, 3, 1), ("Tamsin_02", "Attack_01", -2.7f, .8f, 1),
            ("Halvard_03", "Attack_01", -1.7f, 2.8f, 1), ("Brann_02", "Attack_01", -.5f, .8f, 1), ("Goblin_03", "DownStart_01", 1, .8f, 1.16f),
            ("GolemBoss_01", "SkillEnd_01", 1.9f, 3.2f, 1.7f), ("Slime_02", "Attack_01", 2.9f, .6f, 1.08f), ("Bat_01", "Attack_01", 4.3f, 1.6f, 1),
        ];
        foreach (float seconds in (float[])[.05f, .2f, .36f, .6f])
            Show(page, $"{seconds} s", Studio.Open.Shoot(Wide, High, new(0, 1.7f, 0), 5.4f, () =>
            {
                RoomSheets.Place("HuntingCave_01");
                // Fighters left of the middle are turned to 125 and the others to 235, which
                // mirror each other about 180.
                foreach ((string name, string clip, float x, float z, float scale) in fighters)
                    Put(name, clip, new(x, 0, z), x < 0 ? 125 : 235).LocalScale = new(.7f * scale);
            }, seconds));
    });

    /// <summary>From left to right, the frames of the game's fade from one clip to the next.</summary>
    public static Picture Blend() => SheetPage.Paint(2 * Wide + 42, High + 46, Palette.Dusk, page =>
    {
        const int Frames = 12, Apart = 3;
        Fade("Dunstan_02", "Run_01", "Stun_01");
        Fade("Mirabel_02", "BattleCryLoop_01", "SitLoop_01");

        void Fade(string name, string from, string to) => Show(page, $"{from} to {to}", Studio.Open.Shoot(Wide, High, new(0, 1.3f, 0), 4.2f, () =>
        {
            // Five copies of one body stand 1.6 apart, from -3.2 to 3.2, and first play the old
            // clip together for 20 steps.
            ClipPlayer[] players = [.. Enumerable.Range(-2, 5).Select(i => Put(name, from, new(i * 1.6f, 0, 0), 130, true).Find<ClipPlayer>()!)];
            for (int frame = 0; frame < 20; frame++) Loop.Step();
            // The rightmost starts to fade first and each next one three steps later, so in the
            // end they have had, from left to right, 0, 3, 6, 9 and 12 steps. The fade is set to
            // 12 / 60 = .2 seconds, and the leftmost stays in the old clip for comparison.
            foreach (ClipPlayer player in players[1..].Reverse())
            {
                player.CrossFade(to, Frames / 60f);
                for (int frame = 0; frame < Apart; frame++) Loop.Step();
            }
        }, 0, FigureSheets.Ground));
    });

    /// <summary>
    /// Puts a hero on every spot whose name begins with one of three event names and adds two
    /// walkers; a room without such spots gets just the walkers.
    /// </summary>
    internal static SceneObject Fill(string room)
    {
        SceneObject level = RoomSheets.Place(room);
        Dice dice = new(room);
        string[] heroes = [.. FigureArt.Heroes];
        (string Place, string Clip)[] uses = [("EventSitMain", "SitLoop_01"), ("EventSleepLInit", "SleepLLoop_01"),
            ("EventSleepRInit", "SleepRLoop_01")];
        // Arguments are worked out from left to right: a hero is picked first, and the roll for
        // drinking happens only on seats, because && skips it for sleepers.
        foreach ((string place, string clip) in uses)
            foreach (SceneObject spot in level.FindObjects(name => name.StartsWith(place)))
                Put(dice.Pick(heroes), clip == "SitLoop_01" && dice.OneIn(3) ? "Drinking_01" : clip, spot.Position, spot.Angles.Y);
        foreach (int side in (int[])[1, -1])
        {
            SceneObject walker = Put(dice.Pick(heroes), "Walk_01", new(side * 4.6f, 0, .7f), 180 + side * 54);
            // Both weapon meshes are hung on the WeaponSwap objects of the same body; a walker
            // that lacked either mesh would fail here.
            foreach (string hand in (string[])["R", "L"]) walker.FindObject("WeaponMesh_" + hand)!.SetParent(walker.FindObject("WeaponSwap_" + hand));
        }

        return level;
    }

    internal static SceneObject Put(string name, string clip, Vector3 at, float yaw, bool isNear = false)
    {
        SceneObject body = Scene.Build(FigureArt.Layout(name, isNear)!);
        body.Position = at;
        body.LocalAngles = new(0, yaw, 0);
        ClipPlayer player = body.Find<ClipPlayer>()!;
        player.Play(clip);
        // a body learns that it is in bed when it is posed, and the studio draws only once
        player.CurrentPose();
        return body;
    }

    /// <summary>
    /// Takes over the image and disposes it after drawing, so a caller must not use it again. The
    /// place has the image's own size, so nothing is scaled.
    /// </summary>
    internal static void Show(SheetPage page, string caption, SKImage picture)
    {
        using (picture) page.Canvas.DrawImage(picture, page.Next(picture.Width, picture.Height, caption), new SKSamplingOptions());
    }
}
