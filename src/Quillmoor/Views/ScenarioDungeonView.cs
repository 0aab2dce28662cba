namespace Quillmoor;

/// <summary>Shows the stage while a dungeon runs. Between runs the closed way stands where the world map will.</summary>
[Awaits("Dungeons")]
public sealed class ScenarioDungeonView() : CameraView(ScreenType.ScenarioDungeon)
{
    public ClosedWay ClosedWay { get; } =
        new("closed_dungeon", () => (ConstString.UI_TitleScenarioDungeon, ConstString.UI_ScenarioDungeon_WorldMapSealedMsg));

    /// <summary>A run begins.</summary>
    public void TurnOnCamera()
    {
        ResolutionSetting.CreateDungeonRenderTexture();
        ClosedWay.Owner.Active = false;
    }

    /// <summary>Without a texture the camera draws nothing.</summary>
    public void TurnOffCamera()
    {
        ResolutionSetting.ReleaseDungeonRenderTexture();
        Texture.Texture = null;
        ClosedWay.Owner.Active = true;
    }
}
