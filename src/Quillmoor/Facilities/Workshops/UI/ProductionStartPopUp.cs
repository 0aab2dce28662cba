/*
 * Lets the player pick the workers and a batch count for a recipe, then starts the job. Init
 * stores the recipe and prepares the count selector and the workers. Time, mastery and costs are
 * then read from that recipe and the selector, and ProcessWork sends the choice to the workshop.
 */
namespace Quillmoor;

/// <summary>Who is to make a recipe, and how many batches of it.</summary>
public abstract class ProductionStartPopUp(Workshop shop) : WorkerSelectionPopUp
{
    public StandardIconDefaultHolder TargetItemHolder;
    public ValueSelector CountSelector;
    public Label CountLabel;

    private RecipeSpec spec = null!;

    protected override HeroMasteryType MasteryType => shop.Mastery;

    protected override int RequiredMastery => spec.RequiredMastery;

    protected override int BaseSeconds => spec.RunningTime;

    protected override int BatchCount => CountSelector.CurrentCount;

    protected override string InsufficientMasteryMessage => shop.Texts.InsufficientMastery;

    protected void Init(RecipeSpec recipe, IEnumerable<HeroData>? workers)
    {
        // Set first, since the required mastery, the time and the costs are read from it during
        // the calls below.
        spec = recipe;
        ShowCaptions(ConstString.UI_TrainingRoom_SkillEnhanceSelectHero, ConstString.Confirm);
        TargetItemHolder.Icon.UpdateFrom(Game.ItemGenSpec.FindBaseSpec(recipe.RewardItemIndex), setAsReward: true);
        // The count runs from 1 to MostBatches, and the callback brings the status into line with
        // it.
        CountSelector.Init(minCount: 1, shop.MostBatches, currentCount: 1, _ => UpdateCurrentStatus());
        InitWorkers(workers);
        while (BatchCount > 1 && !(NecessaryMaterials.CanPass() && NecessaryGold.CanPass()))
            CountSelector.Refresh(minCount: 1, shop.MostBatches, BatchCount - 1);
    }

    /// <summary>
    /// Scales with the count, as AddWork does when it charges: a recipe of 50 gold shows 150 for 3
    /// batches.
    /// </summary>
    protected override void ShowCosts()
    {
        CountLabel.Text = string.Format(ConstString.UI_Worker_Count, BatchCount);
        NecessaryMaterials.UpdateFrom(spec, BatchCount);
        ShowGold(spec.RequireGold * BatchCount);
    }

    /// <summary>
    /// The window closes only in the callback, so it stays up while the start is pending.
    /// </summary>
    protected override void ProcessWork() => shop.Start(spec, Workers, BatchCount, () =>
    {
        Hide();
        WorkshopWindow.Current?.MoveToWorkingList();
    });

    protected SceneObject Build() => Form(
        Kit.Group("Product").With(TargetItemHolder = new() { IconType = HandlerType.Consumable }),
        Kit.Stepper("Batches", SideWidth).Into(out CountSelector).Into(out CountLabel));
}
