namespace Quillmoor;

/// <summary>Takes heroes into the bedroom and out of it, and says what a stay there is like.</summary>
public static class BedProcedure
{
    /// <summary>The hero vanishes from where it is, comes in by the bedroom's left door and goes to its bed.</summary>
    public static IEnumerator<Wait> SendHeroToRest(HeroData hero)
    {
        while (hero.IsCreatingByInnHeroCountManager || Game.PlayerData.HeroManager.IsCreatingActor(hero)) yield return Wait.Frame;
        if (hero.UsingBed?.Bedroom.LvData is not { } bedroom) yield break;
        if (hero.Actor is { } body)
        {
            EffectProcedure.CreateDisappearEffect(body.Position);
            HeroProcedure.HideHero(body);
            HeroProcedure.RemoveHeroActorOnly(hero);
        }

        yield return Wait.For(Game.HeroSpawnManager.SpawnHero(hero, bedroom, enterOnInit: true, throughLeftDoor: true, ActorFoeType.Friend));
        while (hero is { UsingBed: not null, Actor.Tactics.TacticsName: ClientConstants.Tactics_NewlyActivatedHeroFromLeft }) yield return Wait.Frame;
        if (hero is not { UsingBed: { } bed, Actor: not null }) yield break;

        Game.BedManager.UpdatePlaceOf(bed);
        Interrupt(hero, ClientConstants.Tactics_BedroomUser);
    }

    /// <summary>The hero gets up and leaves the inn.</summary>
    public static void StopResting(HeroData hero)
    {
        if (hero.Actor is not null) Interrupt(hero, ClientConstants.Tactics_BedroomLeaving);
        Game.BedManager.LeaveTheBed(hero);
    }

    /// <summary>What a stay in the bedroom as it is now costs and gives.</summary>
    public static BedroomSpec GetCurrentSpec() =>
        Game.BedroomSpecManager.GetSpec(Game.PlayerData.LevelManager.FindLevel(LevelType.Bedroom)?.Level ?? 1);

    public static string GetBedName(int bedIndex) => $"{ConstString.UI_Bedroom_BedTitle} {bedIndex + 1}";

    public static string GetBuffText(BedroomSpec bedroom) =>
        SkillDescriptions.Of(Game.BedroomSpecManager.GetBuff(bedroom.BedroomLevel, Game.PassiveSkillSpec));

    public static string GetBuffDurationText(BedroomSpec bedroom) =>
        string.Format(ConstString.UI_Bedroom_EffectDuration,
            DurationUIProcedure.InWords(TimeSpan.FromSeconds(bedroom.MaintainTimeSec), DurationUnit.Minute));

    private static void Interrupt(HeroData hero, string tactics) => hero.SetInterrupt(TacticsContext.InterruptFlagType.EscapeToSafePosition, tactics);
}
