/*
 * Lays out and fills the hero card that the growth pages share. A subclass calls Card to build it,
 * with MaterialRow among the rows if the growth takes materials, and overrides SetHero to add its
 * own figures. Content and Hint belong to the same card and swap: SetHero shows the first, Clear
 * the second.
 */
namespace Quillmoor;

/// <summary>The card of a <see cref="GrowthTab"/>: the chosen hero, what it would gain, and the materials for that.</summary>
public abstract class GrowthHeroInfo : SceneComponent
{
    protected const int Margin = 12, Gap = 8, IconSize = StandardIconHandler.Size;
    /// <summary>
    /// BesideIcon is the width left next to the icon, after one margin between the two.
    /// </summary>
    protected const int Inside = JobListItem.Width - Margin * 2, BesideIcon = Inside - IconSize - Margin;
    protected const int MaterialsHeight = HeroKit.HeadingHeight + UiRequiredMaterialInfo.Height;

    private const int MaterialPlaces = 5, HintSize = 104;

    public StandardIconDefaultHolder HeroControl;
    public SceneObject Content, Hint;
    public Label EmptyLabel, NameLabel;
    /// <summary>
    /// This and Materials stay null on a card built without MaterialRow, hence the null checks in
    /// SetHero and Clear.
    /// </summary>
    public Label? MaterialLabel;
    public UiRequiredMaterialsHolder? Materials;

    public virtual void SetHero(HeroData hero)
    {
        Hint.Active = false;
        Content.Active = true;
        HeroControl.Icon.UpdateFrom(hero, forDisplay: true);
        NameLabel.Text = UiWinHeroDetailUpdatorName.NameOf(hero);
        MaterialLabel?.Text = ConstString.UI_RequiredMaterials_Small;
    }

    public virtual void Clear()
    {
        EmptyLabel.Text = ConstString.UI_TrainingRoom_NoHeroSelected;
        Hint.Active = true;
        Content.Active = false;
        Materials?.Clear();
    }

    /// <param name="hint">The picture of the empty card.</param>
    /// <param name="beside">What stands under the name, beside the hero's icon.</param>
    protected SceneObject Card(int height, string hint, SceneObject beside, params ReadOnlySpan<SceneObject> rows)
    {
        HeroControl = new() { IconType = HandlerType.Hero };
        SceneObject head = Kit.Horizontal("Head", Margin,
            Kit.Box("Chosen", IconSize, IconSize).With(HeroControl),
            Kit.Vertical("Lines", Gap, Kit.Title("Name", 29, width: BesideIcon).Into(out NameLabel), beside));
        // Both layouts are captured so that SetHero and Clear can switch them; until one of those
        // runs, neither has been hidden here.
        return Kit.Card("Hero", JobListItem.Width, height,
            Kit.Vertical("Content", Gap, [head, .. rows]).Taken(out Content),
            Kit.Vertical("Hint", Margin,
                Kit.Emblem(hint, HintSize),
                Kit.Text("Label", 25, width: Inside, color: Hue.Second).Into(out EmptyLabel)).Taken(out Hint)).With(this);
    }

    protected SceneObject MaterialRow()
    {
        SceneObject places = UiRequiredMaterialsHolder.Build("Places", MaterialPlaces).Into(out Materials);
        // A growth step with fewer than five materials shows no empty places.
        Materials.HidesEmptyPlaces = true;
        return Kit.Vertical("Materials", 0, HeroKit.Heading(Inside, out MaterialLabel), places);
    }
}
