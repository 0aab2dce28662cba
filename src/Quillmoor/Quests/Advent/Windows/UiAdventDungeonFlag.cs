/*
 * Draws one dungeon of the advent's map and opens its list of stages on a tap. The map window sets
 * StageIndex, calls Build for the scene objects and then Init with the advent's ID, which fills in
 * the name and the state.
 */
namespace Quillmoor;

/// <summary>One dungeon on the advent's map. Until it is reached it has a grey plate and takes no tap.</summary>
public sealed class UiAdventDungeonFlag : SceneComponent
{
    public Sprite Flag, Plate;
    public Label LocationName;

    /// <summary>The index of its dungeon.</summary>
    public int StageIndex;

    public static void OnWorldMapFlagClicked() => UiWinPopUpAdventDungeonMap.Create();

    public void Init(int adventID)
    {
        // The dungeon's first stage stands for all of it: its name labels the flag, and the
        // dungeon counts as reached once that stage is opened.
        AdventDungeonStageSpec spec = Game.AdventDungeonStageSpec.FindFirstAdventDungeonStage(adventID, StageIndex)!;
        LocationName.Text = Game.LocationNameLangSpec.FindByName(spec.DungeonUiNameId);
        Flag.Owner.Active = Game.StageClearInfoManager.IsOpened(spec);
        Plate.SpriteName = Flag.Owner.Active ? "map-plate-invasion" : "map-plate-off";
    }

    public void OnAdventWorldFlagClicked()
    {
        // The flag's visibility, set by Init, doubles as the record of whether the dungeon is
        // open.
        if (Flag.Owner.Active) UiWinPopUpAdventStageSelection.Create(StageIndex);
    }

    internal SceneObject Build() => Kit.Group($"Dungeon {StageIndex}",
        new SceneObject("Button", 0, 40) { new TouchBox { Width = 240, Height = 210 }, new Button { Clicked = OnAdventWorldFlagClicked } },
        Kit.Picture("Flag", "map-flag").At(UiScenarioDungeonFlag.FlagX, UiScenarioDungeonFlag.FlagY).Into(out Flag),
        UiScenarioDungeonFlag.NamePlate("map-plate-off", out LocationName).Into(out Plate)).With(this);
}
