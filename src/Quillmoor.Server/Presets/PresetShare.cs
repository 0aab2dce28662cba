namespace Quillmoor.Server.Presets;

/// <summary>What one subject adds to the accounts "mid" and "late". The server finds shares by itself.</summary>
internal abstract class PresetShare(Realm realm) : RealmPart(realm)
{
    public virtual PresetStep Step => PresetStep.Activities;

    public abstract void Fill(Player player, AccountPreset preset);

    protected static T Choose<T>(AccountPreset preset, T mid, T late) => preset == AccountPreset.Late ? late : mid;

    /// <summary>Both ends can come.</summary>
    protected int Between(int least, int most) => Realm.Random.Next(least, most + 1);

    protected T AnyOf<T>(IReadOnlyList<T> rows) => rows[Realm.Random.Next(rows.Count)];

    /// <summary>What the cleared main quests have opened of a kind, in their order.</summary>
    protected List<string> Opened(Player player, MainQuestOpenContentType kind) =>
    [
        .. Tables.MainQuests.SpecList
            .Where(quest => quest.OpenContentType == kind && player.Account.MainQuestInfo.ClearedQuests.Contains(quest.Id))
            .Select(quest => quest.OpenContentValue),
    ];
}
