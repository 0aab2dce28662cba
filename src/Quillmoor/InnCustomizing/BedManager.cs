namespace Quillmoor;

[Awaits("Inn management")]
public sealed class BedManager : SceneComponent
{
    public void LoadFromServer(AccountInfo info) { }

    /// <summary>Makes a bed for each place of a bedroom, the left ones first.</summary>
    public void AddBeds(Bedroom_01_Actor bedroom) { }

    public bool HasBedroomBuff(long heroId) => false;

    /// <summary>The level of the bed in which the hero has slept.</summary>
    public int GetBedroomBuffLevel(long heroId) => throw new InvalidOperationException($"Target hero(id:{heroId}) has not bedroom buff.");

    /// <summary>Forgets the hero's buffs.</summary>
    public void RemoveHero(long instanceID) { }
}
