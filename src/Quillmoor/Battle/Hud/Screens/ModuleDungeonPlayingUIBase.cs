/*
 * Holds the state and controls that the HUDs of the different modes share, while subclasses supply
 * the panels for victory and defeat. The skill bar and the kick gauge must be handed in before
 * Init, which binds the HUD to a stage; UpdateContents then drives both controls. Level, mode,
 * controller and party are looked up through CurrentStage at the time of use. Two flags, one for a
 * cut-scene and one for a finished fight, decide together what is visible, so that the end of one
 * does not undo the other.
 */
namespace Quillmoor;

/// <summary>What the HUDs of all modes have in common.</summary>
public abstract partial class ModuleDungeonPlayingUIBase : SceneComponent
{
    private const string HitTexture = "UI_ScreenEffect_Hit";
    private const int HelpItemDescOverhang = 43;

    public SceneObject BossLifeMeterHolder, InfiniteGroup, MonsterCountGroup;

    /// <summary>Active from the beginning of a run to its end, also while a cut-scene has the rest out of sight.</summary>
    public SceneObject ChatAtFoot;

    public ExitButtonControl ExitButtonControl;
    public Label StageName, HelpItemDescLabel;
    public StandardIconDefaultHolder HelpItemHolder;
    public FadingNotice HelpItemDescBack;

    private bool isHiddenCommonUI, isFightOver;
    private ItemGenBaseSpec? _helpItem;

    /// <summary>The view on which this HUD is shown as soon as its run begins.</summary>
    public abstract ScreenType ScreenType { get; }

    public StageData CurrentStage { get; private set; } = null!;

    public ModuleDungeonHeroSkillControlUI BattleUIController { get; private set; } = null!;

    /// <summary>
    /// Init and UpdateContents use this without a null check, so SetFingerKickGaugeController has
    /// to come first.
    /// </summary>
    public FingerKickGaugeControl FingerKickGauge { get; private set; } = null!;

    protected LevelData Level => CurrentStage.LevelData!;

    protected StageType StageType => CurrentStage.StageSpec.Type;

    protected IDungeonController Controller => ModuleDungeonControllerProcedure.DungeonControllerByStageType(StageType);

    /// <summary>
    /// Found through the first friend's party ID; null when the level has no friends or that first
    /// entry is null.
    /// </summary>
    protected PartyData? Party => Level.FriendActors is [{ } first, ..] ? Game.PlayerData.PartyManager.FindByID(first.HeroData.OwnerPartyID) : null;

    /// <summary>
    /// Made on first use, because the holder is only assigned after this component has been
    /// constructed.
    /// </summary>
    private BossLifeMeterManager BossLifeMeters => field ??= new(BossLifeMeterHolder);

    /// <summary>The HUD of the run that is played in this level; null where none is.</summary>
    public static ModuleDungeonPlayingUIBase? Of(LevelData? level)
    {
        if (level is not ({ IsScenarioDungeonLevel: true } or { IsBattleDungeonLevel: true })) return null;
        ModuleDungeonUIController hud = ModuleDungeonControllerProcedure.DungeonControllerByStageType(level.Stage!.StageSpec.Type).GetUIController();
        return hud.IsPlaying ? hud.PlayingUI : null;
    }

    public abstract void ShowVictoryUI();

    public abstract void ShowFailUI(LevelData lvData);

    public abstract void HideVictoryUI();

    public abstract void HideFailUI();

    public virtual void Show() { }

    public virtual void Init(StageData stage)
    {
        HudPartGenerator.GenerateAll(Owner);
        // Must precede the lines below: StageType, Party and Level read it.
        CurrentStage = stage;
        // Cleared before HideWaveGauge, whose row update reads the cut-scene flag.
        isHiddenCommonUI = isFightOver = false;
        // The meters of the last run go before HideWaveGauge places the warnings, since their
        // number decides how low the warnings sit.
        BossLifeMeters.Clear();
        BattleUIController.SetActive(true);
        BattleUIController.Init(stage);
        BattleUIController.DisableSkillButtons();
        InfiniteGroup.Active = StageType == StageType.Infinite;
        MonsterCountGroup.Active = StageType != StageType.Infinite;
        MonsterCountLabel.Text = ConstString.UI_WaveCountLabel;
        HideWaveGauge();
        InitBanners();
        FingerKickGauge.Init();
        ExitButtonControl.Init(ClickedGiveUp);
        bool isNamed = StageType is StageType.Scenario or StageType.Weekly or StageType.Guerrilla;
        StageName.Text = isNamed ? StageSpecNameProcedure.FindUiName(stage.StageSpec) : "";
        if (Party is { } party) SetHelpItem(party.Item);
    }

    public virtual void UpdateContents(float deltaTime)
    {
        BattleUIController.UpdateContents(deltaTime);
        FingerKickGauge.UpdateGauge(deltaTime);
    }

    /// <summary>
    /// Leaves CurrentStage and the two visibility flags as they are; Init sets those for the next
    /// run.
    /// </summary>
    public void Reset()
    {
        BossLifeMeters.Clear();
        BattleUIController.ResetSkillButtons();
        ClearBanners();
    }

    /// <summary>
    /// Swaps the stage without a new Init. Level, StageType, Controller and Party follow at once,
    /// but the labels and groups that Init filled keep what they show.
    /// </summary>
    public void SetSection(StageData stage) => CurrentStage = stage;

    public void SetBattleUIController(ModuleDungeonHeroSkillControlUI bar) => BattleUIController = bar;

    public void SetFingerKickGaugeController(FingerKickGaugeControl gauge) => FingerKickGauge = gauge;

    public void ShowBossLifeMeter(HeroData bossMonster)
    {
        BossLifeMeters.AddBossLifeMeter(bossMonster);
        // The new meter may push the warnings down. With the wave gauge closed, none and one meter
        // give the same place, and a second moves them one pitch lower.
        PlaceWarnings();
    }

    public void ShowFireWorks() => EffectProcedure.CreateFireworkEffect(Level.LvRendering!);

    /// <summary>For a cut-scene. What happens to the wave gauge meanwhile shows afterwards.</summary>
    public virtual void HideCommonUI()
    {
        // Has to be set before UpdateWaveRow, which makes the wave row transparent because of it
        // but leaves isWaveGaugeOpen alone.
        isHiddenCommonUI = true;
        UpdateWaveRow();
        BossLifeMeters.HideUI();
        StopHitFlash();
        HelpItemHolder.Owner.Active = false;
        StageName.Owner.Active = false;
    }

    public virtual void RestoreCommonUI()
    {
        isHiddenCommonUI = false;
        UpdateWaveRow();
        BossLifeMeters.RestoreUI();
        // Goes through the fight-over check, so a cut-scene that ends after the outcome leaves
        // name and item hidden.
        ShowStageNameAndHelpItem();
    }

    public void SetHelpItem(ItemGenBaseSpec? item)
    {
        // Kept apart from the icon, so that the holder can be shown again after a cut-scene or a
        // rebirth, and left hidden when there is no item.
        _helpItem = item;
        HelpItemHolder.Owner.Active = item is not null;
        if (item is null)
        {
            HelpItemHolder.Icon.ClearAndShowBaseBackgroundImage();
            return;
        }

        HelpItemHolder.Owner.At(HelpItemX, ToolRowY);
        HelpItemHolder.Icon.UpdateFrom(item, setAsReward: true);

        // Only the tick: a ring asks for a tap, as on the skills below.
        HelpItemHolder.Icon.CheckControl.OverlaySpriteCheck.Active = true;
        HelpItemHolder.Icon.SetClickHandler((_, _) => OnShowHelpItemDesc());
    }

    public void OnShowHelpItemDesc()
    {
        if (_helpItem is null) return;
        HelpItemDescLabel.Text = HelpItemStringMaker.HelpItemDescription(_helpItem, isMultiLine: false);
        // The text has to be set first, as the width of the plate is measured from it.
        float width = HelpItemDescLabel.TextSize.X + FadingNotice.PlateMargin;
        SceneObject back = HelpItemDescBack.Owner;
        // Keeps the right edge at a fixed distance from the item, so longer texts grow to the
        // left: a width of 200 puts the centre 57 left of the holder and the edge 43 right of it.
        back.At(HelpItemHolder.Owner.LocalPosition.X + HelpItemDescOverhang - width / 2, back.LocalPosition.Y);
        HelpItemDescBack.Show();
    }

    /// <summary>Makes room for the panel of a victory or a defeat. No cut-scene that ends later brings them back.</summary>
    public void HideFightControls()
    {
        isFightOver = true;
        BattleUIController.SetActive(false);
        FingerKickGauge.Hide();
        InfiniteGroup.Active = false;
        ShowStageNameAndHelpItem();
    }

    /// <summary>After a rebirth.</summary>
    protected void ShowFightControls()
    {
        isFightOver = false;
        BattleUIController.SetActive(true);
        FingerKickGauge.Init();
        ShowStageNameAndHelpItem();
    }

    private void ShowStageNameAndHelpItem()
    {
        HelpItemHolder.Owner.Active = !isFightOver && _helpItem is not null;
        StageName.Owner.Active = !isFightOver;
    }

    protected override void Deactivated() => FinishMonsterCount();

    protected override void Started()
    {
        // Loads only while the left sprite has no texture yet.
        if (HeroHitLeft.Texture is null) Game.Run(LoadHitTexture());
    }

    private IEnumerator<Wait> LoadHitTexture()
    {
        yield return Wait.For(Game.TextureResourceManager.SetTextureCoroutine(HeroHitLeft, HitTexture));
        // Waits for the load above, then shares the one texture instead of requesting it twice.
        HeroHitRight.Texture = HeroHitLeft.Texture;
    }
}
