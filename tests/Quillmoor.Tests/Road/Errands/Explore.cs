using System.Globalization;
using Hearth;

namespace Quillmoor.Tests.Road;

/// <summary>Sends the best explorers to a spot, and welcomes them back.</summary>
internal sealed class Explore(string spotIndex) : IErrand
{
    public bool TryRun(Innkeeper player)
    {
        bool isPossible = true;
        TimeSpan wait = TimeSpan.Zero;
        player.Step(() =>
        {
            Hand.GoTo(ScreenType.Exploration);
            Hand.CloseAll();
            Hand.ScrollTo("Spot " + spotIndex, "BaseUIPanel");
            int index = int.Parse(spotIndex, CultureInfo.InvariantCulture);
            UiExplorationRegionSpot spot = Scene.FindAll<UiExplorationRegionSpot>().First(spot => spot.TargetSpec.UniqueIndex == index);
            if (spot.CurrentState == UiExplorationRegionSpot.State.Completed) Hand.Press(spot, "Finish");
            else if (GameInstance.Instance.ExplorationManager.FindDungeonPartyInfo(index) is { } trip) wait = trip.EndTime - TimeManager.Now;
            else isPossible = TrySend(spot);
        });
        player.Wait(wait);
        return isPossible;
    }

    private static bool TrySend(UiExplorationRegionSpot spot)
    {
        Hand.Press(spot, "Explore");
        UiWinPopUpExplorationReady offer = PlayedGame.Window<UiWinPopUpExplorationReady>();
        Hand.Press(offer, "Modify");
        UiWinPopUpExplorationPartySelection choice = PlayedGame.Window<UiWinPopUpExplorationPartySelection>();
        Hand.ChooseBest(choice.Picker);
        Hand.Press(choice, "OK");
        Hand.Press(offer, "Start");
        Hand.Agree();
        return !offer.IsInStack;
    }
}
