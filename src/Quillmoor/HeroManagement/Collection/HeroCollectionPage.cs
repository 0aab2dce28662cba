/*
 * Shows the heroes that can be collected, marks those the player has, and narrows them by class.
 * Build makes the controls and has to come first; Init then reads the account, builds
 * CollectionDataList, writes the count and selects the empty filter. Filter cuts the matching
 * entries into rows for the list and leaves CollectionDataList whole, so another filter can be
 * chosen without reading the account again. The two subclasses decide which heroes belong to the
 * tab and how the count is worded.
 */
namespace Quillmoor;

/// <summary>One tab of the collection: its kinds by set and evolution, and a filter by class.</summary>
public abstract class HeroCollectionPage : SceneComponent
{
    public Label DivideBarTitle;
    public UiComboBox FilterComboBox;
    public AdvenceListContent HeroCollectionList;

    /// <summary>
    /// All entries of this tab in display order, whatever the filter; replaced as a whole by each
    /// Init.
    /// </summary>
    public List<UiWinHeroCollection.CollectionData> CollectionDataList { get; private set; } = [];

    protected abstract bool ListsHonorHeroes { get; }

    /// <summary>
    /// Takes two numbers: {0} is how many are collected, {1} how many there are.
    /// </summary>
    protected abstract string CountFormat { get; }

    public void Init()
    {
        // Names go into a set because each hero below is looked up in it once.
        HashSet<string> collected = [.. Game.PlayerData.AccountData.CollectedHeroSet];
        CollectionDataList =
        [
            .. Game.HeroSpec.CollectableHeroSpecs.Where(kind => HonorHeroDataProcedure.IsHonorHero(kind) == ListsHonorHeroes)
                .OrderBy(kind => kind.SetID).ThenBy(kind => kind.EvolutionLevel)
                .Select(kind => new UiWinHeroCollection.CollectionData(kind, collected.Contains(kind.UniqueName))),
        ];
        // Counts the whole tab, so the numbers stay the same when a class is filtered.
        DivideBarTitle.Text = string.Format(CountFormat, CollectionDataList.Count(entry => entry.IsCollected), CollectionDataList.Count);
        // The handler is set before the selection below, because Init does not call Filter itself
        // and the list would otherwise stay unfilled.
        FilterComboBox.OnButtonSelectedHandler = Filter;
        FilterComboBox.SelectButton(UiComboBox.ButtonType.NoFilter);
    }

    public void Filter(UiComboBox.ButtonType type)
    {
        // A button without a class of its own gives Invalid, which matches only heroes of that
        // class and not the whole list.
        ClassType wanted = type switch
        {
            UiComboBox.ButtonType.NoFilter => ClassType.All,
            UiComboBox.ButtonType.OnlyDealerFilter => ClassType.Dealer,
            UiComboBox.ButtonType.OnlyTankerFilter => ClassType.Tanker,
            UiComboBox.ButtonType.OnlySupporterFilter => ClassType.Supporter,
            UiComboBox.ButtonType.OnlyArcherFilter => ClassType.Archer,
            UiComboBox.ButtonType.OnlyMagicianFilter => ClassType.Magician,
            _ => ClassType.Invalid,
        };
        // Chunk keeps the order and lets the last row be shorter: if a row held 4 icons, 10 heroes
        // would make rows of 4, 4 and 2. No match gives no rows.
        IEnumerable<UiHeroCollectionRow.Data> rows = CollectionDataList
            .Where(entry => wanted == ClassType.All || entry.HeroSpec.HeroClassType == wanted)
            .Chunk(UiHeroCollectionRow.IconCountInRow).Select(entries => new UiHeroCollectionRow.Data(entries));
        HeroCollectionList.SetData([.. rows], resetScroll: true);
    }

    public SceneObject Build(string name, int height)
    {
        // The list is 14 narrower than the page, which leaves a strip for the scroll bar; half of
        // that, 7, is passed on below.
        const int width = HeroKit.Inside, barHeight = 62, filterWidth = 230, listWidth = width - 14;
        SceneObject list = Kit.Rows("Kinds", listWidth, height - barHeight, UiHeroCollectionRow.Pitch, UiHeroCollectionRow.Build())
            .WithWholeMarks().Into(out HeroCollectionList);
        SceneObject filter = Kit.ComboBox("Filter", filterWidth,
            UiComboBox.ButtonType.NoFilter, UiComboBox.ButtonType.OnlyDealerFilter, UiComboBox.ButtonType.OnlyTankerFilter,
            UiComboBox.ButtonType.OnlySupporterFilter, UiComboBox.ButtonType.OnlyArcherFilter, UiComboBox.ButtonType.OnlyMagicianFilter)
            .Into(out FilterComboBox);
        // The list is 62 lower than the page and moved down by 31, so its top edge meets the
        // bottom of the bar. In the bar the filter ends at the right edge, and the count gets the
        // width that remains after the filter and one gap.
        return Kit.Page(name,
            list.WithRoomForBar((width - listWidth) / 2f).At(0, -barHeight / 2f),
            Kit.Box("Bar", width, barHeight,
                Kit.Title("Count", 25, width: width - filterWidth - HeroKit.Gap, pivot: Pivot.Left, color: Hue.Heading).At(-width / 2f, 0)
                    .Into(out DivideBarTitle),
                filter.At((width - filterWidth) / 2f, 0)).Against(Pivot.Top, width, height)).With(this);
    }
}

/// <summary>
/// Takes the heroes for which IsHonorHero is false; the honor tab takes the rest, so each
/// collectable hero is in exactly one of the two.
/// </summary>
public sealed class UiWinHeroCollectionNormal : HeroCollectionPage
{
    protected override bool ListsHonorHeroes => false;

    protected override string CountFormat => ConstString.UI_HeroCollection_NormalTabSubTitle;
}

public sealed class UiWinHeroCollectionHonor : HeroCollectionPage
{
    protected override bool ListsHonorHeroes => true;

    protected override string CountFormat => ConstString.UI_HeroCollection_HonorTabSubTitle;
}
