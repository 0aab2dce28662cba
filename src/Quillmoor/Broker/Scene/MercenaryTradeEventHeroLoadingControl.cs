namespace Quillmoor;

/// <summary>Takes the traded heroes out of the inn, and gives the first few of them a fresh body for their walk.</summary>
public sealed class MercenaryTradeEventHeroLoadingControl
{
    private const int MaxHeroCountForEvent = 5;

    private readonly List<FrameTask> loading = [];

    public void ReadyHeroes(List<HeroData> heroes)
    {
        loading.Clear();
        foreach ((int i, HeroData hero) in heroes.Index()) loading.Add(Game.ActorController.Run(WaitForActorReady(hero, i < MaxHeroCountForEvent)));
    }

    /// <summary>A hero whose body could not be made leaves without one.</summary>
    public bool AreHeroesReady() => loading.TrueForAll(task => task.IsDone);

    private static IEnumerator<Wait> WaitForActorReady(HeroData hero, bool showActor)
    {
        HeroDataManager heroes = Game.PlayerData.HeroManager;
        yield return Wait.For(heroes.WaitForActorCreationgDone(hero));
        if (hero.Actor is { } body)
        {
            EffectProcedure.CreateDisappearEffect(body.Position);
            HeroProcedure.HideHero(body);
            HeroProcedure.RemoveHeroActorOnly(hero);
        }

        if (!showActor) yield break;
        yield return Wait.For(heroes.CreateActor(hero));
        Game.InnHeroCountManager.AddHero(hero);
        Game.InnHeroCountManager.SetHeroMustStay(hero);
    }
}
