namespace Quillmoor;

[Awaits("Dungeons")]
public sealed class ScenarioDungeonView : LockedView
{
    protected override string Picture => "closed_dungeon";

    protected override string Title => ConstString.UI_TitleScenarioDungeon;

    protected override string Message => ConstString.UI_ScenarioDungeon_WorldMapSealedMsg;

    public override void SetViewTexture(RenderTexture texture) =>
        Texture.Texture = GameInstance.Instance.CameraManager.DungeonCamera.Target = texture;
}
