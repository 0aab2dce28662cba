/*
 * Builds and fills one mission row, and fades its card once the mission is already cleared.
 */
namespace Quillmoor;

/// <summary>A daily or weekly mission. Its text begins with its title, in square brackets.</summary>
public sealed class UiWinMissionItem : MissionListItem
{
    private const float ReceivedAlpha = .55f;

    public Sprite ReceivedFader;

    public static SceneObject Build()
    {
        UiWinMissionItem row = new();
        return Kit.Group("Mission", row.Card("Card").Into(out row.ReceivedFader)).With(row);
    }

    protected override void Describe(Data row)
    {
        // The text must contain a bracket. Splitting removes it, so the title gets it back:
        // "[Daily] Win {0} times" with 3 becomes "[Daily]" and "Win 3 times".
        string[] pieces = Game.QuestMissionTextLang.FindByName(row.Spec.MissionTextID).Split(']');
        TitleLabel.Text = pieces[0] + "]";
        MissionLabel.Text = string.Format(CultureInfo.CurrentCulture, pieces[1], row.Spec.ClearValue).TrimStart();
        Emblem.SpriteName = UiSysMsgQuestClear.IconOf(row.Spec);
        ReceivedFader.Alpha = row.AlreadyCleared ? ReceivedAlpha : 1;
    }
}
