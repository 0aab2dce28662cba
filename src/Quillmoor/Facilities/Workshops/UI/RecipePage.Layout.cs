/*
 * Builds the recipe page from top to bottom: a card, a heading, the grid, and a bar with the start
 * button. The card holds both a prompt and a details panel, and SelectItem and DeselectItem switch
 * between them. The controls land in the page's fields, so Build has to run before Init.
 */
namespace Quillmoor;

public abstract partial class RecipePage
{
    private const int Margin = 14, IconSize = StandardIconHandler.Size, HeadingHeight = 56, MostMaterials = 5;
    /// <summary>
    /// Adds up the three parts of the details column, the 2 gaps between them, and a margin of 14
    /// above and below.
    /// </summary>
    private const int CardHeight = IconSize + UiRequiredMaterialsHolder.CaptionHeight + UiRequiredMaterialInfo.Height + Gap * 2 + Margin * 2;
    /// <summary>
    /// The grid takes what the other parts leave of the page, so a card that grows by 10 shortens
    /// it by 10.
    /// </summary>
    private const int GridHeight = Height - Margin - CardHeight - HeadingHeight - BarHeight - Gap, StartWidth = 340;

    /// <summary>Makes the grid of a row type by its name, width and height.</summary>
    public delegate SceneObject GridBuilder(string name, int width, int height);

    /// <summary>
    /// Arguments are evaluated from left to right, so BuildDetails has made NecessaryMaterials by
    /// the time the start button is stored in its GuardedButton. Placing the bar ahead of the card
    /// would break this.
    /// </summary>
    public SceneObject Build(GridBuilder grid) => Kit.Page("Recipes",
        Kit.Vertical("Parts", 0,
            Kit.Card("Recipe", Inside, CardHeight, BuildPrompt().Taken(out NotificationGroup), BuildDetails().Taken(out InfoGroup)),
            Kit.Box("Heading", Inside, HeadingHeight, Heading("Title", out AvailableTitleLabel)),
            Kit.Box("List", Inside, GridHeight, grid("Grid", Inside, GridHeight).Into(out RecipeList))).Against(Pivot.Top, Width, Height, Margin),
        Bar(Kit.Button("Start", StartWidth, Tone.Leaf, OnStartButtonClicked)
            .Into(out StartButtonLabel).Into(out NecessaryMaterials.GuardedButton))).With(this);

    private SceneObject BuildPrompt() => Kit.Vertical("Prompt", Margin,
        Kit.Emblem(shop.Picture, IconSize),
        Kit.Text("Label", 27, width: Inside - Margin * 2, color: Hue.Second).Into(out NotificationLabel));

    private SceneObject BuildDetails()
    {
        // The lines get what the icon and 5 margins, 70 in all, leave of the inner width.
        const int linesWidth = Inside - IconSize - Margin * 5, nameHeight = 40;
        ItemHolder = new() { IconType = HandlerType.Consumable };
        // Has to exist before the gold line is built, which writes its label into
        // NecessaryGold.CostValue.
        NecessaryGold = new() { CostType = CostType.Gold };
        SceneObject materials = UiRequiredMaterialsHolder.Build("Materials", MostMaterials).Into(out NecessaryMaterials);
        // A recipe with 2 materials leaves 3 of the 5 places empty.
        NecessaryMaterials.HidesEmptyPlaces = true;
        return Kit.Vertical("Details", Gap,
            Kit.Horizontal("Product", Margin,
                Kit.Box("Icon", IconSize, IconSize).With(ItemHolder),
                Kit.Vertical("Lines", 0,
                    Kit.Box("Name", linesWidth, nameHeight,
                        Kit.Title("Label", 31, width: linesWidth, pivot: Pivot.Left, color: Hue.Heading).At(-linesWidth / 2f, 0)
                            .Into(out ItemNameLabel)),
                    JobStartPopUp.Fact("Time", linesWidth, out DurationTitleLabel, out DurationLabel),
                    JobStartPopUp.Fact("Gold", linesWidth, out NecessaryGoldTitleLabel, out NecessaryGold.CostValue).With(NecessaryGold))),
            UiRequiredMaterialsHolder.BuildCaption(Inside - Margin * 2, out NecessaryMaterialTitleLabel),
            materials);
    }
}
