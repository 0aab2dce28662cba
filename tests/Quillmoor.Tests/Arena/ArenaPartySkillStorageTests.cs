/*
 * Checks that the skill records of arena parties are stored for each account apart. Records are
 * written through one storage object and read back through a new manager, so what is found comes
 * from the store and not from memory.
 */
namespace Quillmoor.Tests.ArenaTests;

public sealed class ArenaPartySkillStorageTests : GameScene
{
    [Fact]
    public void EachAccountFindsItsOwnLastRecordsAgain()
    {
        SignInAs(7);
        ArenaPartySkillDataLocalStorage storage = new();
        storage.Set(new() { PartyIndex = 1, SkillSlot1 = [1] });
        storage.Set(new() { PartyIndex = 2 });
        storage.Set(new() { PartyIndex = 1, SkillSlot1 = [3, 4] });
        // Party 1 was set twice and party 2 is removed, so one record is left, with the later
        // skills 3 and 4.
        storage.Remove(new() { PartyIndex = 2 });

        Assert.Equal([3, 4], Assert.Single(Loaded()).Value.SkillSlot1);
        SignInAs(8);
        Assert.Empty(Loaded());
    }

    /// <summary>
    /// Goes through reflection, which also reaches a setter that isn't public.
    /// </summary>
    private static void SignInAs(long userId) => typeof(AccountData).GetProperty(nameof(AccountData.UserID))!.SetValue(Account, userId);

    private static Dictionary<int, ArenaPartySkillData> Loaded()
    {
        LocalStorageDataManager storages = new();
        storages.Load();
        return storages.ArenaPartySkillDataStorage.GetDataList();
    }
}
