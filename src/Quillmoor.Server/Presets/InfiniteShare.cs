namespace Quillmoor.Server.Presets;

/// <summary>A best wave in the endless dungeon, and for the late account also a round that was played today. The first one is left to play.</summary>
internal sealed class InfiniteShare(Realm realm) : PresetShare(realm)
{
    public override PresetStep Step => PresetStep.Rankings;

    public override void Fill(Player player, AccountPreset preset)
    {
        const int score = 7_340;
        int wave = Choose(preset, mid: 9, late: 40);

        // Its rewards have been taken long ago.
        Realm.InfiniteField.RoundsOf(player).MaxWave = wave;
        if (preset == AccountPreset.Late) Realm.InfiniteField.Store(player, InfiniteRules.Rounds, new() { Score = score, Wave = wave });
    }
}
