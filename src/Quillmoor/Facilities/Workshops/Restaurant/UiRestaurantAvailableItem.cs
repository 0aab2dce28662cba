/*
 * Shows a recipe in the restaurant grid, wholly through RecipeIcon's behaviour.
 */
namespace Quillmoor;

public sealed class UiRestaurantAvailableItem : RecipeIcon;
