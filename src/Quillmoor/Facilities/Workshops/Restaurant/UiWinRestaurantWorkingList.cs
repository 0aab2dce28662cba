/*
 * Sets up the shared jobs page for the restaurant.
 */
namespace Quillmoor;

public sealed class UiWinRestaurantWorkingList() : ProductionPage(Workshop.Restaurant);
