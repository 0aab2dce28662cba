/*
 * Builds a hero's body over several frames, with a shared set holding the heroes whose body is
 * still in the making. The hero gets its Actor before sounds and effects are loaded, so an Actor
 * alone doesn't mean that the body is ready. Waiters watch the set, then check Actor, since
 * success and failure both end the wait.
 */
namespace Quillmoor;

// Bodies take some frames to make.
public sealed partial class HeroDataManager
{
    private readonly HashSet<HeroData> actorCreationStatus = [];

    public bool IsCreatingAnyActor => actorCreationStatus.Count > 0;

    public bool IsCreatingActor(HeroData hero) => actorCreationStatus.Contains(hero);

    public FrameTask StartCreatingActor(HeroData hero) => Game.ActorController.Run(CreateActor(hero));

    /// <summary>
    /// The body waits out of sight. Asked twice at once, there is still only one; after a failure the hero has none.
    /// </summary>
    public IEnumerator<Wait> CreateActor(HeroData heroData)
    {
        if (IsCreatingActor(heroData))
        {
            yield return Wait.For(WaitForActorCreationgDone(heroData));
            yield break;
        }

        if (heroData.Actor.Exists()) throw new InvalidOperationException($"[HeroDataManager] already has HeroActor: {heroData.HeroSpec.UniqueName}");
        // Entered before the first yield: Actor stays null until Attach, so only this entry makes
        // a second request wait.
        actorCreationStatus.Add(heroData);
        ActorContainer made = new();
        bool isComplete = false;
        try
        {
            yield return Wait.For(Game.ActorController.CreateActor(heroData.HeroSpec.ActorName, made));
            if (made.Actor is not { } body) yield break;
            Attach(body, heroData);

            // On the body, so that the loading ends if somebody removes it meanwhile.
            FrameTask loading = body.Run(LoadSoundsAndEffects(body));
            yield return Wait.ForOutcome(loading);
            // During loading the body may have been destroyed or taken from its hero; neither
            // counts as complete.
            isComplete = !loading.HasFailed && heroData.Actor == body && body.Exists();
            if (isComplete && heroData.IsHired) SetActiveHiredHero(heroData);
        }
        finally
        {
            actorCreationStatus.Remove(heroData);
            // Without a made body there is nothing to take down, as after the early exit above.
            if (!isComplete && GameInstance.Exists && made.Actor.Exists()) HeroProcedure.RemoveHeroActorOnly(heroData);
        }
    }

    /// <summary>Also ends when the body could not be made.</summary>
    public IEnumerator<Wait> WaitForActorCreationgDone(HeroData? heroData)
    {
        while (heroData is not null && IsCreatingActor(heroData)) yield return Wait.Frame;
    }

    private static void Attach(HeroActor body, HeroData hero)
    {
        hero.Actor = body;
        body.HeroData = hero;
        // Keeps the low 32 bits: -5 stays -5, but 4294967297 becomes 1, so distinct heroes can
        // share this number.
        body.instanceID = unchecked((int)hero.InstanceID);
        body.Owner.Name = string.Create(CultureInfo.InvariantCulture, $"{body.HeroActorSpec.PrefabName}-{hero.InstanceID}");
        if (hero.HeroSpec.InitialHitBoxOn) body.actionControl.boxConnector.TurnOnHitBox();
        body.Init();
    }

    private static IEnumerator<Wait> LoadSoundsAndEffects(HeroActor body)
    {
        yield return Wait.For(body.soundControl.Init(body.HeroActorSpec.SoundCount, body.HeroActorSpec.SoundNames));
        yield return Wait.For(body.EffectManager.LoadEffects());
        body.EffectManager.AdditionalEffectManager.AddAuraEffect();
    }
}
