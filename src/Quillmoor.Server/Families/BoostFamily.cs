namespace Quillmoor.Server.Families;

/// <summary>The times of the last two boosts of each kind of work; the boosts themselves are operations of the jobs.</summary>
internal sealed class BoostFamily(Realm realm) : Family(realm)
{
    public override void Prepare(Player player)
    {
        UTCDateTime longAgo = player.Account.AccountCreateTime.AddDays(-1);
        foreach (BoostWorkType kind in Enum.GetValues<BoostWorkType>().Except([BoostWorkType.Invalid]))
            player.Account.BoostTimeController.TryAdd(kind, [longAgo, longAgo]);
    }
}
