/*
 * Sets up the shared recipe page for the alchemy room.
 */
namespace Quillmoor;

public sealed class UiWinAlchemyAvailableList() : RecipePage(Workshop.AlchemyRoom);
