namespace Quillmoor.Tests.Road;

/// <summary>Takes over floors that are done, so that their builders are free again.</summary>
internal sealed class TakeOverFloors : IHabit
{
    public bool TryAct(Innkeeper player) => RaiseFloor.TryCollect(player);
}
