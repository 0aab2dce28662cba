/*
 * Fills and shows the window of the first days' presents. Create pushes the window, lets Init
 * write the texts, icons and marks from the spec rows and the given info, and then shows it.
 */
namespace Quillmoor;

/// <summary>The presents of the first days, with a mark on those that were sent.</summary>
public sealed partial class UIWinD5Retention : UiWindow
{
    public Label TitleLabel, DescriptionLabel, ConfirmButtonLabel;
    /// <summary>
    /// A day has the same index in all three arrays, and Days is the size of each.
    /// </summary>
    public Label[] RewardLabels = new Label[Days];
    public Sprite[] RewardIcons = new Sprite[Days], ReceivedSprites = new Sprite[Days];

    public static UIWinD5Retention Create(D5RetentionInfo info)
    {
        UIWinD5Retention window = Push<UIWinD5Retention>();
        window.Init(info);
        window.Show();
        return window;
    }

    private void Init(D5RetentionInfo info)
    {
        // Take keeps the index inside the arrays when the table has more rows than Days; with
        // fewer, the last slots stay as the layout made them.
        foreach ((int index, D5RetentionSpec day) in Game.D5RetentionSpecManager.SpecList.Take(Days).Index())
        {
            RewardLabels[index].Text = string.IsNullOrEmpty(day.UIName)
                ? day.RewardCount.ToString("n0", CultureInfo.CurrentCulture)
                : Game.D5RetentionLang.FindByName(day.UIName);
            RewardIcons[index].SpriteName = day.RewardType == CostType.Hero
                ? AttendCheckCalanderItem.PictureOf(day.MaxGrade, isHonor: false) ?? ""
                : Kit.IconOf(day.RewardType);
            // NextReceivedIndex counts from one while index counts from zero: at 3, indexes 0 and
            // 1 are marked.
            ReceivedSprites[index].Alpha = index < info.NextReceivedIndex - 1 ? 1 : 0;
        }

        DateTime end = info.EndTime.ToUniversalTime();
        TitleLabel.Text = ConstString.UI_D5RetentionWindowTitle;
        DescriptionLabel.Text = string.Format(ConstString.UI_D5RetentionWindowDescriptionFormat, DurationUIProcedure.GetMomentLabel(end));
        ConfirmButtonLabel.Text = ConstString.Confirm;
    }
}
