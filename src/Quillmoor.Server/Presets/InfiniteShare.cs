namespace Quillmoor.Server.Presets;

/// <summary>A round of the endless dungeon that was played today, as deep as ever.</summary>
internal sealed class InfiniteShare(Realm realm) : PresetShare(realm)
{
    public override PresetStep Step => PresetStep.Rankings;

    public override void Fill(Player player, AccountPreset preset)
    {
        InfiniteRecord round = Choose(preset, mid: new InfiniteRecord { Score = 620, Wave = 9 }, late: new() { Score = 7_340, Wave = 28 });

        // Its rewards have been taken long ago.
        Realm.InfiniteField.RoundsOf(player).MaxWave = round.Wave;
        Realm.InfiniteField.Store(player, round: 1, round);
    }
}
