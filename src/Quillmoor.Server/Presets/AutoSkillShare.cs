namespace Quillmoor.Server.Presets;

/// <summary>A seasoned player leaves the skills to the heroes in the dungeons that come back every day.</summary>
internal sealed class AutoSkillShare(Realm realm) : PresetShare(realm)
{
    public override void Fill(Player player, AccountPreset preset)
    {
        StageType[] automatic = Choose<StageType[]>(preset, mid: [StageType.Weekly], late: [StageType.Weekly, StageType.Guerrilla]);
        foreach (StageType type in automatic) AutoSkillRules.Set(player.Account, type, isOn: true);
    }
}
