using Quillmoor.Server.Families;

namespace Quillmoor.Server.Tests;

public sealed class ItemSaleTests : RealmTest
{
    private InventoryFamily Shop => new(Realm);

    [Fact]
    public void A_sale_pays_the_price_of_the_tables_and_takes_just_what_was_sold()
    {
        ItemGenBaseSpec sword = Kind(ItemCategory.Equipment), ore = Kind(ItemCategory.Material);
        long sold = Give(sword, change: item => item.ReinforceLevel = 7), kept = Give(sword);
        Give(ore, count: 10);
        (long gold, int ores) = Read(player => ((long)player.Account.gold, Realm.Inventory.Count(player, ore.UniqueIndex)));

        Do(SellPieces(sold));
        Do(SellStacks([ore.UniqueIndex], [4]));

        Assert.Equal(gold + sword.Price + sword.PriceBonus * 7 + ore.Price * 4, Read(player => player.Account.gold));
        Assert.Equal(ores - 4, Read(player => Realm.Inventory.Count(player, ore.UniqueIndex)));
        Assert.Equal([kept], Read(player => player.Equipment.Ids.Intersect([sold, kept]).ToList()));
    }

    [Fact]
    public async Task One_worn_busy_or_foreign_piece_spoils_the_whole_sale()
    {
        ItemGenBaseSpec sword = Kind(ItemCategory.Equipment);
        long free = Give(sword), worn = Give(sword), busy = Give(sword);
        Do(player => Realm.Inventory.PutOn(player, player.Heroes.First(), 0, worn));
        Do(player => Realm.Inventory.Find(player, busy).Item.IsModifying = true);
        (TestClient other, long otherId) = await Meet("Bystander");
        other.Dispose();
        long foreign = Read(_ => Realm.Inventory.Add(Realm.Players[otherId], Realm.Rewards.Make(sword.UniqueIndex, 1)[0]).Id);

        AssertRefused(ServerFailureType.MaterialAlreadyOwnByHero, SellPieces(free, worn));
        AssertRefused(ServerFailureType.InvalidTarget, SellPieces(free, busy));
        AssertRefused(ServerFailureType.ItemOwnership, SellPieces(free, foreign));
        AssertRefused(ServerFailureType.Packet_WrongPacket, SellPieces(free, free));
    }

    [Fact]
    public void Counts_must_be_owned_and_quest_items_stay()
    {
        ItemGenBaseSpec ore = Kind(ItemCategory.Material), token = Kind(ItemCategory.Material, ItemQuestType.Quest);
        Give(ore, count: 10);
        Give(token);
        int owned = Read(player => Realm.Inventory.Count(player, ore.UniqueIndex));

        AssertRefused(ServerFailureType.NotEnoughMaterial, SellStacks([ore.UniqueIndex], [owned + 1]));
        AssertRefused(ServerFailureType.MinusCount, SellStacks([ore.UniqueIndex], [-1]));
        AssertRefused(ServerFailureType.InvalidTarget, SellStacks([ore.UniqueIndex, token.UniqueIndex], [1, 1]));
        AssertRefused(ServerFailureType.NoSpec, SellStacks([0], [1]));
        AssertRefused(ServerFailureType.Packet_WrongPacket, SellStacks([ore.UniqueIndex], [1, 1]));
    }

    private ItemGenBaseSpec Kind(ItemCategory category, ItemQuestType type = ItemQuestType.Normal) =>
        Realm.Tables.Items.GetAllIItemSpecs().First(spec => spec.ItemCategory == category && spec.QuestType == type);

    private long Give(ItemGenBaseSpec spec, int count = 1, Action<ItemInfo>? change = null) => Read(player =>
    {
        ItemInfo item = Realm.Rewards.Make(spec.UniqueIndex, count)[0];
        change?.Invoke(item);
        return Realm.Inventory.Add(player, item).Id;
    });

    private Action<Player> SellPieces(params long[] ids) => player => Shop.SellEquipment(player, new() { EquipItemInstanceIdList = ids });

    private Action<Player> SellStacks(int[] kinds, int[] counts) =>
        player => Shop.SellMiscItems(player, new() { MiscItemUniqueIndexList = kinds, MiscItemCountList = counts });
}
