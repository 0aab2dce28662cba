/*
 * Sets up the shared recipe page for the restaurant.
 */
namespace Quillmoor;

public sealed class UiWinRestaurantAvailableList() : RecipePage(Workshop.Restaurant);
