/*
 * Fills rooms and stages with figures and puts a picture of each on a page. Rooms uses Crowd for
 * the inn's rooms and Fight for a crypt; Fights shows five stages, each with people of its own.
 * Figures find their places through Places, which looks for objects whose names start with a given
 * word, and Stand then puts a figure there with the place's position and direction. The levels
 * must therefore carry those place names.
 */
using Quillmoor.Art;
using Quillmoor.Art.Figures;
using Quillmoor.Art.Rooms.Props;
using static Quillmoor.Workbench.Sheets.FigureScenes;

namespace Quillmoor.Workbench.Sheets;

/// <summary>Levels with somebody on every place: do the measures fit, and does the furniture still read behind a crowd?</summary>
public static class CrowdSheets
{
    private const int Wide = 690, High = 410;

    private static readonly (string Room, string Keeper)[] Kept =
    [
        ("Lobby_01", "Bellamy_01"), ("Pub_01", "MotherMalt_01"), ("InnOwnerRoom_01", "MisterLedger_01"), ("Bedroom_01", ""),
        ("BlacksmithRoom_01", "Clang_01"), ("Shop_01", "DoctorFume_01"), ("Restaurant_01", "ChefDumpling_01"), ("TrainingRoom_01", "CoachGrit_01"),
        ("GameRoom_01", "LuckyLou_01"), ("Shop_02", "Duvozorori_01"), ("DungeonGate_01", "OldHob_01"),
    ];

    /// <summary>
    /// The eleven rooms of Kept and the crypt fill three columns and four rows exactly; one more
    /// room needs a higher page.
    /// </summary>
    public static Picture Rooms() => SheetPage.Paint(Wide * 3 + 60, 4 * (High + 32) + 20, Palette.Dusk, page =>
    {
        foreach ((string room, string keeper) in Kept) Shoot(room, () => Crowd(Fill(room), keeper));
        Shoot("HuntingCrypt_01", () => Fight(RoomSheets.Place("HuntingCrypt_01"), "Skeleton"));

        void Shoot(string room, Action build) => Show(page, room, Studio.Open.Shoot(Wide, High, new(0, 3.6f, 0), 8.6f, build, 1.1f));
    });

    /// <summary>A party of five against a wave, and after it has won; and newcomers behind those who have grown as far as heroes can.</summary>
    public static Picture Fights() => SheetPage.Paint(5 * 464 + 20, 850, Palette.Ink, page =>
    {
        Shoot("Woods_01", level => Fight(level, "Goblin"));
        Shoot("CaveBottom_01", level => Fight(level, "FatRat"));
        Shoot("PvPMap_01", level => Fight(level, null));
        Shoot("Peak_02", level =>
        {
            Dice dice = new(level.Name);
            // Only the first five places are used, and fewer are no error here.
            foreach (SceneObject place in Places(level, "VictoryPc_").Take(5)) Stand(dice.Pick([.. FigureArt.Heroes]), "BattleCryLoop_01", place);
            SceneObject chest = Scene.Build(PropArt.Layout("Treasurebox_02")!, level.Child("Treasure"));
            chest.Get<ClipPlayer>()!.Play("End_01");
        });
        Shoot("Abbey_01", level =>
        {
            // Gives both rows their direction and their base on Z, so the stage must have this
            // place.
            SceneObject middle = level.Child("SpawnPc_05")!;
            // The grown heroes stand at 2.2 and the newcomers at -.6 from the middle, which puts
            // 2.8 units between the rows.
            Row(2.2f, "Aurelie_03", "Vessa_03", "Merrick_03", "Silvan_03", "HonorLadyLynx_03");
            Row(-.6f, "Pip_01", "Bodo_01", "Pott_01", "Barley_01", "Tansy_01");

            void Row(float ahead, params string[] names)
            {
                // Five names spread from -3.4 to 3.4 around X 0. The 2 is the middle index, so a
                // row of another length would stand off centre.
                for (int i = 0; i < names.Length; i++)
                    Put(names[i], "BStand_01", new((i - 2) * 1.7f, 0, middle.Position.Z + ahead), middle.Angles.Y);
            }
        });

        void Shoot(string stage, Action<SceneObject> people) => Show(page, stage, RoomSheets.ShootStage(450, 800, stage, people));
    });

    private static void Crowd(SceneObject level, string keeper)
    {
        Dice dice = new(keeper);
        string work = level.Name == "TrainingRoom_01" ? "Attack_01" : "Stand_01";
        // The keeper goes on every such place of the room, while guests take no more than three
        // places of the line.
        foreach (SceneObject place in Places(level, "SpawnNpc_")) Stand(keeper, keeper == "Clang_01" ? "SkillLoop_01" : "Stand_01", place);
        foreach (SceneObject place in Places(level, "Line_").Take(3)) Stand(dice.Pick([.. FigureArt.Heroes]), work, place);
    }

    /// <param name="monster">Null for heroes on both sides.</param>
    internal static void Fight(SceneObject level, string? monster)
    {
        Dice dice = new(level.Name);
        (List<SceneObject> ours, List<SceneObject> theirs) = (Places(level, "SpawnPc_"), Places(level, "SpawnEnemy_"));
        // Both sides need at least eight places, since slot 7 is read by index; a shorter list
        // throws.
        foreach (int slot in (int[])[0, 1, 2, 4, 7])
        {
            Stand(dice.Pick([.. FigureArt.Heroes]), "BStand_01", ours[slot]);
            // Slot 7 is the leader's: "Goblin" gives "GoblinBoss_01" there and "Goblin_01" in the
            // other four.
            string foe = monster is null ? dice.Pick([.. FigureArt.Heroes]) : monster + (slot == 7 ? "Boss_01" : "_01");
            Stand(foe, "BStand_01", theirs[slot]);
        }
    }

    /// <summary>
    /// The slots in Fight count in the order in which FindObjects returns the places, so that order
    /// decides who stands where.
    /// </summary>
    private static List<SceneObject> Places(SceneObject level, string kind) =>
        level.FindObjects(name => name.StartsWith(kind, StringComparison.Ordinal));

    private static void Stand(string who, string clip, SceneObject place) => Put(who, clip, place.Position, place.Angles.Y);
}
