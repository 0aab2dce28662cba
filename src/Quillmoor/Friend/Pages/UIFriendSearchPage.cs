/*
 * Gives a search page its result card: ShowFound drops an answer that comes after the page has
 * gone, and otherwise reveals the card through OnSearchingFriendAdded before filling it.
 */
namespace Quillmoor;

/// <summary>A search that finds a player.</summary>
public abstract class UIFriendSearchPage<TRow>() : SearchPage(HeightOfFriendInfoItem) where TRow : UIFriendItem
{
    private const int HeightOfFriendInfoItem = 162;

    public Label TitleLabel, SubTitleLabel;
    public TRow SearchingFriendInfo;

    public virtual void OnSearchingFriendAdded() => ShowResult(isShown: true);

    protected void ShowFound(AccountEnquiryResult account)
    {
        if (!this.Exists()) return;
        OnSearchingFriendAdded();
        SearchingFriendInfo.Init(account);
    }
}
