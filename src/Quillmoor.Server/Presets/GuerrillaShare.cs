namespace Quillmoor.Server.Presets;

/// <summary>Two finds of each stage: of the easiest one in the middle of the game, of all later.</summary>
internal sealed class GuerrillaShare(Realm realm) : PresetShare(realm)
{
    private const int Finds = 2;

    public override void Fill(Player player, AccountPreset preset)
    {
        int stages = Choose(preset, mid: 1, late: Tables.GuerrillaStages.GetStageCount());
        foreach (string name in Tables.GuerrillaStages.AllSpecs.Take(stages).Select(stage => stage.UniqueName))
            Realm.GuerrillaFinds.Add(player, name, Finds);
    }
}
