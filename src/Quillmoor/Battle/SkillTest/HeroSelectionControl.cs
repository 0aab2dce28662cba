/*
 * Sets the stage for a skill test: a level with its scenery blanked, one fixed foe, and a hero
 * picked from a list. The constructor starts the level task at once, and each pick starts a hero
 * task that first waits for the task before it, so level, foe and heroes are made one after
 * another. A hero task removes the former hero, creates the new one, enters it in the level and
 * ends in PrepareBout, which may be called again to reset both fighters. Since these tasks wait
 * along the way, check IsReady before using the hero.
 */
namespace Quillmoor;

/// <summary>The skill test's choice of a hero, who then stands before a foe in a level that is not drawn.</summary>
public sealed class HeroSelectionControl
{
    /// <summary>Of a level at which no skill of a beginner can fell it.</summary>
    private const string FoeName = "Skeleton_01";
    private const int FoeLevel = 60, ListWidth = TestView.ScreenWidth - 30;

    /// <summary>From the front edge of the level.</summary>
    private static readonly Vector3 HeroPlace = new(0, 0, 5), FoePlace = new(0, 0, 7.5f), EyeOffset = new(32, 18, -8);

    private readonly CharacterSkillControl skillControl;
    private readonly HeroDataManager dataManager = HeroDataManager.Create();
    private readonly Label actorName;
    private readonly LevelData lvData;
    private readonly FrameTask levelCreation;
    private FrameTask? heroCreation;
    private SceneObject? list;
    private HeroData? foe;
    private Action? onSkillSelected;

    public HeroSelectionControl(CharacterSkillControl control)
    {
        skillControl = control;
        control.AddRow("Hero", row: 0, ToggleList, out actorName);
        actorName.Text = "Select Actor Name";
        lvData = new()
        {
            InstanceID = ClientConstants.GenerateTempID(),
            Spec = Game.LevelSpec.FindByName(TestView.LevelName),
            Stage = new() { StageSpec = new() { Type = StageType.Infinite } },
        };
        levelCreation = control.Run(CreateLevelActor());
    }

    public bool ShowActorList => list is { Active: true };

    /// <summary>
    /// Null until the first hero is made, and again while one replaces another. It is set before
    /// the actor is awaited, so a value here does not yet mean that the hero can fight.
    /// </summary>
    public HeroData? HeroData { get; private set; }

    /// <summary>The chosen hero stands in the level.</summary>
    public bool IsReady => HeroData?.Actor?.ContainingLevel is not null;

    /// <summary>
    /// Needs the level's rendering, so it may be read only after CreateLevelActor has added the
    /// level.
    /// </summary>
    private Vector3 Origin => lvData.LvRendering!.Owner.Position;

    /// <summary>
    /// Holds a single callback, which a later call replaces. It runs at each choice of a hero,
    /// without waiting for that hero's creation.
    /// </summary>
    public void Set_OnSkillSelected(Action callback) => onSkillSelected = callback;

    /// <summary>In place of the one before.</summary>
    public void SelectHero(HeroSpec spec)
    {
        actorName.Text = spec.ActorName;
        // The old task is passed on before the field takes the new one. If B is picked while A is
        // loading, B waits for A to end and then removes it, so two heroes never load side by
        // side.
        heroCreation = skillControl.Run(CreateHero(spec, former: heroCreation));
        onSkillSelected?.Invoke();
        list?.Active = false;
    }

    /// <summary>Both stand at their places again, healthy and without buffs.</summary>
    public void PrepareBout()
    {
        // Yaw 0 looks along +z and 180 looks back, so the two face each other from z 5 and z 7.5,
        // 2.5 apart.
        Restore(HeroData!, HeroPlace, yaw: 0);
        Restore(foe!, FoePlace, yaw: 180);
        HeroData!.Actor!.TargetChange(foe!.Actor);
    }

    private static void TurnOffLevelMesh(LevelActor scenery)
    {
        foreach (MeshBody mesh in scenery.Owner.FindAll<MeshBody>(inactive: true)) mesh.Mesh = null;
        foreach (Effect effect in scenery.Owner.FindAll<Effect>(inactive: true)) effect.Recipe = null;
    }

    private void ToggleList()
    {
        // Built at the first opening and kept for later ones. It starts hidden so that the toggle
        // below shows it the first time too.
        list ??= TestView.ButtonList(skillControl.Owner, CharacterSkillControl.ButtonHeight, ListWidth, CharacterSkillControl.ButtonHeight,
            Game.HeroSpec.HeroList.OrderBy(spec => spec.ActorName, StringComparer.CurrentCulture)
                .Select(spec => (spec.UniqueName, $"{spec.ActorName,-30} | {"",20} {spec.UniqueName}", (Action)(() => SelectHero(spec))))).Hidden();
        list.Active = !list.Active;
    }

    private IEnumerator<Wait> CreateLevelActor()
    {
        yield return Wait.For(Game.CommonEffectManager.LoadEffects());
        yield return Wait.For(Game.PlayerData.LevelManager.AddLevelDataAt(lvData, atFloor: 0, meshEnable: true));
        TestView.MarkAsSeen(lvData);
        TurnOffLevelMesh(lvData.LvRendering!);
        TestView.Show(Origin + (HeroPlace + FoePlace) / 2, EyeOffset);
        lvData.Status.SetIsSectionInBattle(true);
        foe = dataManager.CreateHeroDataWithActor(FoeName, ClientConstants.GenerateTempID(), FoeLevel);
        yield return Wait.For(dataManager.WaitForActorCreationgDone(foe));
        SetFakeLevel(foe.Actor!, ActorFoeType.Enemy);
    }

    private IEnumerator<Wait> CreateHero(HeroSpec spec, FrameTask? former)
    {
        // The first hero has no former task and waits for the level instead, because the steps
        // below need the foe and the level's origin.
        yield return Wait.ForOutcome(former ?? levelCreation);
        ClearActor();
        HeroData = dataManager.CreateHeroDataWithActor(spec.UniqueName, ClientConstants.GenerateTempID(), level: 1);
        yield return Wait.For(dataManager.WaitForActorCreationgDone(HeroData));
        // Without an actor the hero is not entered in the level, and IsReady stays false.
        if (HeroData.Actor is not { } body) yield break;
        SetFakeLevel(body, ActorFoeType.Friend);
        PrepareBout();
    }

    private void ClearActor()
    {
        foe!.Actor!.buffControl.ClearAll();
        HeroProcedure.RemoveHeroActorOnly(HeroData);
        HeroData = null;
    }

    private void SetFakeLevel(HeroActor body, ActorFoeType side)
    {
        // Either side enters at the foe's place; PrepareBout then moves the hero to its own.
        lvData.AddActor(body, side, Origin + FoePlace, spawnRot: default);
        body.Status.SetIsInBattle(true);
        body.CombatHeadEvent.MoveInToDungeon();
    }

    private void Restore(HeroData fighter, Vector3 place, float yaw)
    {
        HeroActor body = fighter.Actor!;
        body.buffControl.ClearAll();
        HeroProcedure.ReadyForBattle(fighter);
        body.moveControl.SetPosition(Origin + place);
        body.Owner.Angles = new(0, yaw, 0);
        body.moveControl.Stop();
    }
}
