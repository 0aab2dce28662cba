/*
 * Draws one row of the list of attendance rewards: a guild level, then for each tier the members
 * needed and the stamina given. Build makes the row once with room for all tiers, and
 * OnSetItemData fills it from a Data record and hides the tiers that the level lacks.
 */
namespace Quillmoor;

/// <summary>The attendance rewards of one guild level.</summary>
public sealed class UiGuildAttendCheckRewardListItem : BaseListItem
{
    /// <summary>
    /// The height that the list reserves for a row. The card is 6 lower, at 96, which leaves a
    /// space between rows.
    /// </summary>
    public const int Cell = 102;
    private const int Gap = 8, LevelWidth = 110, IconSize = 34, NumberWidth = 96;

    public Label LevelLabel;
    public Label[] ConditionLabel = new Label[UiGuildAttendReward.Tiers], RewardLabel = new Label[UiGuildAttendReward.Tiers];
    public SceneObject[] Tiers;

    public static SceneObject Build()
    {
        UiGuildAttendCheckRewardListItem row = new();
        // The spread runs the whole query here, so both label arrays are filled at the tier's
        // index before the row is returned.
        row.Tiers = [.. Enumerable.Range(0, UiGuildAttendReward.Tiers).Select(tier => Kit.Vertical("Tier", 2,
            Line("people", Hue.Second, out row.ConditionLabel[tier]),
            Line(ClientConstants.UI_SpriteName_Stamina, Hue.Ink, out row.RewardLabel[tier])))];
        SceneObject level = Kit.Title("Level", 29, width: LevelWidth, pivot: Pivot.Left, color: Hue.Heading).Into(out row.LevelLabel);
        return Kit.Card("Level rewards", UIFriendItem.Width, Cell - 6, Kit.Horizontal("Parts", Gap, [level, .. row.Tiers])).With(row);

        static SceneObject Line(string icon, Color color, out Label number) => Kit.Horizontal("Line", Gap,
            Kit.Picture("Icon", icon, IconSize),
            Kit.Text("Number", 24, width: NumberWidth, pivot: Pivot.Left, color: color).Into(out number));
    }

    public override void OnSetItemData(int index, object obj)
    {
        Data data = (Data)obj;
        LevelLabel.Text = ShortLevel.Of(data.SpecGuildLevel);
        for (int i = 0; i < Tiers.Length; i++)
        {
            // Set both ways, so that a tier hidden for one level comes back for another. With two
            // specs the third tier is switched off and skipped, and SpecList[2] is never read.
            Tiers[i].Active = i < data.SpecList.Count;
            if (!Tiers[i].Active) continue;
            ConditionLabel[i].Text = $"{data.SpecList[i].AttendCheckedMembers}{ConstString.UI_Person}";
            RewardLabel[i].Text = $"x{data.SpecList[i].StaminaAmount}";
        }
    }

    public sealed record Data(int SpecGuildLevel, List<GuildAttendSpec> SpecList);
}
