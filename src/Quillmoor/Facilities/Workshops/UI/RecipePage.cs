/*
 * Shows a room's recipes in a grid and the details of the chosen one, from which a job can be
 * started. Init fills the captions, drops the choice and rebuilds the rows; taps on the icons then
 * reach OnItemClicked, which selects, deselects or reports a recipe that has a job. Only
 * SelectItem and DeselectItem change selectedItem, so the highlight, the card and the start button
 * agree.
 */
namespace Quillmoor;

/// <summary>The recipes of a room, under a card with what the chosen one takes.</summary>
public abstract partial class RecipePage(Workshop shop) : TabPage
{
    public AdvenceListContent RecipeList;
    public StandardIconDefaultHolder ItemHolder;
    public UiRequiredMaterialsHolder NecessaryMaterials;
    public CheckCost NecessaryGold;
    public SceneObject NotificationGroup, InfoGroup;
    public Label ItemNameLabel, DurationLabel, DurationTitleLabel, NecessaryGoldTitleLabel, NecessaryMaterialTitleLabel;
    public Label AvailableTitleLabel, StartButtonLabel, NotificationLabel;

    private readonly List<InventoryRowData<RecipeEntry>> rows = [];
    private InventoryIconContext<RecipeEntry>? selectedItem;

    /// <summary>A recipe that has a job was tapped.</summary>
    public event Action? OnInProgressItemClicked;

    /// <summary>Builds the grid anew, with nothing chosen.</summary>
    public void Init()
    {
        AvailableTitleLabel.Text = shop.Texts.RecipesTitle;
        StartButtonLabel.Text = shop.Texts.Start;
        NotificationLabel.Text = shop.Texts.ChooseRecipe;
        DurationTitleLabel.Text = ConstString.UI_Worker_DurationTitle;
        NecessaryGoldTitleLabel.Text = ConstString.UI_Worker_NecessaryGoldTitle;
        NecessaryMaterialTitleLabel.Text = ConstString.UI_Worker_NecessaryMaterialTitle;
        ItemHolder.Icon.SetClickHandler(OnChosenIconClicked);
        // Comes before the rebuild, while selectedItem still belongs to the rows about to be
        // replaced.
        DeselectItem();
        UpdateRecipeList();
    }

    public void OnItemClicked(InventoryIconContext<RecipeEntry> context)
    {
        // Ignores empty slots and locked recipes.
        if (context.TargetData is not { IsLocked: false } entry) return;

        // Tested before the toggle, so tapping a recipe with a job leaves the current choice as it
        // is.
        if (entry.Labor is not null) OnInProgressItemClicked?.Invoke();
        else if (context == selectedItem) DeselectItem();
        else SelectItem(context);
    }

    public void SelectItem(InventoryIconContext<RecipeEntry> context)
    {
        // The old highlight goes first; the other way round, selecting the chosen icon again would
        // leave it unlit.
        selectedItem?.SetSelected(false);
        selectedItem = context;
        context.SetSelected(true);
        NotificationGroup.Active = false;
        InfoGroup.Active = true;

        RecipeSpec recipe = context.TargetData!.Spec;
        // The required mastery is given for both mastery arguments and the party counts 0 members,
        // so the time shown depends on no particular heroes.
        int seconds = CommonCalculator.CalculateEffectiveDurationByMastery(
            Game.QuillmoorConstantSpecManager.Constants, recipe.RunningTime, recipe.RequiredMastery, recipe.RequiredMastery,
            partyMemberCount: 0, SharedConstants.FullWorkParty);
        ItemHolder.Icon.UpdateFrom(context.TargetData.Product, setAsReward: true);
        ItemNameLabel.Text = ItemTexts.Name(ItemHolder.Icon.TargetItemData!);
        DurationLabel.Text = DurationUIProcedure.GetLengthLabel(seconds);
        // Gold and materials are those of 1 batch; ProductionStartPopUp multiplies them.
        NecessaryGold.SetAmount(recipe.RequireGold);
        NecessaryMaterials.UpdateFrom(recipe, batchCount: 1);
    }

    public void DeselectItem()
    {
        selectedItem?.SetSelected(false);
        selectedItem = null;
        NotificationGroup.Active = true;
        InfoGroup.Active = false;
        NecessaryMaterials.Clear();
    }

    public void OnStartButtonClicked()
    {
        if (selectedItem?.TargetData is { } entry) shop.ChooseWorkers(entry.Spec);
        else UiWinSimpleNotification.CreateA1(shop.Texts.ChooseRecipe);
    }

    /// <summary>
    /// Chooses the recipe with the lowest room level, the first of them on a tie. Init must have
    /// filled the rows.
    /// </summary>
    internal void SelectSample() =>
        SelectItem(rows.SelectMany(row => row.IconDataList!).MinBy(context => context.TargetData!.Spec.RoomLevel)!);

    private void UpdateRecipeList()
    {
        List<RecipeEntry?> entries = [.. shop.ListedRecipes.Select(recipe => RecipeEntry.Of(shop, recipe))];
        rows.Clear();
        // Ends only because BuildFrom takes the entries it places out of the list: if a row held
        // 4, 10 recipes would give rows of 4, 4 and 2.
        while (entries.Count > 0)
        {
            rows.Add(new());
            rows[^1].BuildFrom(entries, isTemporary: true);
        }

        // Hands over a copy, so clearing rows at the next rebuild does not empty the list's own
        // data.
        RecipeList.SetData([.. rows], resetScroll: true);
    }

    /// <summary>
    /// A short tap on the card's icon drops the choice; a long press keeps it.
    /// </summary>
    private void OnChosenIconClicked(StandardIconHandler icon, bool isLongPress)
    {
        if (isLongPress) icon.MiscItemIconControl.DefaultClickHandler();
        else DeselectItem();
    }
}
