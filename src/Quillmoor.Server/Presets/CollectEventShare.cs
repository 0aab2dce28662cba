namespace Quillmoor.Server.Presets;

/// <summary>A regular has kept some of what the present or the next visitor asks for.</summary>
internal sealed class CollectEventShare(Realm realm) : PresetShare(realm)
{
    public override void Fill(Player player, AccountPreset preset)
    {
        int visitor = CommonCalculator.GetEventValue(Tables.Calendar.EventsAt(Clock.Now), LimitedEventType.CollaborationDungeon);
        int item = Tables.CollectEvents.ItemOf((CollaborationType)visitor);
        Rewards.Grant(player, new() { Items = Rewards.Make(item, Choose(preset, mid: 14, late: 90)) });
    }
}
