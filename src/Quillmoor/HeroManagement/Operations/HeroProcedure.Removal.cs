namespace Quillmoor;

// Death, and taking bodies and records out of the game.
public static partial class HeroProcedure
{
    /// <summary>What follows when a dead body has come to rest.</summary>
    public static void Kill(HeroData heroData)
    {
        if (heroData.Actor is not { IsRemoving: false } body) return;
        switch (heroData.FoeType)
        {
            case ActorFoeType.Friend:
                KillFriend(heroData);
                break;
            case ActorFoeType.Enemy:
                body.CombatHeadEvent.ClearAll();
                if (body.CarpetActive) HideMonster(body);
                else RemoveMonster(heroData);
                break;
            case ActorFoeType.NPC:
                throw new InvalidOperationException("Killing NPC Hero");
        }
    }

    /// <summary>The body stays, unseen, until it is revived; outside the arena a relic marks the spot.</summary>
    public static void KillFriend(HeroData heroData)
    {
        HeroActor body = heroData.Actor!;
        TurnOff(body);
        if (!body.Status.IsPvP) heroData.GenRelicAt(body.Position, body.Owner.Angles);
    }

    public static void KillMonster(HeroData? heroData) => RemoveMonster(heroData);

    public static void RemoveMonster(HeroData? heroData)
    {
        if (heroData?.Actor is { } body && body.Exists()) HideMonster(body);
        RemoveHero(heroData);
    }

    /// <summary>Rewards come from the server when the run ends.</summary>
    public static void GiveKillReward(HeroData defender)
    {
        if (defender is { FoeType: ActorFoeType.Friend, Actor.Status.IsPvP: false })
            LoggerQM.Warning("[HeroData] KillReward is called by killing friend");
    }

    /// <summary>Drops what the kind leaves behind, upright.</summary>
    public static void GenGoldProp(HeroData hero) => hero.GenUnattachedRelicAt(hero.Actor!.Position, hero.Actor.Owner.Angles with { X = 0 });

    public static void RemoveHero(HeroData? heroData)
    {
        RemoveHeroActorOnly(heroData);
        RemoveHeroDataOnly(heroData);
    }

    /// <summary>The body is gone when this returns, and the hero's visit to the inn is over, also when there was no body.</summary>
    public static void RemoveHeroActorOnly(HeroData? heroData)
    {
        if (heroData is null || (heroData.Actor is { IsRemoving: true } leaving && leaving.Exists())) return;
        EndVisit(heroData);
        if (heroData.Actor is not { } body) return;
        heroData.DestroyRelic();
        Heroes.DeactivateHiredHero(heroData);
        DestroyBody(body);
        heroData.Actor = null;
    }

    /// <summary>A copy of a hero takes nothing with it, even when it has the hero's id.</summary>
    public static void RemoveHeroDataOnly(HeroData? heroData)
    {
        if (heroData is null) return;
        heroData.DestroyRelic();
        if (heroData is { IsHired: false, Actor.Status.IsPvP: false }) Game.HeroSpawnManager.RemoveImmediately(heroData);
        else if (Heroes.Contains(heroData)) Heroes.RemoveHeroData(heroData.InstanceID);
    }

    /// <summary>For a body that removes itself in the middle of its own step. The hero can have a new one at once.</summary>
    public static void RemoveHeroDelayed(HeroData heroData)
    {
        if (heroData.Actor is not { } body) return;
        body.TurnOffRendering();
        Game.DelayedTaskManager.AddTask(new DelayedHeroActorRemover(heroData));
    }

    /// <summary>The inn no longer counts the guest, hero or citizen, and no scene holds it there.</summary>
    public static void EndVisit(HeroData guest)
    {
        Game.InnHeroCountManager.RemoveHeroFromQueue(guest);
        Game.InnCitizenCountManager.RemoveHeroFromQueue(guest);
    }

    private static void HideMonster(HeroActor body)
    {
        body.DestroyAuraEffect();
        TurnOff(body);
    }

    private static void TurnOff(HeroActor body)
    {
        body.TurnOffRendering();
        body.actionControl.boxConnector.TurnOffHitBox();
    }

    /// <summary>Gives back all that the body has loaded, even when its level has taken it along already.</summary>
    private static void DestroyBody(HeroActor body)
    {
        ActorControl actors = Game.ActorController;
        if (body.Exists())
        {
            body.SetIsRemoving();
            body.ContainingLevel?.RemoveActor(body);
            body.InnHeadEvent.ClearAll();
            body.CombatHeadEvent.ClearAll();
            body.Tactics.StopTactics();
            body.moveControl.Stop();
            actors.UnloadMaterials(body.Owner);
            body.Owner.DestroyNow();
        }

        body.EffectManager?.UnloadEffects();
        string prefabName = body.HeroActorSpec.PrefabName;
        actors.UnloadPrefabs(prefabName);
        if (Game.HeroActorPrefabSpec.FindByName(prefabName) is { } template) actors.UnloadAnimations(template.VariantFrom);
    }

    /// <summary>Takes the body from its hero at once, and destroys it at the end of the frame.</summary>
    public sealed class DelayedHeroActorRemover : DelayedTask
    {
        public DelayedHeroActorRemover(HeroData hero)
        {
            TargetActor = hero.Actor!;
            if (hero.InstanceID == 0) Game.HeroSpawnManager.RemoveImmediately(hero);
            else Heroes.DeactivateHiredHero(hero);
            EndVisit(hero);
            hero.Actor = null;
        }

        public HeroActor TargetActor { get; }

        public override void Process() => DestroyBody(TargetActor);
    }
}
