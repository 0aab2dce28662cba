/*
 * Plays longer stories, mostly from script files named in each test. Play does the judging: the
 * program must exit with 0, complain of nothing that isn't allowed, and paint each picture that
 * the script takes, so a test without an assertion still checks something. Each test has its own
 * data folder, and where it plays twice, the second start goes on from what the first one saved.
 */
using static Playthrough.InstalledGame;

namespace Playthrough;

public sealed class ReadyMadeAccountTests : IDisposable
{
    private readonly InstalledGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void ASkippedDayFillsTheStaminaAndTheNextScriptGoesOnFromThere()
    {
        game.Play(Script("a-day-later"));
        // A new process on the same data folder. It must find the stamina full, which the skipped
        // day has brought about.
        game.Play(["account mid", "expect StaminaCounter 54/54"]);
        // Both starts are given the same date, so the following day in this file comes from the
        // skip in the first script. The prefix leaves the last digit of the minutes open, as some
        // time passes during play.
        Assert.StartsWith("2026-03-05T10:0", File.ReadAllText(Path.Combine(game.DataFolder, "script-time.txt")));
    }

    /// <summary>
    /// The date given here follows the standard one on the command line and has to win over it.
    /// </summary>
    [Fact]
    public void SandysQuestsLeadThroughAChoice() => game.Play(Script("beach-day"), "--date", "2026-03-19T10:00");

    [Fact]
    public void GuestsTalkAndANeighbourBecomesAFriend() => game.Play(Script("company"));

    [Fact]
    public void TheSmithDoesEveryKindOfWork() => game.Play(Script("smithy"));

    [Fact]
    public void TheFirstQuestIsTakenAndShowsItsWay() => game.Play(Script("main-quest"));

    [Fact]
    public void QuestsLeadThroughTheShopsAndToTheMoor() => game.Play(Script("tutorials"));

    [Fact]
    public void AFloorIsRaisedAndAHeroSleeps() => game.Play(Script("floors-and-beds"));

    [Fact]
    public void DishesAreCookedAndPotionsBrewed() => game.Play(Script("workshops"));

    [Fact]
    public void APartyIsEditedSweepsAndComesHomeRicher() => game.Play(Script("party"));

    [Fact]
    public void HeroesGrowInTheTrainingRoom() => game.Play(Script("growth"));

    [Fact]
    public void TheLateHeroesAreScrolledSortedAndFiltered() => game.Play(Script("hero-list"));

    [Fact]
    public void AHeroLeavesThroughTheBrokersGate() => game.Play(Script("broker"));

    [Fact]
    public void ACommissionIsPaidAndTasksAreCollected() => game.Play(Script("pub"));

    [Fact]
    public void AnEmergencyIsCutOffThenLostThenWon()
    {
        // Ends as soon as the slime is there, with the fight unfinished. The second script starts
        // from that cut-off state.
        game.Play(["account mid", "tap MenuCategory_Inn", "tap MenuItem_Pub", "tap Pub_19/Accept", "wait Slime_01"]);
        game.Play(Script("emergency"));
    }

    [Fact]
    public void PartiesGoExploring() => game.Play(Script("exploration"));

    [Fact]
    public void TheGameRoomIsPlayed() => game.Play(Script("game-room"));

    [Fact]
    public void TheInvasionIsPreparedForAndFought() => game.Play(Script("invasion"));

    [Fact]
    public void AnEndlessRunIsCutOffAndTakenUpAgain()
    {
        // The run is broken off by the end of this process and taken up by the next, so the order
        // of the two scripts matters.
        game.Play(Script("endless"));
        game.Play(Script("endless-again"));
    }

    [Fact]
    public void AnArenaFightIsFoughtToItsResult() => game.Play(Script("arena"));

    /// <summary>
    /// Played on a date of its own, like the beach quests.
    /// </summary>
    [Fact]
    public void ARivalIsChosenAndFoughtInTheHonorArena() => game.Play(Script("honor-arena"), "--date", "2026-02-25T10:00");

    [Fact]
    public void TheSmallShopsSell() => game.Play(Script("small-shops"));

    [Fact]
    public void AStageIsWonFromTheMapToItsReward() => game.Play(Script("victory"));

    [Fact]
    public void TheMapsAndTheirStageListsAreSeen() => game.Play(Script("world-map"));

    [Fact]
    public void TheLateBagIsSortedAndSoldFrom() => game.Play(Script("bag"));

    [Fact]
    public void EveryKindOfProductIsBought() => game.Play(Script("shopping"));

    /// <summary>
    /// Two equal drags lead from the lobby to the roof, with a picture at each of the three stops.
    /// Pictures of different tests land in one folder, so the names must not repeat those of other
    /// scripts.
    /// </summary>
    [Fact]
    public void TheLateInnIsSeenFromLobbyToRoof() => game.Play(
    [
        "account late", "wait 2", "shot late.png", "drag Finger 0 -600", "wait 3", "shot late-upstairs.png",
        "drag Finger 0 -600", "wait 3", "shot late-roof.png",
    ]);
}
