/*
 * Tells on a plank that a quest's goal is reached, with icon and text chosen by quest type. The
 * message type keeps its default, QuestClear, so these planks share one queue with those of
 * UiSysMsgRequestClear and come one after another.
 */
namespace Quillmoor;

/// <summary>A mission or an achievement can be claimed.</summary>
public sealed class UiSysMsgQuestClear() : UiSysMsgPlank(hidingX: -300)
{
    private const string Path = "UI2/SystemMessage/UiSysMsgQuestClear";

    public Sprite QuestIcon;
    public Label QuestClearMessage;

    public static void CreateAndPushMessage(QuestSpec clearedQuest)
    {
        UiSysMsgQuestClear message = Templates.Create<UiSysMsgQuestClear>(Path)!;
        message.QuestIcon.SpriteName = IconOf(clearedQuest);
        message.QuestClearMessage.Text = TextOf(clearedQuest);
        message.Push();
    }

    /// <summary>
    /// Achievements bring their own sprite name; a type not listed gives an empty one.
    /// </summary>
    public static string IconOf(QuestSpec quest) => quest.Type switch
    {
        QuestSpec.Types.Achievement => quest.TrophyType,
        QuestSpec.Types.DailyMission => "ui_icn_dailyquest _01",
        QuestSpec.Types.WeeklyMission => "ui_icn_weekquest_01",
        _ => "",
    };

    private static string TextOf(QuestSpec quest)
    {
        if (quest.Type == QuestSpec.Types.Achievement)
            return string.Format(ConstString.UI_AchievementClearMessageFormat, Game.QuestAchievementTitleLang.FindByName(quest.AchieveTitleID));
        // Formats twice: a mission text "Win {0} times" with ClearValue 5 becomes "Win 5 times",
        // which then fills the general message. All types but achievements come this way.
        string mission = string.Format(CultureInfo.CurrentCulture, Game.QuestMissionTextLang.FindByName(quest.MissionTextID), quest.ClearValue);
        return string.Format(ConstString.UI_MissionClearMessageFormat, mission);
    }

    [Layout(Path)]
    private static SceneObject Layout()
    {
        UiSysMsgQuestClear win = new();
        return win.Form(out win.QuestIcon, out win.QuestClearMessage);
    }
}
