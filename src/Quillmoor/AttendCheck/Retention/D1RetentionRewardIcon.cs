/*
 * Shows the present as an icon with a countdown below it. Create makes the icon from its template
 * and calls Init, which draws the item or hero, sets the click handler and writes the first time.
 * EachFrame then rewrites the digits until the time is up, when the ready mark takes their place.
 * The data is read from the player's D1RetentionReward, so that must be initialised first.
 */
namespace Quillmoor;

/// <summary>Shows the present of the first day, and counts down to it.</summary>
public sealed class D1RetentionRewardIcon : SceneComponent
{
    private const string Template = "InnMenu/D1RetentionRewardIcon";
    private const int LabelY = -50, FontSize = 17, DigitsWidth = 22, ColonWidth = 5, Outline = 3;
    private const float IconScale = .68f, MarkScale = .72f;

    /// <summary>The countdown runs for a day beside the inn, so it makes no texts.</summary>
    private static readonly string[] TwoDigits = [.. Enumerable.Range(0, 60).Select(number => $"{number:00}")];

    public StandardIconDefaultHolder Icon;
    public SceneObject RemainTime;
    public Label HoursLabel, MinutesLabel, SecondsLabel, ReadyLabel;
    public ReadyMarkTweener ReadyMark;
    /// <summary>
    /// True from Init until the time is up; after that EachFrame has nothing to do, and only Init
    /// starts the count again.
    /// </summary>
    private bool isCounting;

    private static D1RetentionReward Reward => Game.PlayerData.D1RetentionReward;

    public static D1RetentionRewardIcon Create(SceneObject parent)
    {
        D1RetentionRewardIcon icon = Templates.Create<D1RetentionRewardIcon>(Template, parent)!;
        icon.Init();
        return icon;
    }

    public void Init()
    {
        InitIcon();
        ReadyLabel.Text = ConstString.ProductComplete;
        isCounting = true;
        // Done at once so that the first digits need not wait for a frame; a present that is
        // already due shows its mark straight away.
        SetRemainTimeLabel();
    }

    public void OnClicked() => Reward.TryGetReward();

    protected override void EachFrame()
    {
        if (isCounting) SetRemainTimeLabel();
    }

    private void InitIcon()
    {
        if (Reward.IsRewardItem)
        {
            // An index without a spec leaves the picture as it was.
            if (Game.ItemGenSpec.FindBaseSpec(Reward.RewardItemIndex) is { } item) Icon.Icon.UpdateFrom(item, setAsReward: true);
        }
        else if (Game.HeroSpec.ContainsHeroSpecByName(Reward.RewardHeroName))
        {
            Icon.Icon.UpdateFrom(Game.HeroSpec.FindByName(Reward.RewardHeroName), forDisplay: true);
        }

        // Keeps the icon clickable when neither branch above found anything to draw.
        Icon.Icon.SetClickableEvenWithNullData();
        Icon.Icon.SetClickHandler((_, _) => OnClicked());
    }

    private void SetRemainTimeLabel()
    {
        TimeSpan remain = DurationUIProcedure.Shown(Reward.RemainTime);
        // Tests the real time and not the one prepared for display, so the mark follows the same
        // limit as IsReadyForReward.
        if (Reward.RemainTime <= TimeSpan.Zero)
        {
            RemainTime.Active = false;
            isCounting = false;
            ReadyMark.Show();
            return;
        }

        // These are the parts of the span, not its totals: 5 hours, 3 minutes and 9 seconds read
        // 05, 03 and 09. Each part indexes the table, which ends at 59.
        HoursLabel.Text = TwoDigits[remain.Hours];
        MinutesLabel.Text = TwoDigits[remain.Minutes];
        SecondsLabel.Text = TwoDigits[remain.Seconds];
    }

    [Layout(Template)]
    private static SceneObject Layout()
    {
        // Icon is made up front because the tree below takes it as a child; the other fields are
        // filled through out arguments while the tree is built.
        D1RetentionRewardIcon icon = new() { Icon = new() };
        return Kit.Group("First-day present",
            Kit.Group("Icon").With(icon.Icon).Scaled(IconScale),
            Kit.Horizontal("Time", 0,
                Digits("Hours", out icon.HoursLabel), Colon(), Digits("Minutes", out icon.MinutesLabel), Colon(),
                Digits("Seconds", out icon.SecondsLabel)).At(0, LabelY).Taken(out icon.RemainTime),
            Kit.ReadyMark("Ready").At(0, LabelY - 4).Scaled(MarkScale).Into(out icon.ReadyMark).Into(out icon.ReadyLabel)).With(icon);

        static SceneObject Digits(string name, out Label label) =>
            Kit.Box(name, DigitsWidth, FontSize, Kit.Text("Label", FontSize, outline: Outline).Into(out label));

        static SceneObject Colon() => Kit.Box("Colon", ColonWidth, FontSize, Kit.Text("Label", FontSize, ":", outline: Outline));
    }
}
