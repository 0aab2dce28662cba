/*
 * Edits parties through the party windows and checks that grid, saved parties and server stay in
 * step. The constructor hires the extra heroes on the server, logs in and leaves the party window
 * open, so a test can start with Press(Edit). Changes go through PartyScreen's taps or directly
 * through the saved lists, and are read back from Shown and Saved. Hired and Ids share one order,
 * in which indices 0 to 3 are the first heroes, 4 and 5 the added kinds and 6 the twin of 0; it
 * moves up when a hero leaves.
 */
using static Quillmoor.Tests.DungeonsTests.PartyScreen;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.DungeonsTests;

/// <summary>A new inn with a fifth and a sixth hero, and a twin of its first.</summary>
public sealed class PartyEditingTests : IDisposable
{
    private const string Edit = "PartySettingButton", Save = "OKButton";

    private readonly PlayedGame game = new();

    public PartyEditingTests()
    {
        game.StartOn("device");
        game.EnterAs(AccountPreset.New, (realm, player) =>
        {
            var kinds = player.Heroes.Select(realm.Roster.SpecOf).ToList();
            // Leaves out the kinds already in the inn, so the two taken are new ones and the
            // single twin is the one appended from kinds[0].
            var others = realm.Tables.Heroes.CollectableHeroSpecs.Where(kind => kind.EvolutionLevel == 0).Except(kinds).Take(2);
            foreach (var kind in others.Append(kinds[0])) realm.Roster.Hire(player, kind).IsHiredNotiSeen = true;
        });
        EmptyTheInn();
        Open();
    }

    private static long[] Ids => [.. Hired.Select(hero => hero.InstanceID)];

    public void Dispose() => game.Dispose();

    [Fact]
    public void APartyIsFormedRearrangedKeptAndDissolved()
    {
        Press("EnterButton");
        Dismiss(ConstString.UI_TrainingRoom_NoHeroSelected);
        Press(Edit, Save);
        // Saving an empty grid neither creates a party nor sends a request.
        Assert.Equal((0, 0), (Saved.CurrentPartyCount, game.Proxy.Count("/party/")));

        Press(Edit);
        TapInList(Hired.Take(3));
        TapPosition(2);
        // The three heroes went to 2, 4 and 6 in the order of the taps. A tap on 2 took the first
        // out again without moving the others.
        Assert.Equal(new() { [4] = Ids[1], [6] = Ids[2] }, Shown);
        // The next hero fills the gap at 2 rather than going on to 9.
        TapInList(Hired[3]);
        Press(Save);
        Assert.Equal(new() { [2] = Ids[3], [4] = Ids[1], [6] = Ids[2] }, Shown);

        // A swap, a tap on a closed position, and a move.
        foreach (int position in (int[])[2, 4, 6, 1, 9]) TapPosition(position);
        // Taps on 2 and 4 exchange Ids[3] and Ids[1]. The tap on 6 picks up Ids[2], the closed
        // position 1 changes nothing, and 9 receives it.
        Dictionary<int, long> arranged = new() { [2] = Ids[1], [4] = Ids[3], [9] = Ids[2] };
        Assert.Equal(arranged, Shown);
        // With one party saved, Party2 is the empty place for a new one. Party3 lies beyond it, so
        // the tap leaves the grid alone.
        Press("Party3");
        Assert.Equal(arranged, Shown);
        Press("Party2");
        Assert.Empty(Shown);

        game.StartOn("device");
        EnterAgain();
        Open();
        Assert.Equal(arranged, Shown);
        Press(Edit);
        // Tapping an occupied position while editing removes its hero; saving the emptied grid
        // dissolves the party.
        foreach (int position in arranged.Keys) TapPosition(position);
        Press(Save);
        Assert.Empty(Saved.Parties);
    }

    [Fact]
    public void TwinsBusyHeroesAndASixthStayOut()
    {
        Hired[1].ActionType.AddActionType(HeroActionType.Cooking);
        Press(Edit);
        // The twin is kept out because its kind is already on the grid, Hired[1] because it is
        // cooking.
        TapInList(Hired[0], Hired[6], Hired[1]);
        Assert.Equal([Ids[0]], Shown.Values);

        Hired[1].ActionType.ClearActionType(HeroActionType.Cooking);
        // Four of these join the first hero, which makes five, so the last one finds no room.
        TapInList(Hired[2], Hired[1], Hired[3], Hired[4], Hired[5]);
        Rest();
        Assert.Equal([Ids[0], Ids[2], Ids[1], Ids[3], Ids[4]], Shown.Values);
        Play("key Escape");
        // Leaving with Escape saves nothing of what was on the grid.
        Assert.Empty(Saved.Parties);
    }

    [Fact]
    public void TwinsAndASixthStayOutOfACrewToo()
    {
        UiWinPopUpExplorationPartySelection window =
            UiWinPopUpExplorationPartySelection.Create(_ => { }, Game.ExplorationSpec.GetSpec(1), heroes: null);
        Rest();
        // The twin is tapped second, so it would take a place in the crew if it were let in.
        TapInList(Hired[0], Hired[6], Hired[1], Hired[2], Hired[3], Hired[4], Hired[5]);
        Rest();
        Assert.Equal(Hired.Take(5), window.Picker.Selected);
        // The refusals must not leave another window on top.
        Assert.Same(window, Stack.Peek());
    }

    [Fact]
    public void HeroesKeepTheirNumbersInAnotherFormationAndCancellingKeepsOnlyALevelUp()
    {
        Press(Edit);
        TapInList(Hired.Take(4));
        Press(Save);
        Dictionary<int, long> before = Shown;
        long gold = PlayedGame.Account.GoldCount;

        Press(Edit, "FormationButton");
        Tap(Row(1).ReinforceButtonSprite.Owner);
        Press("UIWinPopUpFormationReinforcement/OK", "UIWinPopUpFormationReinforceComplete/OK");
        // Reinforcing formation 1 makes it formation 2, which is then the one in use.
        Assert.True(Row(2).IsUsing.Active);
        Tap(Row(101).UseButtonSprite.Owner);
        Press("UIWinPopUpFormationSelect/OK");
        // The first hero goes to the first open position of the new formation, the second to the
        // second, and so on: 2, 4, 6, 9 become 1, 2, 3, 5.
        Assert.Equal(new() { [1] = Ids[0], [2] = Ids[1], [3] = Ids[2], [5] = Ids[3] }, Shown);

        Press("UIWinPopUpPartyModification/Cancel");
        Assert.Equal(before, Shown);
        // Cancel takes back the choice of formation 101, but the level-up was paid for and
        // remains: formation 2, and 1000 gold less.
        Assert.Equal((2, gold - 1000), (Saved.Parties[0].SpecID, PlayedGame.Account.GoldCount));
    }

    [Fact]
    public void WhatTheServerRefusesIsTakenBack()
    {
        // The refused party was put together on the client, so it has to disappear again once the
        // answer comes.
        game.Proxy.Refuse("/party/add", ServerFailureType.NoSpec);
        Form();
        Dismiss(ConstString.UI_FailureText);
        Assert.Empty(Saved.Parties);
        game.Proxy.ClearRules();
        // A late answer must still end in one party that matches the grid.
        game.Proxy.Delay(frames: 60);
        Form();
        Dictionary<int, long> before = Shown;
        Assert.Equal(before, Assert.Single(Saved.Parties).HeroInstanceIDs);

        // Saved while the server still accepts, so that there is an infinite party whose later
        // change can be refused.
        Saved.InfinitePartyList.Save(new(0, new() { [2] = Hired[0] }, 1), null);
        Rest();
        game.Proxy.ClearRules();
        game.Proxy.Refuse("party/update", ServerFailureType.CouchbaseLockFailed);
        // Moves a hero from 2 to 9 outside the editing window, which sends an update of its own.
        // The edit below sends the second of the two counted.
        TapPosition(2);
        TapPosition(9);
        Dismiss(ConstString.UI_CouchBaseLockFailedErrorMsg);
        Press(Edit);
        TapInList(Hired[0], Hired[3]);
        Press(Save);
        Dismiss(ConstString.UI_CouchBaseLockFailedErrorMsg);
        Assert.Equal(2, game.Proxy.Count("/party/update"));
        Assert.Equal(before, Shown);

        UiWinPopupInfinitePartyModification.Create(Saved.InfiniteParties[0], needStatus: true);
        Rest();
        // The refusal is still in force and has to undo a change to the infinite party as well.
        TapInList(Hired[1]);
        Press(Save);
        Dismiss(ConstString.UI_CouchBaseLockFailedErrorMsg);
        Assert.Equal([2], Saved.InfiniteParties[0].Heroes.Keys);

        static void Form()
        {
            Press(Edit);
            TapInList(Hired.Take(2));
            Press(Save);
        }
    }

    [Fact]
    public void AHeroWhoLeavesIsTakenOutOfEveryPartyOnBothSides()
    {
        HeroData leaver = Hired[0];
        Saved.PartyList.Save(new(0, new() { [2] = leaver }, 1), null);
        // The leaver is the only member of the first party and one of two here, so the first
        // should vanish and this one keep position 4.
        Saved.PartyList.Save(new(0, new() { [2] = leaver, [4] = Hired[1] }, 1), null);
        Saved.InfinitePartyList.Save(new(0, new() { [2] = Hired[1], [12] = leaver }, 1), null);
        Rest();
        // The server loses the hero first; the client then clears its parties before it drops the
        // hero itself.
        game.OnServer((realm, player) => realm.Roster.Remove(player, leaver.InstanceID, ServerFailureType.InvalidHero));
        Saved.RemoveHeroInParty(leaver);
        HeroProcedure.RemoveHero(leaver);
        Assert.Equal([4], Assert.Single(Saved.Parties).Heroes.Keys);
        Assert.Equal([2], Assert.Single(Saved.InfiniteParties).Heroes.Keys);
    }

    [Fact]
    public void AHeroMayLeaveWhileThePartyIsBeingChanged()
    {
        Press(Edit);
        // This hero is in no party, yet the open window must cope with the shorter list.
        Leave(Hired[5]);
        AssertSavedWith(Hired[0]);

        // The only member, and one who has been replaced already.
        Press(Edit);
        Leave(Hired[0]);
        // Hired is read again after the leave, so this is a hero who is still there.
        AssertSavedWith(Hired[1]);
        // Kept in a variable because the position of a hero in Hired changes with each leave.
        HeroData replaced = Hired[1];
        Press(Edit);
        TapPosition(2);
        TapInList(Hired[0]);
        Leave(replaced);
        // Nobody more is chosen: the replacement already stands on the grid and must survive the
        // leaving of the one it replaced.
        AssertSavedWith();

        Press(Edit);
        Leave(Hired[0]);
        // The saved party lost its last member during the edit, so cancelling has nothing to bring
        // back.
        Press("UIWinPopUpPartyModification/Cancel");
        Assert.Empty(Saved.Parties);

        void AssertSavedWith(params HeroData[] chosen)
        {
            TapInList(chosen);
            // Noted before saving, so that grid and saved party are compared with what the player
            // saw.
            Dictionary<int, long> party = Shown;
            Press(Save);
            Assert.Equal(party, Shown);
            Assert.Equal(party, Assert.Single(Saved.Parties).HeroInstanceIDs);
        }
    }

    [Fact]
    public void PartiesKeepTheirOrderWhenOneLosesItsLastHeroAndAfterARestart()
    {
        foreach (HeroData hero in Hired.Take(3)) Saved.PartyList.Save(new(0, new() { [2] = hero }, 1), null);
        Rest();
        List<long> order = Order();
        Press("Party1", Edit);
        Leave(Hired[0]);
        // Hired and Ids are both read after the leave, so index 3 means the same hero here and in
        // the check below.
        TapInList(Hired[3]);
        Press(Save);
        Assert.Equal([Ids[3]], Shown.Values);
        // The same IDs in the same order: the edited party was kept and refilled, not replaced by
        // a new one at the end.
        Assert.Equal(order, Order());

        // Taking out the middle party and adding another makes an order that a restart could
        // easily mix up.
        Saved.PartyList.Dissolve(order[1], null);
        Saved.PartyList.Save(new(0, new() { [2] = Hired[4] }, 1), null);
        Rest();
        order = Order();
        game.StartOn("device");
        EnterAgain();
        Assert.Equal(order, Order());

        static List<long> Order() => [.. Saved.Parties.Select(party => party.InstanceID)];
    }

    /// <summary>As the material of a growth whose windows have covered this one.</summary>
    private void Leave(HeroData hero)
    {
        game.OnServer((realm, player) => realm.Roster.Remove(player, hero.InstanceID, ServerFailureType.InvalidHero));
        Saved.RemoveHeroInParty(hero);
        HeroProcedure.RemoveHero(hero);
        // The window below has not heard of the leave, so it is told to refresh, as when it comes
        // back into view.
        Stack.Peek()!.Refresh();
        Rest();
    }

    private static FormationListItem Row(int formation) =>
        Window<UIWinPopUpFormationSelect>().FormationList.FindRow<FormationListItem>(row => row.Spec.UniqueID == formation)!;
}
