namespace Quillmoor;

[Awaits("Friends")]
public sealed class FriendSyncronizer
{
    public FriendSystemData? FriendSystemData => null;
}
