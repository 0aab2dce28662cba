/*
 * Writes a running blacksmith job straight into the account, with cost and duration from the table
 * row for the piece's rarity and honor. UsedGold is only recorded here; no wallet is charged.
 */
namespace Quillmoor.Server.Presets;

/// <summary>In "late" the newest piece with options lies on the first workbench. "mid" has recipes and catalysts, but may not retune yet.</summary>
internal sealed class SmithyShare(Realm realm) : PresetShare(realm)
{
    private const int Workers = 3;

    public override void Fill(Player player, AccountPreset preset)
    {
        if (preset != AccountPreset.Late) return;

        // Last throws if no piece has two or more options, so the earlier steps must have left one
        // in the equipment.
        ItemInfo saved = player.Equipment.Last(piece => piece.Unpack(Tables.Items).OptionCount > 1);
        ItemGenBaseSpec spec = Tables.Items.FindBaseSpec(saved.BaseItemIndex)!;
        ItemGenModifySpec row = Tables.Items.GetModifySpec(spec.Rarity, spec.IsHonor);
        long id = Realm.NewId();
        // The flag on the piece and the job's ItemInstanceID belong together: both mark the same
        // piece as being worked on.
        saved.IsModifying = true;
        player.Account.BlacksmithWorkInfo[id] = new()
        {
            InstanceID = id,
            UsedGold = row.Cost,
            ItemInstanceID = saved.Id,
            OptionFixedStatus = new bool[saved.Options.Length],
            WorkersID = [.. Roster.Free(player).TakeLast(Workers).Select(hero => hero.InstanceID)],
            Rarity = row.Rarity,
            IsHonor = row.IsHonor,
            WorkDurationInSecond = row.RunningTime,
            StartTime = Clock.Now,
            FinishTime = Clock.Now.AddSeconds(row.RunningTime),
            WorkDurationInSecondInSpec = row.RunningTime,
        };
    }
}
