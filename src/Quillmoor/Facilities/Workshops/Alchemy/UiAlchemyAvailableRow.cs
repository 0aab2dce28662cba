/*
 * Ties alchemy recipe icons to RecipeEntry data in the grid's rows.
 */
namespace Quillmoor;

public sealed class UiAlchemyAvailableRow : InventoryRow<UiAlchemyAvailableItem, RecipeEntry>;
