namespace Quillmoor;

/// <summary>The stat by which a list is sorted, on a hero's icon. It shares its place with the state label.</summary>
public sealed class HeroSortTargetPointLabelControl : SceneComponent
{
    public SceneObject SortTargetGroup;
    public SceneObject SortTargetGlow;
    public Sprite SortTargetIcon;
    public Label SortTargetPointLabel;
    public HeroStateLabelControl StateLabel;
    public StandardIconHandler BaseIcon;
    private HeroSortStat? stat;
    private HeroData? targetHero;

    public void SetSortType(ParamType type) => stat = HeroSortStat.Of(type);

    public void SetHero(HeroData hero)
    {
        targetHero = hero;
        if (stat is null)
        {
            HideSelfAndCheckStateLabel();
            return;
        }

        Show();
        SortTargetIcon.SpriteName = stat.Sprite;
        SortTargetPointLabel.Text = $"{(int)SortingTypeExtentions.GetValue(stat.Key, hero, isAscending: false):n0}";
    }

    /// <summary>A dimmed icon keeps the state that explains it.</summary>
    public void Show()
    {
        if (stat is null || targetHero is null || (!BaseIcon.IsButtonColorActive && StateLabel.StateLabel.Text.Length > 0))
        {
            Hide();
            return;
        }

        SortTargetGroup.Active = true;
        BaseIcon.HeroIconControl.RefreshForm();
        StateLabel.ClearStateLabel();
        SortTargetGlow.Active = HasSuitableMasteryType();
    }

    public void Hide()
    {
        SortTargetGroup.Active = SortTargetGlow.Active = false;
        BaseIcon.HeroIconControl.RefreshForm();
    }

    public void HideSelfAndCheckStateLabel()
    {
        Hide();
        StateLabel.UpdateActionType();
    }

    /// <summary>The stat is the mastery for which the hero has a gift.</summary>
    public bool HasSuitableMasteryType() => stat is { Mastery: not HeroMasteryType.None } && stat.Mastery == targetHero?.HeroSpec.HeroMasteryType;
}
