/*
 * Draws one attendance tier as two stamina slots in the same place, a dim one and a lit one, above
 * the number of members it takes. Build prepares both looks once, and Init writes the numbers and
 * switches one slot on and the other off.
 */
namespace Quillmoor;

/// <summary>One tier of the attendance reward; the one that is reached shines.</summary>
public sealed class UiGuildAttendReward : SceneComponent
{
    /// <summary>
    /// The places for tiers in the popup and in each row of the list. Both hide the places that a
    /// level has no spec for.
    /// </summary>
    public const int Tiers = 3;
    private const int SlotSize = 104;

    public Label DisabledRewardCountLabel, EnableRewardCountLabel, ConditionLabel;
    public SceneObject DisabledGroup, EnabledGroup;

    public static SceneObject Build(int width)
    {
        UiGuildAttendReward tier = new();
        SceneObject dim = Kit.Slot("Not reached", SlotSize, rarity: 0, ClientConstants.UI_SpriteName_Stamina)
            .Into(out IconSlot plain).Taken(out tier.DisabledGroup);
        SceneObject lit = Kit.Slot("Reached", SlotSize, rarity: 4, ClientConstants.UI_SpriteName_Stamina)
            .Into(out IconSlot golden).Taken(out tier.EnabledGroup);
        // The veil and the choice mark are set once here, because Init only swaps the two groups.
        plain.Veil.Owner.Active = true;
        golden.Choose(true);
        tier.DisabledRewardCountLabel = plain.Count;
        tier.EnableRewardCountLabel = golden.Count;
        return Kit.Vertical("Tier", 14,
            Kit.Group("Reward", dim, lit),
            Kit.Text("Condition", 22, width: width, color: Hue.Plum).Into(out tier.ConditionLabel)).With(tier);
    }

    public void Init(GuildAttendSpec spec, bool isEnabled)
    {
        // Both slots get the amount, so either can be shown.
        DisabledRewardCountLabel.Text = EnableRewardCountLabel.Text = $"x{spec.StaminaAmount}";
        ConditionLabel.Text = string.Format(ConstString.UI_UserCount, spec.AttendCheckedMembers);
        EnabledGroup.Active = isEnabled;
        DisabledGroup.Active = !isEnabled;
    }
}
