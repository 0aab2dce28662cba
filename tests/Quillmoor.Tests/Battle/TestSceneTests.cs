/*
 * Drives the developer scenes for trying out skills and animations, and checks the outlines drawn
 * for skill ranges. Play runs script commands against the interface while stepping the game loop,
 * and Await waits for a state that no command can express. The scene tests build their own inn
 * around one scene and dispose of it at the end.
 */
using System.Runtime.CompilerServices;
using Quillmoor.Tests.TacticsTests;

namespace Quillmoor.Tests.BattleTests;

public class TestSceneTests
{
    [Fact]
    public void AChosenSkillLandsOnTheFoeAndAnotherHeroBeginsAfresh()
    {
        using Inn inn = new(() => MainScene.BuildAround(CharacterSkillControl.Build));
        using HeardLog errors = new();
        Play("tap Hero/Select", "tap Aggie_01");
        CharacterSkillControl scene = Scene.Find<CharacterSkillControl>()!;
        Await(() => scene.heroControl.IsReady);
        HeroActor first = scene.heroControl.HeroData!.Actor!;
        // The foe's parameters are held on to here, because the same object is read again after
        // the hero has been exchanged.
        ActorParameter foe = first.ActionTargetActor!.HeroData.Parameters;
        int health = foe.CurHP;
        Play("tap Skill/Select", "tap Fireball", "tap Use");
        Await(() => foe.CurHP < health);

        first.ActionTargetActor.AddBuff(Game.BuffSpecManager.Find("Dizzy")!, first);
        // Five seconds at 60 frames each. Even under a condition that would turn it on others, the
        // foe must not start any tactics.
        Inn.Frames(5 * 60);
        Assert.Equal("", first.ActionTargetActor.Tactics.TacticsName);

        scene.heroControl.SelectHero(Game.HeroSpec.HeroList.Find(kind => kind.UniqueName == "Dragon_01")!);
        Await(() => !first.Exists() && scene.heroControl.IsReady);
        Play("expect Skill/Name Insert Skill Name", "gone Use");
        // The new hero and the foe are the only two bodies left, and the foe has its starting
        // health again.
        Assert.Equal((2, health), (Scene.FindAll<HeroActor>().Count, foe.CurHP));
        Assert.Empty(errors.Take());
    }

    [Fact]
    public void TheViewerPlaysTheClipsOfOneBodyOnly()
    {
        using Inn inn = new(() => MainScene.BuildAround(CharacaterAnimationControl.Build));
        CharacaterAnimationControl viewer = Scene.Find<CharacaterAnimationControl>()!;
        Play("expect Animations/Warning 캐릭터 넣으삼!");
        Inn.Finish(viewer.AddBody("Bodo_01"));
        HeroActor body = viewer.TargetHeroActor!;
        // Index 3 needs a body with at least four clips.
        Play("tap " + viewer.AnimationNames[3]);
        Assert.True(body.actionControl.IsPlaying(viewer.AnimationNames[3]));
        Inn.Finish(viewer.AddBody("Slime_01"));
        Play("expect Animations/Warning 캐릭터 하나만 넣으삼!", "gone Animations/List");
    }

    [Fact]
    public void OutlinesTurnWithTheBody()
    {
        using Inn inn = new();
        HeroActor body = Inn.Body("Bodo_01");
        body.SetPosition(default);
        body.Owner.Angles = new(0, 90, 0);
        SkillSpec skill = new() { SkillRangeType = SkillRangeType.Box, SkillRangeX = 2, SkillRangeY = 4 };
        // No distance is set, so the box is centred on the body. The turn of 90 degrees lays its
        // depth of 4 along X and its width of 2 along Z, giving corners at ±2 and ±1.
        Assert.Equal([(-2, 1), (-2, -1), (2, -1), (2, 1)], SkillRangeDebugDrawer.LinesOf(body, skill).Select(line => OnFloor(line.From)));
        skill = new() { SkillRangeType = SkillRangeType.Circle, SkillRangeDegree = 90, SkillRangeRadius = MathF.Sqrt(2) };
        // The sector opens 45 degrees to either side of +X. With a radius of √2 its first two
        // lines end at √2 * cos 45° = 1 along X and ±1 along Z.
        Assert.Equal([(1, -1), (1, 1)], SkillRangeDebugDrawer.LinesOf(body, skill).Take(2).Select(line => OnFloor(line.To)));
    }

    /// <summary>
    /// Rounding removes the noise of the rotation, so that points can be compared exactly.
    /// </summary>
    private static (float, float) OnFloor(Vector3 point) => (MathF.Round(point.X, 3), MathF.Round(point.Z, 3));

    /// <summary>
    /// The condition's source text is passed on by the compiler, which lets a wait be told apart
    /// from others by what it waits for.
    /// </summary>
    private static void Await(Func<bool> condition, [CallerArgumentExpression(nameof(condition))] string text = "")
    {
        Inn.Finish(Steps(), text);

        IEnumerator<Wait> Steps()
        {
            yield return Wait.Until(condition);
        }
    }

    private static void Play(params string[] commands)
    {
        ScriptDriver script = GameScript.Create("test", commands, clock: null);
        // The script steps before the loop does, so a script that is done at its first step costs
        // no frame.
        for (script.Step(); !script.IsDone; script.Step()) Loop.Step();
        Assert.Null(script.Failure);
    }
}
