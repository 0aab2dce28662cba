/*
 * Looks after one exploration spot: collects when its party is done, tells how long a running one
 * still takes, or sends a new one. TryVisit decides by the state of the spot, and TrySend goes
 * through the two popups in which the heroes are chosen. LongWork.TryRun calls TryVisit and then
 * waits for the time it hands out.
 */
namespace Quillmoor.Tests.Road;

/// <summary>Sends the best explorers to a spot, and welcomes them back.</summary>
/// <param name="needed">Who has to stay at home.</param>
internal sealed class Explore(string spotIndex, params IReadOnlyList<HeroData> needed) : LongWork
{
    private const string Map = "BaseUIPanel";

    public override bool TryVisit(Innkeeper player, out TimeSpan timeLeft)
    {
        bool isPossible = true;
        TimeSpan left = TimeSpan.Zero;
        player.Step(() =>
        {
            Hand.GoTo(ScreenType.Exploration);
            int index = int.Parse(spotIndex, CultureInfo.InvariantCulture);
            UiExplorationRegionSpot spot = Scene.FindAll<UiExplorationRegionSpot>().First(spot => spot.TargetSpec.UniqueIndex == index);
            // The state counts only once the spot has left Ready. Otherwise the last branch would
            // take Ready for a spot without a party, and try to send one.
            PlayedGame.Until(() => spot.CurrentState != UiExplorationRegionSpot.State.Ready);
            if (spot.CurrentState == UiExplorationRegionSpot.State.OnGoing)
                left = Game.ExplorationManager.FindDungeonPartyInfo(index)!.EndTime - TimeManager.Now;
            else if (spot.CurrentState == UiExplorationRegionSpot.State.Completed) Hand.ScrollToAndPress($"Spot {spotIndex}/Finish", Map);
            else isPossible = TrySend();
        });
        timeLeft = left;
        return isPossible;
    }

    private bool TrySend()
    {
        Hand.ScrollToAndPress($"Spot {spotIndex}/Explore", Map);
        UiWinPopUpExplorationReady offer = PlayedGame.Window<UiWinPopUpExplorationReady>();
        Hand.Press(offer, "Modify");
        UiWinPopUpExplorationPartySelection choice = PlayedGame.Window<UiWinPopUpExplorationPartySelection>();
        Hand.ChooseBest(choice.Picker, needed);
        Hand.Press(choice, "OK");
        Hand.Press(offer, "Start");
        Hand.Agree();
        // An offer that is still in the stack after Start has not been accepted, so nobody has
        // left.
        return !offer.IsInStack;
    }
}
