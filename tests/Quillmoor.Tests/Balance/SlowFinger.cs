namespace Quillmoor.Tests.Balance;

/// <summary>A newcomer's mouse in a fight: leaves skills to themselves, and taps whoever winds up for a great blow, late and not fast.</summary>
public sealed class SlowFinger
{
    private const double ReactionSeconds = .8, SecondsBetweenTaps = .2;

    /// <summary>Of the way from the feet to the head.</summary>
    private const float Chest = .6f;

    private HeroActor? target;
    private double nextTap;

    /// <summary>Once a step. Keeps off windows.</summary>
    public void Act(ModuleDungeonControllerBase dungeon)
    {
        if (PlayedGame.Stack.Count > 0) return;
        if (!IsAsking(target)) Notice(dungeon.AllEnemyList.Find(IsAsking));
        if (target is null || GameTime.Now < nextTap) return;
        nextTap = GameTime.Now + SecondsBetweenTaps;
        Vector2 at = PlaceOf(target);
        Touch.Press(at);
        Touch.Release(at);
    }

    /// <summary>The sign over it says "Tap!".</summary>
    public static bool IsAsking(HeroActor? foe) => foe.Exists() && foe.AmIAlive && FingerKickProcedure.IsOffered(foe)
        && (foe.HasPickingNotiControl() || foe.actorState is HeroActorStateAttackWithWarmUp { IsWarmUpStarted: true, IsWarmUpDone: false });

    private static Vector2 PlaceOf(HeroActor foe)
    {
        Vector3 head = foe.actionControl.boxConnector.IndicatorPos.Position;
        Vector3 seen = UiProcedure.WorldToMainRenderTextureRelative(Vector3.Lerp(foe.Position, head, Chest) + foe.Owner.Aside);
        return new Vector2(seen.X, seen.Y) - UiProcedure.UserTouchPositionToTexturePosition(Vector2.Zero);
    }

    private void Notice(HeroActor? foe)
    {
        target = foe;
        nextTap = GameTime.Now + ReactionSeconds;
    }
}
