/*
 * Draws one floor of the guild as a row with three groups of controls, of which one is visible at
 * a time. OnSetItemData stores the floor's status and spec, picks the group and fills it. The
 * buttons act on those two stored values and pass them to the popups or to
 * GuildReinforceProcedure. While a work is shown, EachFrame fills its group again as the second
 * hand moves, so progress, time and the button for completing keep up without new data.
 */
using static Quillmoor.GuildReinforceProcedure;

namespace Quillmoor;

/// <summary>A floor: idle, being raised, or at its highest level.</summary>
public sealed class UiGuildReinforceListItem : BaseListItem
{
    public const int Height = 172, Cell = Height + 6;
    private const int Margin = 14, IconSize = 84, ButtonWidth = 164, ButtonHeight = 54, BodyY = -26, LineHeight = 48;

    public Label TitleLabel;
    public Sprite Icon;

    public SceneObject StartGroup;
    public Label CurrentEffectLabel, NextEffectLabel, CostLabel, StartButtonLabel;
    public Sprite StartButtonSprite;

    public SceneObject WorkingGroup, SupportButton, CompleteButton;
    public Label RemainTimeLabel, ProgressBarLabel, DetailInfoButtonLabel, SupportButtonLabel, CompleteButtonLabel;
    public Sprite CompletedSprite;
    public ProgressBar ProgressBar;

    public SceneObject CompletedGroup;
    public Label EffectLabel, WaitForNextUpdateLabel;

    private readonly SecondHand secondHand = new();
    /// <summary>
    /// Both are set by OnSetItemData, which has to run before a button is pressed.
    /// </summary>
    private GuildFloorStatusInfo info = null!;
    private GuildReinforceSpec spec = null!;

    public static SceneObject Build(int width)
    {
        // Made before its scene, because the buttons need its methods and the labels go into its
        // fields.
        UiGuildReinforceListItem row = new();
        // What is left between the icon and the buttons, with four margins: a row 600 wide leaves
        // 600 - 84 - 164 - 56 = 296.
        int textWidth = width - IconSize - ButtonWidth - Margin * 4;
        // Both are measured from the middle of the row. The buttons are wider than the icon, so
        // the text's middle lies (84 - 164) / 2 = 40 to the left. In a row 600 wide the buttons'
        // middle is at 218 - 14 = 204.
        float textX = (IconSize - ButtonWidth) / 2f, buttonX = (width - ButtonWidth) / 2f - Margin;
        return Kit.Card("Floor", width, Height,
            Kit.Vertical("Sign", 4,
                Kit.Picture("Icon", width: IconSize).Into(out row.Icon),
                Kit.RoundButton("About", Tone.Sky, "info", row.OnClicked_MoreInfoButton, size: 44)).Against(Pivot.Left, width, Height, Margin),
            Kit.Title("Title", 27, width: textWidth, pivot: Pivot.Left).At(textX - textWidth / 2f, Height / 2f - 30).Into(out row.TitleLabel),
            Kit.Group("Idle",
                Lines(Line("Now", Hue.Plum, out row.CurrentEffectLabel), Line("Next", Hue.Gain, out row.NextEffectLabel)),
                Buttons(
                    Kit.Horizontal("Cost", 6,
                        Kit.Picture("Points", "token", 36),
                        Kit.Text("Amount", 24, width: 100, pivot: Pivot.Left).Into(out row.CostLabel)),
                    RowButton("Start", Tone.Honey, row.OnClicked_StartReinforceButton, out row.StartButtonLabel).Into(out row.StartButtonSprite)))
                .Taken(out row.StartGroup),
            Kit.Group("Working",
                Lines(
                    Kit.Gauge("Progress", textWidth - 6, 26, Hue.Leaf, text: " ").Into(out row.ProgressBar).Into(out row.ProgressBarLabel),
                    Line("Time", Hue.Plum, out row.RemainTimeLabel)),
                Kit.Picture("Done", "tick", 44, color: Hue.Leaf).At(textX, BodyY - 18).Into(out row.CompletedSprite),
                Buttons(
                    RowButton("Details", Tone.Wood, row.OnClicked_DetailInfoButton, out row.DetailInfoButtonLabel),
                    Kit.Group("Action",
                        RowButton("Help", Tone.Sky, row.OnClicked_VolunteerButton, out row.SupportButtonLabel).Taken(out row.SupportButton),
                        RowButton("Complete", Tone.Leaf, row.OnClicked_CompleteButton, out row.CompleteButtonLabel).Taken(out row.CompleteButton))))
                .Taken(out row.WorkingGroup),
            Lines(Line("Effect", Hue.Plum, out row.EffectLabel), Line("Top", Hue.Second, out row.WaitForNextUpdateLabel))
                .Taken(out row.CompletedGroup)).With(row);

        SceneObject Lines(params ReadOnlySpan<SceneObject> lines) => Kit.Vertical("Lines", 2, lines).At(textX, BodyY);

        SceneObject Buttons(params ReadOnlySpan<SceneObject> buttons) => Kit.Vertical("Buttons", 6, buttons).At(buttonX, 0);

        // The label hangs by its left edge, so it is moved half a width to the left to begin at
        // the edge of its box.
        SceneObject Line(string name, Color color, out Label label) => Kit.Box(name, textWidth, LineHeight,
            Kit.Text("Label", 20, width: textWidth, height: LineHeight, pivot: Pivot.Left, color: color).At(-textWidth / 2f, 0).Into(out label));

        static SceneObject RowButton(string name, Tone tone, Action clicked, out Label label) =>
            Kit.Button(name, ButtonWidth, tone, clicked, height: ButtonHeight).Into(out label);
    }

    /// <summary>
    /// The object must be a GuildFloorStatusInfo whose level has a spec. Everything that depends on
    /// the floor is written again here, so a row can be given another one.
    /// </summary>
    public override void OnSetItemData(int index, object obj)
    {
        info = (GuildFloorStatusInfo)obj;
        spec = Specs.FindByFloorTypeAndLevel(info.FloorType, info.Level)!;
        GuildReinforceSpec? next = Next(spec);
        TitleLabel.Text = $"{ShortLevel.Of(info.Level)} {NameOf(info.FloorType)}";
        Icon.SpriteName = spec.IconSpriteName;
        // The three conditions exclude each other. A missing next level decides first, whatever
        // IsReinforcing says.
        StartGroup.Active = next is not null && !info.IsReinforcing;
        WorkingGroup.Active = next is not null && info.IsReinforcing;
        CompletedGroup.Active = next is null;
        if (next is null) ShowHighest();
        else if (info.IsReinforcing) ShowWorking(next);
        else ShowIdle(next);
    }

    public void OnClicked_MoreInfoButton() => UiWinPopUpGuildFloorInfo.Create(spec.GuildFloorType);

    /// <summary>
    /// Start asks for objections again, so a press on the gray button is answered with the reason.
    /// </summary>
    public void OnClicked_StartReinforceButton() => GuildReinforceProcedure.Start(spec, info);

    public void OnClicked_DetailInfoButton() => UiWinPopUpGuildReinforceDetail.Create(spec, info);

    /// <summary>
    /// Opens the same window as a start does, but without ObjectionTo, so a member who isn't the
    /// master can help.
    /// </summary>
    public void OnClicked_VolunteerButton() => UiWinPopUpGuildReinforceHeroSelection.Create(spec, info);

    public void OnClicked_CompleteButton() => Complete(spec.GuildFloorType);

    /// <summary>The work goes on while the player looks.</summary>
    protected override void EachFrame()
    {
        // The second hand is asked only while a work is shown. That group is active only if there
        // is a next level, so Next can't be empty here.
        if (WorkingGroup.Active && secondHand.Moves()) ShowWorking(Next(spec)!);
    }

    private void ShowIdle(GuildReinforceSpec next)
    {
        // The color is only a hint, and the button can still be pressed.
        if (ObjectionTo(next) is null) ButtonSpriteProcedure.SetDivideButtonYellow(StartButtonSprite);
        else ButtonSpriteProcedure.SetDivideButtonGray(StartButtonSprite);
        StartButtonLabel.Text = ConstString.UI_GuildReinforceStartButton;
        CostLabel.Text = $"{next.ReinforceGuildPointCost:n0}";
        CurrentEffectLabel.Text = EffectText(spec.ReinforceDescriptionID, spec.ReinforceValue);
        // The present level's format serves both lines, so only the value differs. The cost above
        // is that of the next level.
        NextEffectLabel.Text = EffectText(spec.ReinforceDescriptionID, next.ReinforceValue);
    }

    private void ShowWorking(GuildReinforceSpec next)
    {
        // Progress is worked out from the stored status and the present time, so the same info
        // gives a new number at each call.
        float lacking = ShowProgress(ProgressBar, ProgressBarLabel, next, info);
        // Decides between helping and completing. At exactly zero lacking points the work counts
        // as ready.
        bool isReady = lacking <= 0;
        DetailInfoButtonLabel.Text = ConstString.UI_GuildReinforceDetailInformation;
        CompleteButtonLabel.Text = ConstString.ToComplete;
        // The pattern needs at least one hero. A player without an entry, or with an empty one, is
        // asked to volunteer; otherwise the button speaks of editing.
        SupportButtonLabel.Text = info.MyReinforceInfo?.Heroes is [_, ..]
            ? ConstString.UI_GuildReinforceEditVolunteerButton
            : ConstString.UI_GuildReinforceVolunteerButton;
        SupportButton.Active = !isReady;
        CompleteButton.Active = isReady;
        CompletedSprite.Alpha = isReady ? 1 : 0;
        // Stays empty for a ready work, and also while the speed is zero, since RemainingTime has
        // no estimate then.
        RemainTimeLabel.Text = isReady ? "" : RemainingTime(lacking, CommonCalculator.CurrentGuildReinforceSpeed(info));
    }

    private void ShowHighest()
    {
        // With no next level there is only the present effect to show, set off in yellow.
        EffectLabel.Text = BBCodeProcedure.SetBBCode(BBCodeType.Yellow, EffectText(spec.ReinforceDescriptionID, spec.ReinforceValue));
        WaitForNextUpdateLabel.Text = ConstString.UI_WaitForNextUpdate;
    }
}
