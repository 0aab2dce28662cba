/*
 * Presents a finished job's product, its count and the mastery gained, with a button to choose the
 * same recipe again. Build makes the controls and Open fills them. Open also keeps the job, from
 * which the retry button takes the recipe and the workers.
 */
namespace Quillmoor;

/// <summary>What a job has made and taught, and the way to make it again with the same workers.</summary>
public abstract class ProductionResultPopUp(Workshop shop) : JobResultPopUp
{
    public StandardIconDefaultHolder ResultItemIcon;
    public Label RetryButtonLabel;

    private ProductionLabor resultWork = null!;

    /// <summary>Only closes when the recipe's event has ended meanwhile.</summary>
    public void OnRetryButtonClicked()
    {
        // Closes in either case, and before the worker selection opens.
        Hide();
        if (shop.AvailableRecipes.Contains(resultWork.Spec)) shop.ChooseWorkers(resultWork.Spec!, resultWork.Workers);
    }

    /// <summary>
    /// Makes a product without any job having run, with RewardItemMaxCount as its stack.
    /// </summary>
    protected static ItemInstance SampleProductOf(RecipeSpec recipe) =>
        Game.ItemGenSpec.CreateMiscItem(Game.ItemGenSpec.FindBaseSpec(recipe.RewardItemIndex)!, recipe.RewardItemMaxCount);

    protected void Open(ProductionLabor work, ItemInstance item, int learnt, string title, string masteryCaption)
    {
        resultWork = work;
        // The icon gets only the base spec, so the stack count is told by the result text below.
        ResultItemIcon.Icon.UpdateFrom(item.BaseSpec, setAsReward: true);
        ResultItemIcon.Icon.SetClickHandlerType(StandardIconClickHandler.NoClick);
        RetryButtonLabel.Text = ConstString.UI_ExplorationResultRetryButtonText;
        ShowMastery(masteryCaption, learnt);

        string result = string.Format(ConstString.UI_CookCompleteRewardItem, ItemTexts.Name(item), item.StackCount);
        Present(title, result, ConstString.UI_ExplorationResultExitButtonText);
    }

    protected SceneObject Build()
    {
        const int showcaseHeight = 210;
        const float iconScale = 1.3f;
        // Created before the form, because the icon group takes it through With and Open later
        // draws on its Icon.
        ResultItemIcon = new() { IconType = HandlerType.Consumable };
        return Form(
            Kit.Showcase("Product", showcaseHeight, Kit.Group("Icon").Scaled(iconScale).With(ResultItemIcon)),
            [MasteryRow(shop.Picture)],
            Kit.Answer("Again", Tone.Leaf, OnRetryButtonClicked).Into(out RetryButtonLabel));
    }
}
