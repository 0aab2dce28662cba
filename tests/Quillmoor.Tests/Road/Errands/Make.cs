/*
 * Taps one recipe after the other until the materials for one are there, and starts it. TimedWork
 * calls TryBegin when no job is done or running, and chooses the workers afterwards.
 */
namespace Quillmoor.Tests.Road;

/// <summary>Makes something in the restaurant or the alchemy room.</summary>
internal sealed class Make(MenuItemType room) : TimedWork(room, "Jobs")
{
    protected override bool TryBegin(JobListItem? free)
    {
        RecipePage recipes = PlayedGame.Window<WorkshopWindow>().AvailableList;
        Hand.Press("Recipes tab/Picture");
        foreach (StandardIconHandler icon in recipes.RecipeList.Owner.FindAll<StandardIconHandler>())
        {
            PlayedGame.Tap(icon.Owner);
            // The page shows the recipe that was tapped last, so this can be read only after the
            // tap.
            if (!recipes.InfoGroup.Active || !recipes.NecessaryMaterials.CanPass()) continue;
            Hand.Press(recipes, "Start");
            return true;
        }

        return false;
    }
}
