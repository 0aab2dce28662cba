/*
 * Finds the one state that matters most for a hero and writes it on the icon's strip. Following is
 * off until a window switches it on; then the control listens to the hero's events and runs
 * UpdateActionType on each. That method first settles the text and then, if dimming is switched
 * on, the icon's colour and the sort stat. Handlers are taken off when the hero changes or the
 * control is destroyed.
 */
namespace Quillmoor;

/// <summary>The strip over a hero's icon that tells what keeps the hero busy, and dims the icon.</summary>
public sealed partial class HeroStateLabelControl : SceneComponent
{
    public SceneObject StateGroup;
    public Label StateLabel;
    public StandardIconHandler BaseIcon;
    public HeroSortTargetPointLabelControl SortTarget;
    private HeroData? hero;
    /// <summary>
    /// Invalid means that no grade is demanded.
    /// </summary>
    private HeroGrade limitedGrade = HeroGrade.Invalid;
    /// <summary>
    /// The three switches are only ever turned on, and they outlast a change of hero. They can be
    /// set before or after the hero is given.
    /// </summary>
    private bool activeColorState, isUpdatingStateLabelForHero, isUpdatingBlindByHeroState, isUsingLockedLabel;

    /// <summary>The hero can't be used; the strip owns the icon's colour.</summary>
    public bool HasAbnormalState { get; set; }

    public void InitHero(HeroData? data, bool activeColor)
    {
        // The old hero is let go first, or its events would go on changing an icon that now shows
        // another.
        ClearHero();
        hero = data;
        activeColorState = activeColor;
        if (hero is not null && isUpdatingStateLabelForHero) Follow(hero);
    }

    public void ClearHero()
    {
        if (hero is not null) Unfollow(hero);
        hero = null;
    }

    /// <summary>From now on the strip follows what the hero does.</summary>
    public void SetUpdatingStateLabelForHero()
    {
        isUpdatingStateLabelForHero = true;
        // A hero given before the switch was turned on isn't followed yet, so it is caught up with
        // here.
        if (hero is not null) Follow(hero);
    }

    /// <summary>From now on the icon is dimmed while the hero is busy.</summary>
    public void SetUpdatingBlindByHeroState()
    {
        isUpdatingBlindByHeroState = true;
        if (hero is not null) UpdateActionType();
    }

    /// <summary>Heroes of other grades may not take part.</summary>
    public void SetLimitedGradeStatusOfHonorArena(HeroGrade grade) => limitedGrade = grade;

    public void SetUsingLockedLabel() => isUsingLockedLabel = true;

    public void ClearStateLabel()
    {
        StateGroup.Active = HasAbnormalState = false;
        StateLabel.Text = "";
    }

    public void UpdateActionType()
    {
        // A hero with a party id other than 0 counts as in use, whatever else holds: exhausted and
        // exploring, it shows the exploration. If no known errand fits, the old text stays.
        // Without a party the hindrances are tried in order, and the first wins: a hero both
        // exhausted and locked shows the exhaustion.
        if (hero is not null && isUpdatingStateLabelForHero)
        {
            (Band band, string state) = hero.OwnerPartyID != 0 ? (Band.InUse, Errand(hero.ActionType) ?? StateLabel.Text) : Hindrance(hero);
            HasAbnormalState = band != Band.None;
            if (HasAbnormalState) band.Show(StateGroup, StateLabel, state);
            else ClearStateLabel();
        }

        // Windows that want only the text stop here, and the icon keeps its colour.
        if (!isUpdatingBlindByHeroState) return;
        // Text of whatever origin dims the icon, also a mark set by a window. An icon that was
        // given as inactive stays dim even when its hero is free.
        if (StateLabel.Text.Length > 0 || !activeColorState)
        {
            BaseIcon.SetButtonColorUnactiveInForce();
            // The stat and the strip share one place, so the stat gives way while the icon is
            // dimmed.
            SortTarget.Hide();
        }
        else
        {
            BaseIcon.SetbuttonColorActiveInForce();
            SortTarget.Show();
        }
    }

    /// <summary>
    /// The hero's record can outlive the icon, and its events would otherwise still call this
    /// control.
    /// </summary>
    protected override void Destroyed() => ClearHero();

    private void Follow(HeroData data)
    {
        // Removing a handler that isn't there does nothing, so this makes repeated calls harmless:
        // each event still calls UpdateActionType once.
        Unfollow(data);
        data.ActionType.OnTypeChanged += UpdateActionType;
        data.OnSetInterruptFlag += UpdateActionType;
        // The events tell only of changes, so the present state has to be read once at the start.
        UpdateActionType();
    }

    private void Unfollow(HeroData data)
    {
        // Must mirror the events added in Follow; one left out here would keep the control tied to
        // the hero.
        data.ActionType.OnTypeChanged -= UpdateActionType;
        data.OnSetInterruptFlag -= UpdateActionType;
    }

    /// <summary>Null leaves the text as it is.</summary>
    private static string? Errand(HeroActionTypeStatus status) =>
        status.HasActionType(HeroActionType.Dungeon) ? ConstString.InBattle
        : status.HasActionType(HeroActionType.Exploration) ? ConstString.InExploration
        : status.HasActionType(HeroActionType.Cooking) ? ConstString.InCook
        : status.HasActionType(HeroActionType.InBed) ? ConstString.InBed
        : status.HasActionType(HeroActionType.Alchemy) ? ConstString.InAlchemy
        : status.HasActionType(HeroActionType.FloorReinforcing) ? ConstString.InEnhancingFloor
        : status.HasActionType(HeroActionType.InTraining) ? ConstString.InTraining
        : status.HasActionType(HeroActionType.ItemModifying) ? ConstString.ItemModifying
        : status.HasActionType(HeroActionType.GuildReinforce) ? ConstString.GuildReinforcing
        : status.HasActionType(HeroActionType.GameMachineUsing) ? ConstString.InGameMachine
        : null;

    /// <summary>No band for a hero that can be used.</summary>
    private (Band Band, string Text) Hindrance(HeroData data) =>
        data.ActionType.HasActionType(HeroActionType.PvP) ? (Band.InUse, ConstString.UI_PvPResultToBattleTabButtonLabel)
        : data.ActionType.HasActionType(HeroActionType.Exhaustion) ? (Band.Locked, ConstString.UI_Exhaustion)
        : data.GetInterruptFlag() != InterruptType.None ? (Band.InUse, ConstString.UI_Interrupt)
        : limitedGrade != HeroGrade.Invalid && limitedGrade != data.HeroSpec.Grade ? (Band.Locked, ConstString.UI_HonorArena_GradeLimited)
        : isUsingLockedLabel && data is { IsHired: true, IsLocked: true } ? (Band.Locked, ConstString.UI_HeroLocked)
        : (Band.None, "");
}
