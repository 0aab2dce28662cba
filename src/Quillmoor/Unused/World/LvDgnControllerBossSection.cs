/*
 * Writes the level's name into its own label when turned on.
 */
namespace Quillmoor;

public sealed class LvDgnControllerBossSection : LvDgnController
{
    public Label LevelNameLabel;

    protected override void Show() => LevelNameLabel.Text = TargetLevelData.Name;
}
