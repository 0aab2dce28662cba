/*
 * Ties restaurant recipe icons to RecipeEntry data in the grid's rows.
 */
namespace Quillmoor;

public sealed class UiRestaurantAvailableRow : InventoryRow<UiRestaurantAvailableItem, RecipeEntry>;
