namespace Quillmoor;

/// <summary>Takes heroes into the bedroom and out of it.</summary>
public static class BedProcedure
{
    private static GameInstance Game => GameInstance.Instance;

    /// <summary>The hero vanishes from where it is, comes in by the bedroom's left door and goes to its bed.</summary>
    public static IEnumerator<Wait> SendHeroToRest(HeroData hero)
    {
        if (hero.UsingBed?.Bedroom.LvData is not { } bedroom) yield break;
        if (hero.Actor is { } body)
        {
            EffectProcedure.CreateDisappearEffect(body.Position);
            HeroProcedure.HideHero(body);
            HeroProcedure.RemoveHeroActorOnly(hero);
        }

        yield return Wait.For(Game.HeroSpawnManager.SpawnHero(hero, bedroom, enterOnInit: true, throughLeftDoor: true, ActorFoeType.Friend));
        while (hero is { UsingBed: not null, Actor.Tactics.TacticsName: ClientConstants.Tactics_NewlyActivatedHeroFromLeft }) yield return Wait.Frame;
        if (hero is { UsingBed: not null, Actor: not null }) Interrupt(hero, ClientConstants.Tactics_BedroomUser);
    }

    /// <summary>The hero gets up and leaves the inn.</summary>
    public static void StopResting(HeroData hero)
    {
        if (hero.Actor is not null) Interrupt(hero, ClientConstants.Tactics_BedroomLeaving);
        Game.BedManager.LeaveTheBed(hero);
    }

    private static void Interrupt(HeroData hero, string tactics) => hero.SetInterrupt(TacticsContext.InterruptFlagType.EscapeToSafePosition, tactics);
}
