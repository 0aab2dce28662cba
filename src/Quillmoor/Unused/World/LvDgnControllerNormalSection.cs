/*
 * Fills the sign's shared name label when shown and empties it when hidden.
 */
namespace Quillmoor;

public sealed class LvDgnControllerNormalSection : LvDgnController
{
    protected override void Show() => Sign.LevelNameLabel.Text = Sign.GetLevelNameForUI();

    protected override void Hide() => Sign.LevelNameLabel.Text = "";
}
