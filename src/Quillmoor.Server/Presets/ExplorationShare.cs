/*
 * Unlocks regions 1 up to the last entry opened by quests, which must exist and be a number: "4"
 * gives 1, 2, 3, 4.
 */
using System.Globalization;

namespace Quillmoor.Server.Presets;

internal sealed class ExplorationShare(Realm realm) : PresetShare(realm)
{
    public override PresetStep Step => PresetStep.Unlocks;

    public override void Fill(Player player, AccountPreset preset)
    {
        int furthest = int.Parse(Opened(player, MainQuestOpenContentType.Exploration)[^1], CultureInfo.InvariantCulture);
        player.Account.UnlockedExplorationRegions = [.. Enumerable.Range(1, furthest)];
    }
}
