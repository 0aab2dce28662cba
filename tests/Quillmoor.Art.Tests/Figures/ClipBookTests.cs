/*
 * Holds the clips against what the game expects of them: which ones loop, when their events come,
 * whether they join and whether they move the body. Some tests read the `Clip` data straight from
 * `FigureArt.Clips`; the others make a body and sample or play the clip on its `ClipPlayer`.
 * `Movers` keeps the work small by taking one body for each set of clips, and `Joints` reduces a
 * pose to four points that can be compared. The numbers for skills come from the content tables.
 */
using System.Globalization;
using Quillmoor.Art.Figures;
using Quillmoor.Art.Rooms;
using static Quillmoor.Art.Tests.ContentTables;

namespace Quillmoor.Art.Tests.Figures;

public sealed class ClipBookTests : FigureTest
{
    private const string Hit = "ActorAction_LogicalTargetHit";

    /// <summary>One body for each set of clips.</summary>
    private static IEnumerable<string> Movers => FigureArt.People.Concat(FigureArt.Monsters).DistinctBy(FigureArt.Clips);

    /// <summary>The game goes on when a clip ends: one that loops by mistake holds a body for ever.</summary>
    [Fact]
    public void OnlyWhatTheGameEndsByItselfLoops()
    {
        // The list works both ways: a clip that loops without being named here fails, and so does
        // a named one that ends. Variants with `_event` in their name are judged like the plain
        // clip.
        string[] looping =
        [
            "Stand_01", "BStand_01", "Walk_01", "Walk_02", "Run_01", "Run_02", "MakingWalk_01", "TurnL_01", "TurnR_01", "SitLoop_01", "SleepLLoop_01",
            "SleepRLoop_01", "DownLoop_01", "Stun_01", "Rank1SitLoop_01",
        ];
        foreach (string name in Movers)
            foreach (Clip clip in FigureArt.Clips(name).Values)
                Assert.True(clip.Loops == looping.Contains(clip.Name.Replace("_event", "")), $"{name}: {clip.Name}");
    }

    [Fact]
    public void EverySkillOfTheTablesHitsAsOftenAndWarmsUpAsLongAsItSays()
    {
        // A skill can have several rows, and each one is checked. A name that the table lacks
        // gives no rows instead of an exception.
        ILookup<string, Dictionary<string, string>> skills = Rows("SkillSpec_Data").ToLookup(row => row["SkillName"]);
        foreach (Dictionary<string, string> hero in Rows("HeroSpec_Data"))
        {
            IReadOnlyDictionary<string, Clip> clips = FigureArt.Clips(hero["ActorName"]);
            // One `SkillLoop_01` serves all warm-ups of a hero, so it has to be as long as the
            // longest wait: 1.5 seconds for waits of 1 and 1.5.
            float longestWait = 0;
            foreach (Dictionary<string, string> skill in "123".SelectMany(slot => skills[hero["Skill" + slot]]))
            {
                bool warmsUp = skill["UsePickingCancel"] == "True";
                // A skill that warms up strikes in the closing clip that its skills share, so its
                // hits are counted there and not in the clip that its row names.
                int hits = clips[warmsUp ? "SkillEnd_01" : skill["SkillAnimName"]].Events.Count(one => one.Name == Hit);
                Assert.Equal(int.Parse(skill["HitCount"], CultureInfo.InvariantCulture), hits);
                if (warmsUp) longestWait = MathF.Max(longestWait, float.Parse(skill["PickingWaitDuration"], CultureInfo.InvariantCulture));
            }

            // A quicker blow cuts the clip short.
            if (longestWait > 0) Assert.Equal(longestWait, clips["SkillLoop_01"].Length);
        }
    }

    /// <param name="apart">The least seconds from the first event to the last: a guest has to slide .8 units at 2.5 a second.</param>
    [Theory]
    [InlineData("Tansy_01", "SitStart_01", .34f, "ActorMove_SitStartBegin", "ActorMove_SitStartFinish")]
    [InlineData("Tansy_01", "SitEnd_01", .34f, "ActorMove_SitEndBegin", "ActorMove_SitEndFinish")]
    [InlineData("Slime_01", "DownStart_01", .3f, "ActorMove_DownStart", "ActorSound_Down")]
    [InlineData("Tansy_01", "Skill_03_event", .8f, "ActorSound_Skill_Casting", "ActorSound_Skill_Main", Hit)]
    [InlineData("Dragon_01", "SkillStart_01", 0, "ActorAction_WarningStart", "ActorSound_Skill_Casting")]
    [InlineData("Dragon_01", "SkillEnd_01", 0, "ActorAction_WarningEnd", Hit)]
    [InlineData("Tansy_01", "Walk_01", .3f, "ActorSound_Walk_LeftFoot_Begin", "ActorSound_Walk_RightFoot_Begin")]
    [InlineData("Clang_01", "SkillLoop_01", 0, "ActorSound_BlacksmithNPC")]
    public void EventsComeInTheOrderThatTheGameWaitsFor(string name, string clip, float apart, params string[] events)
    {
        ClipPlayer player = Make(name).Find<ClipPlayer>()!;
        List<(string Name, float Time)> heard = [];
        // Just the listed events are listened to, so others in the clip do no harm. Each is noted
        // with the time within the clip at which it was heard.
        foreach (string one in events) player.On(one, () => heard.Add((one, player.TimeOf(clip))));
        player.Play(clip);
        Pass(player.ClipOf(clip)!.Length);
        // The whole list has to match, so an event that comes twice or not at all fails as well as
        // one out of order.
        Assert.Equal(events, heard.Select(one => one.Name));
        Assert.True(heard[^1].Time - heard[0].Time >= apart);
    }

    /// <summary>The game starts these without a fade, so each has to begin where the one before has ended.</summary>
    [Theory]
    [InlineData("SitStart_01", "SitLoop_01", "Drinking_01", "SitEnd_01")]
    [InlineData("SleepLStart_01", "SleepLLoop_01", "SleepLEnd_01")]
    [InlineData("SkillStart_01", "SkillLoop_01", "SkillEnd_01")]
    [InlineData("BattleCryStart_01", "BattleCryLoop_01", "BattleCryLoop_01", "BattleCryEnd_01", "BattleCryStart_01")]
    [InlineData("FusionStart_01", "FusionLoop_01", "FusionLoop_01")]
    [InlineData("Walk_01", "Walk_01")]
    [InlineData("Run_02", "Run_02")]
    public void ClipsThatFollowEachOtherJoin(params string[] clips)
    {
        foreach (string name in Movers)
        {
            ClipPlayer player = Make(name).Find<ClipPlayer>()!;
            // Pairs each clip with the next one: three clips give first to second and second to
            // third. A clip named twice in a row has to join with itself.
            foreach ((string first, string second) in clips.Zip(clips[1..]))
            {
                // Taken a hair before the end, since a looping clip may already count as back at
                // its start when its full length is reached.
                Vector3[] end = Joints(player, first, player.ClipOf(first)!.Length - 1e-4f), start = Joints(player, second, 0);
                Assert.True(end.Zip(start, Vector3.Distance).Max() < .06f, $"{name}: {first} to {second}");
            }
        }
    }

    [Fact]
    public void EveryClipMovesEveryBody()
    {
        foreach (string name in Movers)
        {
            ClipPlayer player = Make(name).Find<ClipPlayer>()!;
            foreach (Clip clip in FigureArt.Clips(name).Values)
            {
                Vector3[] start = Joints(player, clip.Name, 0);
                // Six moments between start and end, at 1/7 to 6/7 of the clip. The two ends are
                // left out because a loop looks the same there.
                float[] ways = [.. Enumerable.Range(1, 6).SelectMany(i => Joints(player, clip.Name, clip.Length * i / 7).Zip(start,
                    Vector3.Distance))];
                // No joint may be flung 5 units or more away, and at least one has to move by more
                // than .003. A position that is not a number fails the first half, as it compares
                // false.
                Assert.True(ways.All(way => way < 5) && ways.Max() > .003f, $"{name}: {clip.Name}");
            }
        }
    }

    /// <param name="height">Of what lies on the anvil.</param>
    [Theory]
    [InlineData("SkillLoop_01", .23f)]
    [InlineData("Idle_01", .05f)]
    public void TheSmithHitsWhatLiesOnHisAnvil(string clip, float height)
    {
        // The smith is not put into the room. His corners are carried there by the matrix of his
        // spawn place when they are measured.
        SceneObject smith = Make("Clang_01"), room = Scene.Build(LevelArt.Layout("BlacksmithRoom_01_Set")!);
        SceneObject place = room.FindObject("SpawnNpc_01")!, top = room.FindObject("BlacksmithRoom_01_Anvil3")!;
        (ClipPlayer player, Mesh mesh) = (smith.Find<ClipPlayer>()!, smith.Find<MeshBody>()!.Mesh!);
        // Each event of the clip counts as a blow, and the hammer is looked at in just that
        // moment.
        Assert.All(player.ClipOf(clip)!.Events, blow =>
        {
            player.Sample(clip, blow.Time);
            Matrix4x4 hand = player.BoneMatrices()![(int)Bone.Main];
            // Corners that the weapon bone carries, first posed by the hand, then brought into the
            // room, then measured from the anvil's top.
            Vector3[] hammer = [.. mesh.Positions.Where((_, i) => (int)mesh.Coordinates[i].X == (int)Bone.Main)
                .Select(at => place.ToWorld(Vector3.Transform(at, hand)) - top.Position)];
            float lowest = hammer.Min(at => at.Y);
            Vector3[] face = [.. hammer.Where(at => at.Y < lowest + .06f)];
            // The face of the hammer is what lies within .06 of its lowest corner, and the mean of
            // those corners has to be within .08 of the target.
            Vector3 middle = face.Aggregate((sum, at) => sum + at) / face.Length;
            Assert.True(Vector3.Distance(middle, new(0, height, 0)) < .08f, $"{middle}");
        });
    }

    private static Vector3[] Joints(ClipPlayer player, string clip, float time)
    {
        player.Sample(clip, time);
        // Four joints stand for the body. `Sample` has to come first, because the positions are
        // read from the pose it sets.
        return [.. ((Bone[])[Bone.Root, Bone.Eyes, Bone.ForeL, Bone.ForeR]).Select(bone => player.BonePosition((int)bone))];
    }
}
