namespace Quillmoor.Server.Presets;

/// <summary>Ready-made accounts for scripts and tests: a new one, to which every <see cref="PresetShare"/> adds its part.</summary>
internal static class PresetAccount
{
    private const string Part = "preset";

    public static Player Make(Realm realm, string accountId, AccountPreset preset)
    {
        Player player = NewAccount.Make(realm, accountId);
        player.Record<Origin>(Part).Preset = preset;
        string name = NameOf(preset);
        for (int number = 2; realm.Players.IsTaken(name); number++) name = NameOf(preset) + number;
        realm.Players.Rename(player, name);
        if (preset == AccountPreset.New) return player;
        foreach (PresetShare share in RealmPart.CreateAll<PresetShare>(realm).OrderBy(share => share.Step)) share.Fill(player, preset);
        return player;
    }

    /// <summary>Null for an account that began in the ordinary way.</summary>
    public static AccountPreset? PresetOf(Player player) => player.Record<Origin>(Part).Preset;

    /// <summary>The last is long, so that layouts are seen with little room to spare.</summary>
    private static string NameOf(AccountPreset preset) => preset switch
    {
        AccountPreset.New => "Pippa",
        AccountPreset.Mid => "Marigold",
        _ => "Wolfgangamadeus",
    };

    private sealed class Origin
    {
        public AccountPreset? Preset { get; set; }
    }
}
