namespace Quillmoor;

/// <summary>
/// Heroes and monsters in a standard icon. The face needs most of it, so the rim has only what tells heroes apart in a list. The rest, like the
/// crown of the highest level, stands in the details.
/// </summary>
public sealed class HeroStandardIconControl : StandardIconControl
{
    public UITexture MainFaceIconTexture;
    public Label LevelLabel;
    public Label ReinforceLevelLabel;
    public SceneObject EvolutionLevelGroup;
    public Label EvolutionLevelLabel;
    public Sprite ClassSprite;
    public Sprite RaritySprite;
    public SceneObject NewSprite;

    /// <summary>Keeps in mind that a saved party needs the hero.</summary>
    public Sprite PartyPinSprite;
    public Label BossLabel;

    /// <summary>The level of monsters.</summary>
    public Label LevelBottomLabel;
    public UiLevelUpSpriteAnimator LevelUpMarker;
    public UiExpEarningTweener ExpTweener;
    public HeroStateLabelControl StateLabelControl;
    public HeroSortTargetPointLabelControl SortTarget;
    public HeroStandardIconControlBedroomBuff BedroomBuffControl;
    public HeroStandardIconHPGaugeControl HPGaugeControl;

    /// <summary>Has the place of the pin, and gives way to it: the lock stands in the details, and where it bars a hero the state says so.</summary>
    public Sprite LockSprite;
    private HeroData? targetHeroData;
    private bool activeColorState = true;

    /// <summary>Shows a mascot of the account: only the face.</summary>
    public bool ShowForMascotFlag { get; private set; }

    public HeroData? TargetHeroData
    {
        get => targetHeroData;
        set
        {
            if (targetHeroData is not null) Unfollow();
            targetHeroData = value;
            StateLabelControl.InitHero(value, activeColorState);
            BedroomBuffControl.Init(value);
            HPGaugeControl.HeroData = value;
            RefreshHeroLockInfo();
        }
    }

    private StandardIconFaceIconTextureControl FaceIconControl => field ??= new(MainFaceIconTexture);

    /// <param name="activeColor">Whether the icon is bright while the hero is free.</param>
    public void UpdateFrom(HeroData? heroData, bool forDisplay, bool activeColor)
    {
        if (!this.Exists()) return;
        Clear(HandlerType.Hero);
        if (heroData is null) return;
        activeColorState = activeColor;
        TargetHeroData = heroData;
        BaseIcon.HideBaseIcon();
        HeroSpec spec = heroData.HeroSpec;
        Show(FrameSprite, HeroIconImageNameProcedure.HeroIconFrameName(spec));
        Show(GlowSprite, HeroIconImageNameProcedure.HeroGlowImageName(spec));
        MainFaceIconTexture.Owner.Active = true;
        MainFaceIconTexture.Owner.Name = spec.UiNameId;
        FaceIconControl.Set(spec.FaceIconName);
        if (spec.HeroClassType is not (ClassType.All or ClassType.Invalid))
            Show(ClassSprite, HeroClassIconImageNameProcedure.GetClassSpriteName(spec));
        if (spec.ActorType == ActorType.Hero)
        {
            EvolutionLevelLabel.Text = Number(spec.EvolutionLevel + 1);
            Show(RaritySprite, HeroIconImageNameProcedure.HeroRaritySpriteName(spec));
            PartyPinSprite.Owner.Active = FormationDataManager.IsHeroInParty(heroData);
            RefreshHeroLockInfo();
        }

        BossLabel.Owner.Active = spec is { ActorType: ActorType.Monster, IsBoss: true };
        if (!forDisplay) SetHeroLevelLabel(heroData.CurrentLevel, spec.MaxLevel);
        ReinforceLevelLabel.Text = forDisplay || heroData.ReinforceLevel.Level == 0 ? "" : "+" + Number(heroData.ReinforceLevel.Level);
        SortTarget.SetHero(heroData);
        if (ShowForMascotFlag) ShowForMascot();
    }

    public void SetHeroLevelLabel(int lv, int maxLv)
    {
        string text = ShortLevel.Tight(lv);
        if (TargetHeroData?.HeroSpec.ActorType == ActorType.Monster) Show(LevelBottomLabel, text);
        if (TargetHeroData?.HeroSpec.ActorType != ActorType.Hero) return;
        Show(LevelLabel, lv >= maxLv ? BBCodeProcedure.GetBBCodeWithSqureBracket(BBCodeType.Green) + text + "[-]" : text);
    }

    public void RefreshHeroLockInfo() => LockSprite.Owner.Active =
        !ShowForMascotFlag && TargetHeroData is { IsHired: true, IsLocked: true } && !PartyPinSprite.Owner.Active;

    /// <summary>What the hero has grown to. A list that tells a stat in numbers needs it less than the face needs the room.</summary>
    public void RefreshForm()
    {
        bool isShown = TargetHeroData is not null && !ShowForMascotFlag && !SortTarget.SortTargetGroup.Active;
        ReinforceLevelLabel.Owner.Active = isShown && ReinforceLevelLabel.Text.Length > 0;
        EvolutionLevelGroup.Active = isShown && TargetHeroData!.HeroSpec is { ActorType: ActorType.Hero, EvolutionLevel: > 0 };
    }

    public void ShowForMascot()
    {
        ShowForMascotFlag = true;
        Hide(LevelLabel, ClassSprite, RaritySprite, ReinforceLevelLabel, PartyPinSprite, LockSprite);
        EvolutionLevelGroup.Active = false;
        FrameSprite.SpriteName = HeroIconImageNameProcedure.NormalHeroIconFrameName();
    }

    public void SetLevelUpMarker(bool isLevelUp) => LevelUpMarker.StartAnimation(isLevelUp);

    public void AddExp(int exp) => ExpTweener.StartAnimation(exp);

    /// <summary>Shows what class belongs in an empty place.</summary>
    public void SetClassBasicIcon(ClassType type)
    {
        BaseIcon.ShowBaseIcon();
        string? sprite = type switch
        {
            ClassType.Supporter => "ui_img_slot_heal",
            ClassType.Dealer => "ui_img_slot_sword",
            ClassType.Tanker => "ui_img_slot_shield",
            ClassType.Archer => "ui_img_slot_bow",
            ClassType.Magician => "ui_img_slot_magic",
            ClassType.Invalid => "ui_img_itemslot",
            _ => null,
        };
        if (sprite is not null) BaseIcon.SetBaseIcon(sprite);
    }

    /// <summary>The hero counts as seen from now on.</summary>
    public void ShowNewMark()
    {
        NewSprite.Active = true;
        if (TargetHeroData is { } hero) Game.NewMarkControl.ForgetHero(hero.InstanceID);
    }

    public void HideNewMark() => NewSprite.Active = false;

    public void ShowHPGauge() => HPGaugeControl.Owner.Active = true;

    public void HideHPGauge() => HPGaugeControl.Owner.Active = false;

    /// <summary>The stat to write on the icon, from the next hero on.</summary>
    public void SetSortType(ParamType type) => SortTarget.SetSortType(type);

    public void DefaultClickHandler()
    {
        if (TargetHeroData is not { } hero) return;
        if (hero.HeroSpec.ActorType == ActorType.Monster) UIWinPopUpMonsterDetail.Create(hero);
        else if (hero.IsHired) UiWinHeroManagement.Create(hero);
        else UIWinPopUpHeroDetail.CreateForArena(hero);
    }

    protected override void Empty()
    {
        TargetHeroData = null;
        FaceIconControl.Clear();
        Hide(MainFaceIconTexture, LevelLabel, ReinforceLevelLabel, ClassSprite, RaritySprite, PartyPinSprite, BossLabel, LevelBottomLabel);
        EvolutionLevelGroup.Active = false;
        HideNewMark();
        LevelUpMarker.Hide();
        ExpTweener.Hide();
        StateLabelControl.ClearStateLabel();
        SortTarget.Hide();
        HideHPGauge();
    }

    protected override void Destroyed()
    {
        if (targetHeroData is not null) Unfollow();
    }

    private void Unfollow()
    {
        StateLabelControl.ClearHero();
        BedroomBuffControl.Clear();
    }
}
