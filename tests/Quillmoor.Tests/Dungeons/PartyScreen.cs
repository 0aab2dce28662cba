/*
 * Gives the dungeon tests a player's hands and eyes in the party windows. Open brings up the
 * window for a stage, the tap methods work on the grid and the hero list of the topmost window,
 * and Shown reads the grid back. Since the topmost window is looked up at each call, a window must
 * be open, and settled by Rest, before they are used.
 */
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.DungeonsTests;

/// <summary>The party windows as a player handles them.</summary>
internal static class PartyScreen
{
    public const string FirstStage = "Cave_Easy_01";

    public static FormationDataManager Saved => Game.PlayerData.FormationDataManager;

    public static List<HeroData> Hired => Game.PlayerData.HeroManager.AllHiredHeroes;

    /// <summary>The heroes on the grid of the topmost window, by their positions.</summary>
    public static Dictionary<int, long> Shown => Grid.Icons.Index().Where(place => place.Item.HeroIconControl.TargetHeroData is not null)
        .ToDictionary(place => place.Index + 1, place => place.Item.HeroIconControl.TargetHeroData!.InstanceID);

    private static StandardIconDefaultHolders Grid => Stack.Peek()!.Owner.Find<StandardIconDefaultHolders>()!;

    public static UIWinPopUpDungeonPartySelection Open(StageSpec? stage = null)
    {
        // Without a stage, the scenario window opens on the first stage.
        if (stage is null) UiWinPopupScenarioDungeonPartySelection.Create(Game.ScenarioDungeonStageSpec[FirstStage], fromTutorial: false);
        else UIWinPopUpDungeonPartySelection.Create(stage);
        Rest();
        return Window<UIWinPopUpDungeonPartySelection>();
    }

    public static void TapPosition(int position)
    {
        // Positions count from 1 and icons from 0, so position 2 is Icons[1].
        Tap(Grid.Icons[position - 1].Owner);
        Rest();
    }

    public static void TapInList(params IEnumerable<HeroData> heroes)
    {
        InventoryControllerHero list = Stack.Peek()!.Owner.Find<InventoryControllerHero>()!;
        // Fails when a hero is not in the list, and does not rest between taps.
        foreach (HeroData hero in heroes) Tap(list.Icons.First(icon => icon.CurrentIconContext?.TargetData == hero).IconHandler.Owner);
    }

    /// <summary>Taps one thing after the other, and lets windows and server answer each.</summary>
    public static void Press(params string[] names)
    {
        foreach (string name in names)
        {
            Play("tap " + name);
            Rest();
        }
    }

    public static void Rest()
    {
        // An empty stack also counts as settled, since null is not Opening.
        Until(() => Stack.LoadingIndicatorRequested == 0 && Stack.Peek()?.CurrentState != UiWindow.WindowState.Opening);
        Play("wait 0.3");
    }
}
