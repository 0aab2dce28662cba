namespace Quillmoor;

/// <summary>A recipe as a list has found it when it was built.</summary>
/// <param name="Labor">Its job, running or finished.</param>
/// <param name="IsLocked">The level of its room is too low for it.</param>
public sealed record RecipeEntry(RecipeSpec Spec, ProductionLabor? Labor, Workshop Shop, bool IsLocked)
{
    public ItemGenBaseSpec Product => Game.ItemGenSpec.FindBaseSpec(Spec.RewardItemIndex)!;

    public static RecipeEntry Of(Workshop shop, RecipeSpec recipe) => new(recipe, shop.FindWork(recipe), shop, shop.RoomLevel < recipe.RoomLevel);
}
