/*
 * Shows the advent's map with its dungeons and the time left, but only while the dungeon phase
 * runs. Layout makes a flag for each gate and places it; Create checks the phase, then fills the
 * map, the clock and the flags before the window is shown. A tap on an open flag leads on to the
 * list of stages.
 */
namespace Quillmoor;

/// <summary>The land that the invaders hold, with a flag on each of their dungeons.</summary>
public sealed class UiWinPopUpAdventDungeonMap : UiWindow
{
    private const int MapHeight = 860;

    public UITexture AdventWorldMap;
    public Label AdventWorldNameLabel;
    public List<UiAdventDungeonFlag> DungeonFlags = [];
    public AdventRemainTimeControl TimeController;

    /// <summary>
    /// Gives null, after telling the player why, when the dungeon phase is not on. Callers that
    /// open more windows on top have to check for that.
    /// </summary>
    public static UiWinPopUpAdventDungeonMap? Create()
    {
        AdventSpecManager advents = Game.AdventSpecManager;
        if (advents.AdventDungeonStatus != AdventStatus.Dungeon)
        {
            UiWinSimpleNotification.CreateA1(ConstString.UI_AdventDungeonNotOpenedMsg);
            return null;
        }

        UiWinPopUpAdventDungeonMap window = Push<UiWinPopUpAdventDungeonMap>();
        window.Init(advents.CurrentSpec!);
        window.Show();
        return window;
    }

    private void Init(AdventSpec adventSpec)
    {
        TimeController.Init(Game.AdventSpecManager.FinishDungeonTime);
        AdventWorldNameLabel.Text = Game.AdventLang.FindByName(adventSpec.AdventMapName);
        Game.TextureResourceManager.SetTexture(AdventWorldMap, adventSpec.AdventMapImage);
        DungeonFlags.ForEach(flag => flag.Init(adventSpec.UniqueID));
    }

    [Layout("UI2/Window/AdventDungeon/WinPopUpAdventDungeonMap")]
    private static SceneObject Layout()
    {
        Vector2[] gates = MapGates.Invasion;
        // Dungeons count from 1 and gates from 0, so the first gate belongs to dungeon 1. The
        // index is set here because Build uses it in the object's name and Init looks up the stage
        // by it.
        UiWinPopUpAdventDungeonMap win = new() { DungeonFlags = [.. gates.Select((_, index) => new UiAdventDungeonFlag { StageIndex = index + 1 })] };
        // Build also fills each flag's sprite and label fields, which Init needs later. Zip pairs
        // flags and gates by their order.
        SceneObject[] flags = [.. win.DungeonFlags.Zip(gates, (flag, gate) => flag.Build().At(gate.X, gate.Y))];
        SceneObject map = AdventKit.Framed("Map", MapHeight, out win.AdventWorldMap, out win.TimeController, flags);
        return PartyKit.Sheet(win, win.OnButtonClicked_Base_Close, map).Into(out win.AdventWorldNameLabel);
    }

    [Sample]
    private static void Sample() => AdventKit.Visit(AdventStatus.Dungeon, () => Create());
}
