namespace Quillmoor;

/// <summary>Fetches bodies for a labor party.</summary>
public static class HeroLaborEventHeroActorControl
{
    /// <summary>Afterwards the hero has a body that stands in no level.</summary>
    public static IEnumerator<Wait> LoadHeroActor(HeroData hero)
    {
        HeroDataManager heroes = Game.PlayerData.HeroManager;
        while (hero.IsCreatingByInnHeroCountManager || heroes.IsCreatingActor(hero)) yield return Wait.Frame;

        Game.InnHeroCountManager.AddHero(hero);
        if (hero.Actor is not { } body)
        {
            yield return Wait.For(heroes.CreateActor(hero));
            yield break;
        }

        HeroProcedure.TeleportHeroFromContainingLevel(body);
        body.Tactics.StopTactics();
    }
}
