/*
 * Lists the recipes that have a job, highest key first, or a label when there are none. Build
 * makes the controls that Init fills, and calling Init again does not reset the scrolling.
 */
namespace Quillmoor;

/// <summary>The jobs of a room, one a recipe.</summary>
public abstract class ProductionPage(Workshop shop) : TabPage
{
    public AdvenceListContent JobList;
    public Label NoWorkingListLabel;

    public SceneObject Build(SceneObject row) => Kit.Page("Jobs",
        ListToFoot(Height - Gap * 2, ProductionListItem.Cell, row).Into(out JobList),
        Empty(shop.Picture, out NoWorkingListLabel)).With(this);

    public void Init()
    {
        // Goes through all recipes, not just the available ones, so a job stays listed after its
        // recipe has become unavailable.
        IEnumerable<RecipeEntry> entries = shop.AllRecipes.OrderByDescending(recipe => recipe.Key).Select(recipe => RecipeEntry.Of(shop, recipe));
        List<object> jobs = [.. entries.Where(entry => entry.Labor is not null)];
        JobList.SetData(jobs, resetScroll: false);
        NoWorkingListLabel.Text = shop.Texts.NoWork;
        NoWorkingListLabel.Owner.Active = jobs.Count == 0;
    }
}
