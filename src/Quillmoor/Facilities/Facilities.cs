/*
 * Declares facility types that hold no state. Init and LoadFromServer return at once, so calling
 * them changes nothing and the account passed in is not read. The other types have no members of
 * their own.
 */
namespace Quillmoor;

[Awaits("Facilities")]
public sealed class BlacksmithWorkbenchManager
{
    public void Init() { }
}

[Awaits("Facilities")]
public sealed class RestaurantDataManager
{
    public void LoadFromServer(AccountInfo info) { }
}

[Awaits("Facilities")]
public sealed class BlacksmithLaborManager
{
    public void LoadFromServer(AccountInfo info) { }
}

[Awaits("Facilities")]
public sealed class AlchemyDataManager
{
    public void LoadFromServer(AccountInfo info) { }
}

[Awaits("Facilities")]
public sealed class TrainingDataManager
{
    public void LoadFromServer(AccountInfo info) { }
}

[Awaits("Facilities")]
public sealed class StoreDataManager;

[Awaits("Facilities")]
public sealed class BlacksmithEventControl;

[Awaits("Facilities")]
public sealed class HeroLaborEventParty;
