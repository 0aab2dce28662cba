/*
 * Poses whole figures and measures where their bones, meshes and colliders end up. `Make` gives a
 * body, its `ClipPlayer` is told what to play or to sample at a fixed time, and `Loop.Step` moves
 * the game on by a frame where time matters. Bones are addressed by the number behind `Bone`,
 * which also stands in the X coordinate of the mesh corners. Lengths are in the units of the
 * scene, with the floor at height 0 and figures facing +z.
 */
using Quillmoor.Art.Figures;

namespace Quillmoor.Art.Tests.Figures;

public sealed class BodyTests : FigureTest
{
    public static readonly TheoryData<string> Builds = ["Pip_01", "Thorben_01", "Oswin_02", "Seraphine_03", "BigWim_03"];

    /// <summary>The posed corners of one bone.</summary>
    private static Vector3[] Corners(SceneObject body, Bone bone)
    {
        MeshBody shown = body.Find<MeshBody>()!;
        Matrix4x4 posed = shown.Bones![(int)bone];
        // The X coordinate of a corner holds the number of the bone that carries it, so one matrix
        // is enough to pose the corners picked here.
        return [.. shown.Mesh!.Positions.Where((_, i) => shown.Mesh.Coordinates[i].X == (int)bone).Select(at => Vector3.Transform(at, posed))];
    }

    [Theory]
    [MemberData(nameof(Builds))]
    public void TallAndSmallSitOnTheSeatAndStayThereWhenTheyStretch(string name)
    {
        ClipPlayer player = Make(name).Find<ClipPlayer>()!;
        player.Play("SitLoop_01");
        // Blended over the sitting clip, so that the stretching of the idle clip must not lift or
        // sink the hips.
        player.Blend("Idle_01");
        for (int frame = 0; frame < 240; frame++)
        {
            Loop.Step();
            // The seat is at .43, and the hips may be .06 to .14 above it: between .49 and .57 for
            // tall and small alike.
            Assert.InRange(player.BonePosition((int)Bone.Root).Y, .43f + .06f, .43f + .14f);
        }
    }

    [Theory]
    [MemberData(nameof(Builds))]
    public void SleepersLieOnTheMattressInANightCapAndComeBackAsTheyWere(string name)
    {
        SceneObject body = Make(name);
        (ClipPlayer player, MeshBody shown) = (body.Find<ClipPlayer>()!, body.Find<MeshBody>()!);
        // Kept to compare by reference: in bed another mesh has to be shown, and afterwards this
        // very one again.
        Mesh day = shown.Mesh!;

        // a figure looks at the viewer, so the viewer's left is its +x
        foreach ((string bed, int side) in (ReadOnlySpan<(string, int)>)[("SleepL", 1), ("SleepR", -1)])
        {
            Watch(bed + "Start_01");
            Vector3 hips = player.BonePosition((int)Bone.Root), neck = player.BonePosition((int)Bone.Head);
            // `side` turns the test round for the other bed: with the hips at x 0 and the neck at
            // -.5, `SleepR` gives -.5 * -1 = .5, which is above .3, while `SleepL` would fail.
            Assert.True(hips.Y is > .6f and < .85f && MathF.Abs(hips.Z + .95f) < .1f && (neck.X - hips.X) * side > .3f, $"{bed}: {hips}, {neck}");
            Assert.All(Corners(body, Bone.ShinL), corner => Assert.InRange(corner.X, -1.08f, 1.08f));
            Assert.True(shown.Mesh != day && shown.ShadowWidth == 0);
            AssertFingerAndIndicatorFindTheHead();
            Watch(bed + "End_01");
            AssertFingerAndIndicatorFindTheHead();
            Assert.InRange(Corners(body, Bone.ShinL).Min(corner => corner.Y), -.03f, .03f);
            Assert.True(shown.Mesh == day && shown.ShadowWidth > 0);
        }

        void AssertFingerAndIndicatorFindTheHead()
        {
            // The indicator has to hang above the eyes wherever the head now lies, not where it
            // was when the figure stood.
            Vector3 eyes = player.BonePosition((int)Bone.Eyes), above = body.FindObject("IndicatorPos")!.Position - eyes;
            Assert.True(MathF.Abs(above.X) < .3f && MathF.Abs(above.Z) < .6f && above.Y > .3f, $"{above}");
            List<Hit> hits = [];
            // The ray starts in front of the figure at z 9, level with the eyes, and runs back 20
            // units, past the bed.
            Picking.Along(new(eyes with { Z = 9 }, -Vector3.UnitZ), 20, hits);
            Assert.Contains(hits, hit => hit.Collider.Owner.Name == "PickingBox");
        }

        void Watch(string clip)
        {
            // Ends when the clip does, so it must not be given one that loops. The pose is asked
            // for before each step, as drawing a figure would do.
            for (player.Play(clip); player.IsPlaying(clip); Loop.Step()) player.CurrentPose();
        }
    }

    [Fact]
    public void WeaponsStayInTheHandUntilTheGamePutsThemAway()
    {
        foreach (string name in FigureArt.Heroes)
        {
            SceneObject body = Make(name);
            ClipPlayer player = body.Find<ClipPlayer>()!;
            foreach (float time in (float[])[0, .2f, .4f])
            {
                player.Sample("Attack_01", time);
                Vector3 grip = player.BonePosition((int)Bone.Main);
                // The corner of the right forearm that is nearest to the grip stands for the hand.
                Assert.True(Corners(body, Bone.ForeR).Min(corner => Vector3.Distance(corner, grip)) < .16f, name);
            }

            // Moving the weapon to the other holder is how the game puts it away. The weapon bone
            // then has to be found behind the back, at negative z.
            body.FindObject("WeaponMesh_R")!.SetParent(body.FindObject("WeaponSwap_R"));
            player.Sample("Stand_01", 0);
            Assert.True(player.BonePosition((int)Bone.Main).Z < -.2f, name);
            Assert.InRange(player.CurrentPose()![(int)Bone.ForeR].Angles.X, -20, -12);
            // Takes the hero out of the scene before the next one is made.
            body.DestroyNow();
        }
    }

    [Fact]
    public void OnlyWhoFacesAViewerAboveHimLooksUp()
    {
        SceneObject body = Make("Isbet_03");
        ClipPlayer player = body.Find<ClipPlayer>()!;
        // Measured while there is no camera, as the height of the head to compare with.
        float unseen = Raised(180);
        SceneObject eye = new("Eye") { new Camera() };
        eye.LocalAngles = new(31, 0, 0);
        // The camera looks along +z, so a figure turned by 180 degrees faces it and has to raise
        // its head by more than 15 degrees. At 0 it looks away, and the head may differ by less
        // than 1.
        Assert.Equal((true, true), (Raised(180) > unseen + 15, MathF.Abs(Raised(0) - unseen) < 1));

        float Raised(float turn)
        {
            body.LocalAngles = new(0, turn, 0);
            Loop.Step();
            player.Sample("BStand_01", 0);
            // A raised head has a negative X angle; the sign is turned so that more means higher.
            return -player.CurrentPose()![(int)Bone.Head].Angles.X;
        }
    }

    [Fact]
    public void ACoarseFigureIsFineWhileTheCameraIsNear()
    {
        SceneObject body = Make("Bodo_01"), eye = new("Eye") { new Camera() };
        (ClipPlayer player, MeshBody shown) = (body.Find<ClipPlayer>()!, body.Find<MeshBody>()!);
        Mesh coarse = shown.Mesh!;
        Look(from: 25);
        Assert.True(shown.Mesh == coarse);

        while (shown.Mesh == coarse) Look(from: 8);
        // The fine mesh may take several frames to appear, which is why the near look is repeated
        // until the mesh changes. The outline comes with it and has to go again at a distance.
        Assert.True(shown.Mesh!.Triangles > 2 * coarse.Triangles && shown.DrawnMaterial!.OutlineWidth > 0);

        Look(from: 25);
        Assert.True(shown.Mesh == coarse && shown.DrawnMaterial!.OutlineWidth == 0);

        void Look(float from)
        {
            eye.Position = new(0, 1, -from);
            player.CurrentPose();
            Loop.Step();
        }
    }

    [Fact]
    public void ACupGoesWithTheHandAlsoInACopyOfTheBody()
    {
        SceneObject body = Make("Bodo_01").Clone();
        // Hung on the holder of the copy, so the cup moves only if the copy drives its own holders
        // and not those of the body it was made from.
        SceneObject cup = new("Cup", body.FindObject("EventHandSwap_R"));
        ClipPlayer player = body.Find<ClipPlayer>()!;
        player.Play("Drinking_01");
        Pass(1.7f);
        Assert.True(Vector3.Distance(cup.Position, player.BonePosition((int)Bone.Mouth)) < .35f);
        // The figure faces +z, so an upper side that leans towards -z leans back to the face.
        Assert.True(cup.Up.Z < -.5f, "the cup is tipped towards the mouth");
    }

    [Fact]
    public void TwinsBlinkButNotTogether()
    {
        ClipPlayer[] twins = [.. Enumerable.Range(0, 6).Select(_ => Make("Slime_01").Find<ClipPlayer>()!)];
        int[] shut = new int[twins.Length];
        for (int frame = 0; frame < 186; frame++)
        {
            Loop.Step();
            bool[] closed = [.. twins.Select(twin => twin.CurrentPose()![(int)Bone.Eyes].Scale.Y < .5f)];
            // In each frame at least one of the six has its eyes open. A lid counts as shut when
            // the eyes are squeezed below half their height.
            Assert.Contains(false, closed);
            for (int i = 0; i < shut.Length; i++) shut[i] += closed[i] ? 1 : 0;
        }

        // Each twin has to be shut for 6 to 9 of the 186 frames, so one that does not blink fails,
        // and so does one that dozes.
        Assert.All(shut, frames => Assert.InRange(frames, 6, 9));
    }

    [Theory]
    [InlineData("Pip_01")]
    [InlineData("Slime_01")]
    [InlineData("Bat_01")]
    [InlineData("Dragon_01")]
    public void ARayAtTheFaceMeetsBothColliders(string name)
    {
        SceneObject body = Make(name);
        Vector3 eyes = body.Find<ClipPlayer>()!.BonePosition((int)Bone.Eyes);
        List<Hit> hits = [];
        Picking.Along(new(eyes with { Z = 9 }, -Vector3.UnitZ), 20, hits);
        // The order counts: the ray has to report the picking box first and the hit box second,
        // and nothing else.
        Assert.Equal(["PickingBox", "HitBox"], hits.Select(hit => hit.Collider.Owner.Name));
        Assert.True(body.FindObject("IndicatorPos")!.Position.Y > eyes.Y + .3f);
    }

    [Fact]
    public void PosingAllocatesNothing()
    {
        ClipPlayer[] players = [.. ((string[])["Bodo_03", "Spider_01", "Dragon_01"]).Select(name => Make(name).Find<ClipPlayer>()!)];
        string[] clips = [.. players[0].ClipNames];
        // A first round that is not measured, so that what is set up once on first use does not
        // count as an allocation of posing.
        PoseAll();
        Assert.Equal(0, Allocations.Least(PoseAll));

        void PoseAll()
        {
            foreach (string clip in clips)
                foreach (ClipPlayer player in players)
                {
                    player.Sample(clip, .3f);
                    player.BoneMatrices();
                }
        }
    }

    [Theory]
    [InlineData("Pip_01", "Walk_01", 1.5f)]
    [InlineData("Thorben_01", "Walk_01", 1.5f)]
    [InlineData("Seraphine_03", "Walk_02", 2.1f)]
    [InlineData("BigWim_03", "MakingWalk_01", 1.5f)]
    [InlineData("Oswin_02", "Run_01", 4f)]
    [InlineData("Sorrel_03", "Walk_01", 1.5f)]
    [InlineData("Dragon_01", "Walk_01", .6f)]
    public void AFootThatCarriesTheBodyStaysWhereItWasPut(string name, string gait, float speed)
    {
        SceneObject body = Make(name);
        ClipPlayer player = body.Find<ClipPlayer>()!;
        player.GroundSpeed = speed;
        player.Play(gait);
        // The point on the floor straight below the pivot of the left shin, before any pose. The
        // bone's matrix carries it along as the foot.
        Vector3 sole = player.Skeleton!.Pivots[(int)Bone.ShinL] with { Y = 0 };
        // The share of a round during which the foot bears the body, centred on the middle of the
        // clip: from .3 to .7 when walking, from .36 to .64 when running.
        float grounded = gait.StartsWith("Run", StringComparison.Ordinal) ? .28f : .4f;
        List<float> places = [];
        for (float turn = 0; turn < .5f + grounded / 2; turn = player.TimeOf(gait) / player.ClipOf(gait)!.Length)
        {
            // Place of the body plus place of the foot within it. While the body moves forward,
            // the foot has to slide back at the same speed for the sum to stand still.
            if (turn > .5f - grounded / 2) places.Add(body.Position.Z + Vector3.Transform(sole, player.BoneMatrices()![(int)Bone.ShinL]).Z);
            body.Position += Vector3.UnitZ * speed * GameTime.Step;
            Loop.Step();
        }

        Assert.InRange(places.Max() - places.Min(), 0, .04f);
    }
}
