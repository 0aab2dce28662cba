/*
 * Answers IHoldings for one player; a floor not yet built has level 0.
 */
namespace Quillmoor.Server.Players;

internal sealed class Holdings(Realm realm, Player player) : IHoldings
{
    public int CountOf(int itemIndex) => realm.Inventory.Count(player, itemIndex);

    public int LevelOf(LevelType floor) => Floors.Find(player, floor)?.Level ?? 0;
}
