/*
 * Lays out one mission row and fills it from a Data snapshot. Card builds the controls and stores
 * them in the fields, which OnSetItemData then writes for the row it is handed, with Describe as
 * the subclass's share. A press on the button goes to MissionClaimProcedure together with the
 * row's RefreshAction, so that the list is read anew after a claim. Between refreshes the snapshot
 * does not follow the counters.
 */
namespace Quillmoor;

/// <summary>The row of a mission or an achievement: what to do, how far it has come, and what it pays.</summary>
public abstract class MissionListItem : BaseListItem
{
    public const int Width = TabPage.Inside, Cell = 132;
    protected const int EmblemSize = 76, RewardSize = 46;

    private const int Height = Cell - 6, Margin = 12, ButtonWidth = 144, ButtonHeight = 54, GaugeHeight = 22, AmountWidth = 76, TextHeight = 44;
    /// <summary>
    /// What is left for the text between emblem and button: Width less 76, 144 and four margins of
    /// 12, which are the two gaps between the three parts and one at each edge.
    /// </summary>
    private const int LinesWidth = Width - EmblemSize - ButtonWidth - Margin * 4;

    public Label TitleLabel, MissionLabel, ProgressLabel, RewardAmountLabel, ReceiveButtonLabel;
    public Sprite Emblem, RewardSprite, ReceiveButtonSprite;
    public ProgressBar ProgressBar;
    public SceneObject CompletedArea;

    public sealed record Data(QuestSpec Spec, int CurrentValue, bool AlreadyCleared, Action RefreshAction)
    {
        /// <summary>
        /// Reaching the goal exactly is enough. It is worked out from the snapshot, so
        /// MissionManager.CanClaim may answer differently by the time of a press.
        /// </summary>
        public bool IsClaimable => CurrentValue >= Spec.ClearValue && !AlreadyCleared;
    }

    public Data? Shown { get; private set; }

    public override void OnSetItemData(int index, object obj)
    {
        Shown = obj as Data;
        // Null or an object of another type leaves Shown null, which also turns the button off;
        // the labels keep their former content.
        if (Shown is not { Spec: var spec } row)
        {
            LoggerQM.Error($"Failed to convert to {GetType().Name}.Data");
            return;
        }

        RewardAmountLabel.Text = spec.RewardAmount(SharedConstants.Edition).ToString("#,##0", CultureInfo.CurrentCulture);
        RewardSprite.SpriteName = RewardSpriteOf(spec.RewardType);
        ReceiveButtonLabel.Text = ConstString.UI_BattleDungeon_GetReward;
        ReceiveButtonSprite.SpriteName = row.IsClaimable ? ClientConstants.ActivatedButtonSpriteName : ClientConstants.DeactivatedButtonSpriteName;
        ReceiveButtonSprite.Owner.Active = !row.AlreadyCleared;
        CompletedArea.Active = row.AlreadyCleared;
        // Capped at the goal, so a count of 7 towards 5 reads 5/5.
        ShowProgress(Math.Min(row.CurrentValue, spec.ClearValue), spec.ClearValue);
        Describe(row);
        // A claimed achievement may show a lower counter, because ClearQuest replaces it by what
        // remains after the claim. Drawing the full gauge last also overrides any progress that
        // Describe has set.
        if (row.AlreadyCleared) ShowProgress(spec.ClearValue, spec.ClearValue);
    }

    /// <summary>
    /// A press on an unfinished row also reaches Claim, which asks the manager again: it goes
    /// through if the count has reached the goal since the last refresh, and otherwise does
    /// nothing.
    /// </summary>
    public void OnButtonClicked_ReceiveReward()
    {
        if (Shown is not { } row) return;

        // The day or the week has turned since the list was filled.
        if (row.IsClaimable && !Game.PlayerData.MissionManager.CanClaim(row.Spec)) row.RefreshAction();
        else MissionClaimProcedure.Claim(row.Spec, row.RefreshAction);
    }

    protected abstract void Describe(Data row);

    protected void ShowProgress(int value, int goal)
    {
        ProgressLabel.Text = $"{value:n0}/{goal:n0}";
        // Without the cast, whole-number division would give 0 for 3 of 4 instead of 0.75.
        ProgressBar.Value = (float)value / goal;
        ProgressBar.Owner.Get<Gauge>()!.Snap();
    }

    /// <param name="rewardPictures">They take turns with the reward's sprite.</param>
    protected SceneObject Card(string name, params ReadOnlySpan<SceneObject> rewardPictures) =>
        Kit.Card(name, Width, Height, Kit.Horizontal("Parts", Margin,
            Kit.Picture("Emblem", width: EmblemSize).Into(out Emblem),
            Kit.Vertical("Lines", gap: 2, Pivot.Left,
                Kit.Title("Title", 25, width: LinesWidth, pivot: Pivot.Left, color: Hue.Heading).Into(out TitleLabel),
                Kit.Text("Mission", 20, width: LinesWidth, height: TextHeight, pivot: Pivot.Left, color: Hue.Plum).Into(out MissionLabel),
                Kit.Gauge("Progress", LinesWidth - 6, GaugeHeight, Hue.Leaf, text: " ").Into(out ProgressBar).Into(out ProgressLabel)),
            Kit.Vertical("Prize", gap: 2,
                Kit.Horizontal("Reward", gap: 4,
                    Kit.Box("Pictures", RewardSize, RewardSize, [Kit.Picture("Sprite", width: RewardSize).Into(out RewardSprite), .. rewardPictures]),
                    Kit.Title("Amount", 25, width: AmountWidth, pivot: Pivot.Left).Into(out RewardAmountLabel)),
                Kit.Box("Claim", ButtonWidth, ButtonHeight,
                    Kit.Button("Collect", ButtonWidth, Tone.Honey, OnButtonClicked_ReceiveReward, height: ButtonHeight)
                        .Into(out ReceiveButtonSprite).Into(out ReceiveButtonLabel),
                    Kit.Picture("Claimed", "tick", ButtonHeight, color: Hue.Leaf).Taken(out CompletedArea)))));

    /// <summary>
    /// Reward types without an icon of their own here share the item box.
    /// </summary>
    private static string RewardSpriteOf(QuestSpec.RewardTypes type) => type switch
    {
        QuestSpec.RewardTypes.Gold => Kit.IconOf(CostType.Gold),
        QuestSpec.RewardTypes.Gem => Kit.IconOf(CostType.Gem),
        QuestSpec.RewardTypes.Mileage => Kit.IconOf(CostType.Mileage),
        QuestSpec.RewardTypes.Stamina => Kit.IconOf(CostType.Stamina),
        _ => "ui_icn_itembox",
    };
}
