/*
 * Holds the spots the account has unlocked, and finds the main quest to name for one that is still
 * locked. LoadFromServer replaces the whole list; UnlockRegion adds to it without doubles.
 */
namespace Quillmoor;

/// <summary>The spots of the exploration map that main quests have opened.</summary>
public sealed class ExplorationRegionDataManager
{
    private List<int> unlockedExplorationRegions = [];

    public IReadOnlyList<int> Unlocked => unlockedExplorationRegions;

    public void LoadFromServer(AccountInfo info) => unlockedExplorationRegions = info.UnlockedExplorationRegions ?? [];

    public void UnlockRegion(int index)
    {
        if (!IsUnlocked(index)) unlockedExplorationRegions.Add(index);
    }

    public bool IsUnlocked(int index) => unlockedExplorationRegions.Contains(index);

    /// <summary>Names the main quest that opens a spot.</summary>
    public static string UnlockCondition(int index)
    {
        if (OpenerOf(index) is not { } opener) return ConstString.UI_CannotExplorationPopUpMsg;
        string format = opener.TypeOpenCondition == MainQuestOpenCondition.QuestStart
            ? ConstString.UI_CannotExplorationPopUpMsgFormat_Start
            : ConstString.UI_CannotExplorationPopUpMsgFormat_Complete;
        return string.Format(format, Game.PubRequestTitleLang.FindByName(opener.UiNameID), opener.Id);
    }

    /// <summary>
    /// Takes the first quest in table order whose value reaches the index: if quests open 3 and
    /// then 6, spot 4 gets the one for 6. The values of exploration quests must be whole numbers,
    /// or Parse throws.
    /// </summary>
    private static MainQuestSpec? OpenerOf(int index) => Game.MainQuestSpecManager.SpecList.Find(quest =>
        quest.OpenContentType == MainQuestOpenContentType.Exploration && int.Parse(quest.OpenContentValue, CultureInfo.InvariantCulture) >= index);
}
