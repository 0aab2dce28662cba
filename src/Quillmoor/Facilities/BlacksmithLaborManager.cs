/*
 * Starts with an empty job list and reports that nothing is boostable.
 */
namespace Quillmoor;

[Awaits("Facilities")]
public sealed class BlacksmithLaborManager
{
    public void LoadFromServer(AccountInfo info) { }

    public bool IsBoostable() => false;

    public List<BlacksmithLabor> BlacksmithWorkList { get; } = [];
}
