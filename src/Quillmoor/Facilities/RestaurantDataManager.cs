/*
 * Reports no restaurant work: loading keeps nothing, and each list is new and empty.
 */
namespace Quillmoor;

[Awaits("Facilities")]
public sealed class RestaurantDataManager
{
    public void LoadFromServer(AccountInfo info) { }

    public bool IsBoostable() => false;

    public List<RestaurantLabor> GetAllWorkList() => [];
}
