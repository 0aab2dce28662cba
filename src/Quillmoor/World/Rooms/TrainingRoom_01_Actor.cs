namespace Quillmoor;

/// <summary>Where heroes train, and where their evolution, reinforcement and fusion are shown.</summary>
public sealed class TrainingRoom_01_Actor : LockableRoomActor
{
    private const float TraineeClearance = 1.2f;

    public string AnimationNameForEvolutionEvent => "TrainingRoom_01_DoorR_Upgrade_01";

    public string AnimationNameForReinforceEvent => "TrainingRoom_01_PC_Upgrade_01";

    /// <summary>With its table; inactive but for the meal.</summary>
    public SceneObject? ChairForReinforceEvent { get; private set; }

    /// <summary>The body that the first of the two shown trainees strikes at.</summary>
    public HeroActor? trainee1target => Training.GetTrainee(0).TrainingTarget?.Actor;

    public HeroActor? trainee2target => Training.GetTrainee(1).TrainingTarget?.Actor;

    private static TrainingDataManager Training => Game.PlayerData.TrainingDataManager;

    /// <summary>The heroes of the scene vanish too, and it is for the scene to bring them back.</summary>
    public override void DisappearAllActorsExceptEventHeroes(List<HeroData> eventHeroes)
    {
        base.DisappearAllActorsExceptEventHeroes([]);
        foreach (HeroData hero in eventHeroes)
            if (hero.Actor is { } body) LeaveToScene(body);
    }

    /// <summary>What the trainees strike at stays.</summary>
    public override void DisappearHeroExceptEventHero(HeroActor hero, bool createEffect)
    {
        if (hero != trainee1target && hero != trainee2target) base.DisappearHeroExceptEventHero(hero, createEffect);
    }

    /// <summary>Seen from the front, a guest there would stand on a trainee. Theirs are the first and the last place of the line.</summary>
    public override bool IsKeptClear(Vector3 spot) =>
        Line is [var left, .., var right] && Math.Min(Math.Abs(spot.X - left.Position.X), Math.Abs(spot.X - right.Position.X)) < TraineeClearance;

    public override void CreateRestoreEffectForAllHeroFromDisappearance()
    {
        foreach (Vector3 position in PositionsOfDisappearedHeroes) CreateRestoreEffect(position);
    }

    public void CreateRestoreEffect(Vector3 position) => EffectProcedure.CreateRevealEffect(position);

    protected override void StartChild()
    {
        base.StartChild();
        ChairForReinforceEvent = Owner.FindObject("ChairMain");
        ChairForReinforceEvent?.Active = false;
    }

    protected override void PutDoorsToRest()
    {
        Clips.Stop(AnimationNameForEvolutionEvent);
        base.PutDoorsToRest();
    }
}
