using System.Globalization;
using Hearth;

namespace Quillmoor.Tests.Road;

/// <summary>Sends the best explorers to a spot, and welcomes them back.</summary>
internal sealed class Explore(string spotIndex) : IErrand
{
    private const string Map = "BaseUIPanel";

    public bool TryRun(Innkeeper player)
    {
        bool isPossible = true;
        TimeSpan wait = TimeSpan.Zero;
        player.Step(() =>
        {
            Hand.GoTo(ScreenType.Exploration);
            Hand.CloseAll();
            int index = int.Parse(spotIndex, CultureInfo.InvariantCulture);
            UiExplorationRegionSpot spot = Scene.FindAll<UiExplorationRegionSpot>().First(spot => spot.TargetSpec.UniqueIndex == index);
            if (spot.CurrentState == UiExplorationRegionSpot.State.OnGoing)
                wait = GameInstance.Instance.ExplorationManager.FindDungeonPartyInfo(index)!.EndTime - TimeManager.Now;
            else if (spot.CurrentState == UiExplorationRegionSpot.State.Completed) Hand.ScrollToAndPress($"Spot {spotIndex}/Finish", Map);
            else isPossible = TrySend();
        });
        player.Wait(wait);
        return isPossible;
    }

    private bool TrySend()
    {
        Hand.ScrollToAndPress($"Spot {spotIndex}/Explore", Map);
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
