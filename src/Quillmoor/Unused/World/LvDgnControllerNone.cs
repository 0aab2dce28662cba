/*
 * Shows nothing; a field alone remembers whether it is on.
 */
namespace Quillmoor;

public sealed class LvDgnControllerNone : LvDgnController
{
    private bool isEnabled;

    protected override bool IsShown => isEnabled;

    protected override void Switch(bool isEnabled) => this.isEnabled = isEnabled;
}
