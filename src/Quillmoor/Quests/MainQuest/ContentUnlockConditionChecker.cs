/*
 * Asks the spec manager for the quest that a feature still waits for, and treats the feature as
 * open if there is none.
 */
namespace Quillmoor;

/// <summary>Whether a feature still waits for a main quest; a popup can say for which.</summary>
public static class ContentUnlockConditionChecker
{
    public static bool IsContentLocked(MainQuestLockContentType type, bool notify)
    {
        MainQuestDataManager quests = Game.PlayerData.MainQuestDataManager;
        // HasBegun stays true while a quest is handed in, though its instance id is 0 by then, so
        // what it opened at its start does not lock again.
        if (Game.MainQuestSpecManager.FindAwaitedOpener(type, quests.CurrQuestIndex, quests.HasBegun) is not { } opener) return false;
        if (!notify) return true;

        bool opensAtEnd = opener.TypeOpenCondition == MainQuestOpenCondition.QuestComplete;
        string format = opensAtEnd ? ConstString.UI_ContentUnlockRequireCompleteQuestMsg : ConstString.UI_ContentUnlockRequireStartQuestMsg;
        string message = string.Format(format, opener.Id, Game.PubRequestTitleLang.FindByName(opener.UiNameID));
        UiWinSimpleSelection.CreateB2(
            title: "", message, ConstString.Cancel, leftHandler: null, ConstString.UI_QuestLinkButtonLabel, UiWinPub.Visit, cancleHandler: null);
        return true;
    }
}
