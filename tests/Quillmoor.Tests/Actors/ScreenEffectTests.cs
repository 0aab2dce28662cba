/*
 * Looks at the effects under the UI effect camera, where Shown lists those still alive, after a
 * press and after a level-up. Both tests play on one shared MainScreen, so each waits until its
 * effects are gone, and the press test sets the time scale back to 1.
 */
using Quillmoor.Art.Effects;

namespace Quillmoor.Tests.ActorsTests;

public sealed class ScreenEffectTests : IClassFixture<MainScreen>
{
    private static List<Effect> Shown => UiEffectCameraManager.Instance.Owner.FindAll<Effect>().FindAll(effect => effect.IsAlive);

    [Fact]
    public void APressSparklesOnceUnderTheFingerAlsoInAPause()
    {
        Vector2 finger = new(-120, 200);
        // With game time standing still, the sparkle has to appear and end by another clock.
        GameTime.Scale = 0;
        Touch.Press(finger);
        Inn.Frames(10);
        Vector2 at = Vector2.Transform(default, InterfaceRoot.PlaceOf(Assert.Single(Shown).Owner));
        Assert.InRange(Vector2.Distance(finger, at), 0, .5f);
        // The finger is still down here, so an empty list shows that holding it brings no further
        // sparkles.
        Inn.Frames(40);
        Assert.Empty(Shown);
        Touch.Release(finger);
        Touch.Press(-finger);
        Inn.Frames(10);
        at = Vector2.Transform(default, InterfaceRoot.PlaceOf(Assert.Single(Shown).Owner));
        Assert.InRange(Vector2.Distance(-finger, at), 0, .5f);
        Touch.Release(-finger);
        Inn.Frames(40);
        GameTime.Scale = 1;
    }

    [Fact]
    public void ANewLevelIsCelebratedByAnEffectFromItsBundle()
    {
        // The effect comes from what this task loads, so it can't be created before the task is
        // done.
        FrameTask loading = Game.Run(Game.CommonEffectManager.LoadEffects());
        while (!loading.IsDone) Inn.Frames(1);

        EffectProcedure.CreateLevelUpEffect(MainUiConnector.Instance.UiRoot.Position);
        Assert.Equal("fx_innlevelup_01", Assert.Single(Shown).Recipe!.Name);
        Inn.Frames(120);
        Assert.Empty(Shown);
    }

    [Fact]
    public void TheCommonEffectsAreDownloaded() =>
        Assert.Empty(CommonEffectNames.CommonEffects.Select(EffectLoader.GetPrefabName).Except(EffectBook.Downloaded));
}
