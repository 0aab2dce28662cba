/*
 * Stands in the alchemy calls with fixed answers: loading changes nothing, boosting is refused,
 * the list is empty.
 */
namespace Quillmoor;

[Awaits("Facilities")]
public sealed class AlchemyDataManager
{
    public void LoadFromServer(AccountInfo info) { }

    public bool IsBoostable() => false;

    public List<AlchemyLabor> GetAllWorkList() => [];
}
