/*
 * Checks the effects that bodies, skills and panels show: which ones are made, where they are
 * placed, how long they live and how they are layered. Bodies come from a QuietInn that each test
 * case sets up and disposes of anew. Effects made through EffectProcedure are inspected directly,
 * while timers and panels are judged after some played time. The cache test depends on its order:
 * an effect is taken, released and then taken again.
 */
using Quillmoor.Art.Effects;
using static Quillmoor.Tests.PlayedGame;
using static Quillmoor.Tests.QuietInn;

namespace Quillmoor.Tests.ActorsTests;

public sealed class EffectTests : IDisposable
{
    private readonly QuietInn inn = new();

    public void Dispose() => inn.Dispose();

    [Fact]
    public void ABodyShowsItsOwnEffectsAndThoseOfItsSkillsAndNoOthers()
    {
        HeroActor guest = AddGuest(), dragon = AddGuest("Dragon_01", side: ActorFoeType.Enemy);
        Assert.All(Enum.GetValues<NotificationEffectType>(), type => Assert.NotNull(guest.InnHeadEvent.NotificationEffectManager.Create(type)));
        // CreateSkillHitEffectObject receives just the body, so the skill has to be set on it
        // first.
        guest.CurrentSkillSpec = guest.HeroData.HeroSkill!.ActiveSkills[0];
        Assert.Equal(ClientConstants.CameraInvisiblePosition, EffectProcedure.CreateSkillHitEffectObject(guest)!.Position);
        Assert.Null(EffectProcedure.CreateBreathMainEffect(guest));
        Assert.NotNull(EffectProcedure.CreateBreathMainEffect(dragon));

        EffectProcedure.CreateSleepEffect(guest, guest.HeroActorSpec.SleepBaseEffect);
        SceneObject first = guest.SleepEffect!;
        EffectProcedure.CreateSleepEffect(guest, guest.HeroActorSpec.SleepBaseEffect);
        // A body has one sleep effect at a time. Making the second destroys the first instead of
        // leaving it in the scene.
        Assert.False(first.Exists());
        Assert.Equal(guest.actionControl.boxConnector.IndicatorPos.Position, guest.SleepEffect!.Position);

        SceneObject wide = new("Wide") { new ParticleManager { MaxSizeRadius = 2 } };
        // Pairs of asked and resulting height above the guest. For this effect .5 is too low and
        // is raised to 1, while 1.5 is kept.
        foreach ((float asked, float placed) in ((float, float)[])[(.5f, 1), (1.5f, 1.5f)])
        {
            EffectProcedure.AdjustEffectHeight(guest, wide, guest.Position + Vector3.UnitY * asked);
            Assert.Equal(guest.Position.Y + placed, wide.Position.Y);
        }
    }

    [Fact]
    public void NoTwoStreaksOfBlowsLeanAlike()
    {
        HeroActor guest = AddGuest();
        guest.CurrentSkillSpec = guest.HeroData.HeroSkill!.ActiveSkills[0];
        float[] leans = new float[5];
        for (int i = 0; i < leans.Length; i++)
        {
            SceneObject streak = EffectProcedure.CreateSkillHitEffectObject(guest)!.FindObject("HitLine")!;
            // The recipe is drawn into a canvas of its own, placed like the streak, so that the
            // roll it ends up with can be read without a picture.
            EffectCanvas canvas = new() { Place = streak.Matrix };
            streak.Get<Effect>()!.Recipe!.Draw(time: 0, strength: 1, canvas);
            leans[i] = float.RadiansToDegrees(canvas.Sprites[0].Roll);
            Step();
        }

        // Compares exact values, so two equal leans among the five fail the test.
        Assert.Equal(leans.Length, leans.Distinct().Count());
        Assert.All(leans, lean => Assert.InRange(lean, -5, 25));
    }

    [Fact]
    public void AParkedEffectComesBackWithItsWholeLife()
    {
        SceneObject effect = Game.EffectCache.GetNewInstance("puff", Template);
        Play("wait .2");
        Game.EffectCache.ReleaseEffect(effect.Get<EffectDestroyTimer>());
        Play("wait 1");
        Assert.Same(effect, Game.EffectCache.GetNewInstance("puff", Template));
        // The parked effect is handed out once. A second request under the same key gets a new
        // one.
        Assert.NotSame(effect, Game.EffectCache.GetNewInstance("puff", Template));
        // The life is .3 s, of which .2 s had passed before parking. Without a fresh start the
        // effect would end .1 s from here, but it must last beyond .2 s and be gone by .35 s.
        Play("wait .2");
        Assert.True(effect.ActiveInTree);
        Play("wait .15");
        Assert.False(effect.Exists());

        static SceneObject Template() => EffectBook.Layout("SleepZ_01")!().With(new EffectDestroyTimer { Time = .3f });
    }

    [Fact]
    public void ATimerThatLandsOnZeroStillEndsItsEffectAndNoTimerNever()
    {
        SceneObject timed = new("Timed") { new EffectSelfDestroyer { timer = 2 * GameTime.Step } };
        // An unset timer means no end, whereas one of two steps reaches exactly zero and must
        // count as run out.
        SceneObject endless = new("Endless") { new EffectSelfDestroyer() };
        Play("wait .1");
        Assert.False(timed.Exists());
        Assert.True(endless.Exists());
    }

    [Theory]
    [InlineData(3000, 4)]
    [InlineData(4000, 10)]
    public void AnEffectInAPanelLiesAtItsMarkerOrOverEverything(int queue, int depth)
    {
        // With 3000 the effect takes the depth of its marker, 4. With 4000 it goes one above the
        // deepest sprite of the panel, 9 + 1 = 10.
        Sprite marker = new() { Depth = 4 };
        Effect effect = new();
        UIEffectRenderQControl control = new() { QCount = queue };
        // The sprite at depth 9 sits in a child object, so the search for the highest depth has to
        // go down the tree.
        SceneObject button = new("Button") { new Panel(), marker, new SceneObject("Top") { new Sprite { Depth = 9 } } };
        button.Add(new SceneObject("Fire") { effect, control });
        control.SetFakeSprite(marker);
        Play("wait .1");
        Assert.Equal(depth, effect.Depth);
    }
}
