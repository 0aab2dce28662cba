/*
 * Shows a recipe in the alchemy grid, wholly through RecipeIcon's behaviour.
 */
namespace Quillmoor;

public sealed class UiAlchemyAvailableItem : RecipeIcon;
