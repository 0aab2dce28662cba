/*
 * Checks the ready-made accounts that a guest can ask for before the first login. SignIn requests
 * a preset for a token and logs in with the same token, and the account is then read like any
 * other. The tests look at what a preset contains, that its heroes obey the rules of play, that it
 * sets off no event rewards, and that it leaves an existing account as it is.
 */
namespace Quillmoor.Server.Tests;

public sealed class PresetTests : RealmTest
{
    private const string Path = "/hotkey/preset", Token = "local:preset";

    [Theory]
    [InlineData(AccountPreset.Mid, 9, 30, 70)]
    [InlineData(AccountPreset.Late, 10, 600, 1000)]
    public async Task A_preset_is_full_and_has_room_to_go_on(AccountPreset preset, int floors, int heroes, int pieces)
    {
        using TestClient guest = await SignIn(preset);
        AccountInfo account = await guest.Call<AccountInfo>("/account/retrieve");
        // The floors must be numbered from 1 without a gap.
        Assert.Equal(Enumerable.Range(1, floors), account.LevelInventory.Values.Select(level => level.floor).Order());
        Assert.Equal(heroes, account.HeroInventory.Count);
        // OfType drops the empty places, which are null.
        IEnumerable<ItemInfo> worn = account.HeroInventory.Values.SelectMany(hero => hero.EquipmentsPacked).OfType<ItemInfo>();
        // Counted by id, so a piece that is both worn and listed in the inventory counts once.
        Assert.Equal(pieces, worn.Concat(account.EquipItemInventory.Values).DistinctBy(item => item.Id).Count());
        // At least one stage is open but not yet cleared, so there is something left to play.
        Assert.NotEmpty(account.UnlockedScenarioDungeonStageNames.Except(account.ClearedScenarioDungeonStageNames));
        Assert.Contains(preset == AccountPreset.Mid ? "Woods_Easy_06" : "Peak_Hard_45", account.ClearedScenarioDungeonStageNames);
        Assert.Equal(preset == AccountPreset.Late, account.TrainingRoomInfo.Count > 0);
        List<MailInfoViewOnly> letters = await MailOf(guest, SharedConstants.MailType_TextMail);
        // No two letters may carry the same message.
        Assert.Equal(letters.Count, letters.DistinctBy(letter => letter.Parameters[SharedConstants.MailParameter_Message]).Count());
        Assert.InRange(letters.Count, 2, 12);

        // Do works on the account with this id, so the checks below see the preset's player.
        userId = account.userId;
        Do(player =>
        {
            // There is no result to compare: the check is that RequireRoom does not throw for
            // these kinds.
            foreach (InventoryType type in (InventoryType[])[InventoryType.Hero, InventoryType.Equipment, InventoryType.Miscellaneous])
                Realm.Inventory.RequireRoom(player, type);
            Assert.All(player.Heroes, AssertLegal);
        });
    }

    [Fact]
    public async Task Ready_made_heroes_earn_nothing_from_a_running_event()
    {
        // Set before signing in, because the account has to be made while the event is running.
        clock.Now = new(2026, 3, 23, 10, 0, 0, TimeSpan.Zero);
        using TestClient guest = await SignIn(AccountPreset.Mid);
        Assert.Equal(0, (await guest.Call<AccountInfo>("/account/retrieve")).HeroMaxLevelCount);
        Assert.Empty(await MailOf(guest, SharedConstants.MailType_HeroMaxLevelEventRewardGem));
    }

    [Fact]
    public async Task A_preset_never_replaces_an_account()
    {
        using TestClient guest = await SignIn(AccountPreset.New);
        // Changes the account after it was made, so that making it anew would show in the
        // snapshot.
        await guest.Call<object>("/hotkey", new HotkeyForTestInfo { command = HotkeyForTestInfo.CommandType.GetGold, value = 7 });
        string before = Snapshot();
        using TestClient stranger = new(server.Address);
        // Asking again for the same preset is accepted but must change nothing, while another
        // preset for the same token is refused.
        await stranger.Call<object>(Path, Request(AccountPreset.New));
        Assert.Equal(ServerFailureType.AlreadyHaveAccount, await stranger.Fail(Path, Request(AccountPreset.Late)));
        // The account behind this token is refused even the New preset.
        Assert.Equal(ServerFailureType.AlreadyHaveAccount, await stranger.Fail(Path, Request(AccountPreset.New, "local:test")));
        Assert.Equal(before, Snapshot());
    }

    private static PresetRequestInfo Request(AccountPreset preset, string token = Token) =>
        new() { AccessToken = token, PlatformType = PlatformTypes.GOOGLE, Preset = preset };

    /// <summary>
    /// The request comes first because it makes the account that the login then opens. The caller
    /// owns the client and disposes of it.
    /// </summary>
    private async Task<TestClient> SignIn(AccountPreset preset)
    {
        TestClient guest = new(server.Address);
        await guest.Call<object>(Path, Request(preset));
        return await guest.Login(Token);
    }

    private void AssertLegal(HeroInfo hero)
    {
        HeroSpec spec = Realm.Roster.SpecOf(hero);
        // An evolved hero cannot be below the highest level of its earlier form: if that form ends
        // at 30, the range starts at 30. Without an earlier form it starts at 1.
        Assert.InRange(hero.CurrentLevel, Realm.Tables.Heroes.FindBeforeEvolution(spec)?.MaxLevel ?? 1, spec.MaxLevel);
        // A null among the active skills would mean that a saved skill could not be found in the
        // tables.
        Assert.DoesNotContain(null, new HeroSkill(Realm.Tables.Skills, Realm.Tables.PassiveSkills, spec, hero.HeroSkill).ActiveSkills);
        // The places are numbered before the empty ones are dropped, as the number is the slot.
        // With slot 0 empty, the piece in slot 1 is still checked as slot 1.
        foreach ((int slot, ItemInfo worn) in hero.EquipmentsPacked.Index().Where(place => place.Item is not null))
        {
            ItemInstance item = worn.Unpack(Realm.Tables.Items);
            Assert.Equal(ItemSlotTypeHelper.ToSubCategory((ItemSlotType)slot), item.BaseSpec!.ItemSubCategory);
            Assert.Contains(spec.HeroClassType, EquippableClassProcedure.GetEquippableClassTypes(item));
        }
    }
}
