/*
 * Drives entering a dungeon from the party window, through the client's buttons, and compares the
 * client's state with the server's. The constructor logs in with a prepared account, and the tests
 * then open the window through PartyScreen, press its buttons and read the outcome from Saved,
 * Game.PlayerData and the request counts of game.Proxy. Refusals are planted in the proxy before
 * the tap that triggers them. A successful entry is checked for what it costs and strengthens, a
 * refused one for leaving heroes and assignments as they were.
 */
using static Quillmoor.Tests.DungeonsTests.PartyScreen;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.DungeonsTests;

public sealed class EntryTests : IDisposable
{
    private readonly PlayedGame game = new();

    public EntryTests()
    {
        game.StartOn("device");
        EnterAs("mid");
        EmptyTheInn();
    }

    /// <summary>
    /// Read anew from the first saved party at each use, so later changes to its heroes show up in
    /// Health as well.
    /// </summary>
    private static List<HeroData> Members => [.. Saved.Parties[0].Heroes.Values];

    private static float[] Health => [.. Members.Select(hero => hero.Parameters.MaxHP(heroOnly: false))];

    public void Dispose() => game.Dispose();

    [Fact]
    public void TheChosenPartyEntersWithItsFormationAndItsPotion()
    {
        Open();
        Press("Party2");
        Party party = Saved.Parties[1];
        HeroData first = party.Heroes.Values.First();
        // Power and stamina are noted before entering, since the entry is expected to raise the
        // one and lower the other.
        int power = first.Parameters.BattlePower(), stamina = PlayedGame.Account.Stamina;
        // The potion is packed first and counted second, so the count still includes it and the
        // drop by one further down belongs to the entry alone.
        int potion = PackAPotion(), potions = Game.PlayerData.InventoryData.GetMiscItemTotalCount(potion);
        Play("tap EnterButton");
        Until(() => PlayedRun.IsInBattle);

        PartyData run = Game.PlayerData.PartyManager.FindPartyData(PartyType.ScenarioDungeon)!;
        // FormationIndex counts from 0 and the party's positions from 1, so index 3 has to match
        // position 4.
        Assert.Equal(party.HeroInstanceIDs, run.Members.ToDictionary(hero => hero.Actor!.FormationIndex + 1, hero => hero.InstanceID));
        Assert.True(first.Parameters.BattlePower() > power);
        Assert.Equal((stamina - 3, potions - 1), (PlayedGame.Account.Stamina, Game.PlayerData.InventoryData.GetMiscItemTotalCount(potion)));
        game.OnServer((realm, player) => Assert.Equal(party.InstanceID, realm.Runs.Current(player)!.FormationId));
        Assert.Equal(party.InstanceID, Saved.RecentPartyID);
    }

    [Fact]
    public void ARefusedEntryLeavesNoTraces()
    {
        // A null stage lets Open fall back to the first scenario stage. ClosesAll tells whether
        // the refusal also shuts the party window, leaving 0 windows instead of 1.
        StageSpec secret = Game.GuerrillaDungeonStageSpec.AllSpecs[0], visit = Game.EventDungeonStageSpec.AllSpecs[0];
        (StageSpec? Stage, ServerFailureType Failure, string Message, bool ClosesAll)[] cases =
        [
            (null, ServerFailureType.BusyHero, ConstString.UI_BusyHeroInPartyMsg, false),
            (secret, ServerFailureType.GuerrillaDungeon_NotOpenedDungeon, ConstString.UI_GuerrillaDungeonCannotEnter, false),
            (secret, ServerFailureType.GuerrillaDungeon_ClearCountLimited, ConstString.UI_GuerrillaDungeon_ClearCountLimit, true),
            (secret, ServerFailureType.GuerrillaDungeon_NotOpenedEvent, ConstString.UI_Warning_ExpiredEventDungeon, true),
            (visit, ServerFailureType.EventDungeon_InvalidStage, ConstString.UI_Warning_ExpiredEventDungeon, true),
        ];
        PlayedGame.Account.ClearedTutorialNames.Add(CommonCalculator.CollaborationInnTutorialName((EventDungeonStageSpec)visit));
        float[] health = Health;
        foreach ((StageSpec? stage, ServerFailureType failure, string message, bool closesAll) in cases)
        {
            game.Proxy.Refuse("dungeon/enter", failure);
            Open(stage);
            PackAPotion();
            Press("EnterButton");
            // Max health includes what is added to the hero's own, so a bonus of formation or
            // potion left behind by the refused entry would show here.
            Assert.Equal(health, Health);
            Assert.DoesNotContain(true, Game.PlayerData.PartyManager.PartyAssignTable.Values.SelectMany(tracks => tracks));
            Dismiss(message);
            Assert.Equal(closesAll ? 0 : 1, Stack.Count);
            // Empties the stack so that the next case counts its windows from zero.
            Stack.CloseAllWindowStack();
            Rest();
        }
    }

    [Fact]
    public void NothingIsSentForABusyHeroOrWithoutStamina()
    {
        Open();
        // Set on the client alone: the refusal has to come before a request is made, which the
        // count at the end confirms.
        Members[0].OwnerPartyID = 1;
        Press("EnterButton");
        Dismiss(ConstString.UI_BusyHeroInPartyMsg);
        Members[0].OwnerPartyID = 0;

        // Stamina is spent on the server and then on the client, so both sides agree that none is
        // left.
        game.OnServer((realm, player) => realm.Wallet.Pay(player, CostType.Stamina, player.Account.stamina));
        AccountProcedure.Pay(CostType.Stamina, PlayedGame.Account.Stamina);
        Press("EnterButton");
        // The party window and one more on top of it.
        Assert.Equal(2, Stack.Count);
        Assert.Equal(0, game.Proxy.Count("/enter") + game.Proxy.Count("/party/"));
    }

    [Fact]
    public void WithoutTheRecentPartyNoneIsShownUntilTheFirstIsEdited()
    {
        Saved.PartyList.Dissolve(Saved.RecentPartyID, null);
        Rest();
        Open();
        Assert.Empty(Shown);
        Press("PartySettingButton");
        Assert.Equal(Saved.Parties[0].HeroInstanceIDs, Shown);
    }

    private static int PackAPotion()
    {
        Press("PotionButton", "UiWinPopUpSelectHelpItem/InventoryIconConsumable", "UiWinPopUpSelectHelpItem/OK");
        // The index comes from the party window's own holder, which shows that the choice has
        // arrived there.
        return Window<UIWinPopUpDungeonPartySelection>().HelpItemHolder.Icon.TargetItemData!.BaseItemIndex;
    }
}
