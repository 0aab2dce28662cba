/*
 * Sets up the shared jobs page for the alchemy room.
 */
namespace Quillmoor;

public sealed class UiWinAlchemyWorkingList() : ProductionPage(Workshop.AlchemyRoom);
