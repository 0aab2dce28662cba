namespace Quillmoor;

/// <summary>The sign of a hunting floor. So far it bears the floor's name.</summary>
[Awaits("Dungeons")]
public sealed class LevelBaseUIForDungeon : LevelBaseUI
{
    public override string GetLevelNameForUI() => NameOfKind;

    [Layout("UI2/Level/LevelBaseUiForDgn")]
    private static SceneObject Layout()
    {
        LevelBaseUIForDungeon sign = new();
        sign.Contents = Kit.Group("Contents", 0, 0, Kit.Title("Name", 0, 0, 26, width: 186, outline: 3).Into(out sign.LevelNameLabel));
        return new("LevelSign") { sign, sign.Contents };
    }
}
