/*
 * A list row that shows a social friend's name at once and the picture when it arrives. The list
 * hands it data through OnSetItemData, possibly many times, so connectedData records whom the row
 * stands for now.
 */
namespace Quillmoor;

/// <summary>A friend on the social network.</summary>
public sealed class UIFriendInviteFacebookFriendListItem : BaseListItem
{
    public const int Height = 100, Cell = Height + 6;

    public UITexture UserPicture;
    public Label UserName;

    private SocialFriend? connectedData;

    public static SceneObject Build(int width)
    {
        const int gap = 14, face = 78;
        UIFriendInviteFacebookFriendListItem row = new();
        SceneObject card = Kit.Card("Social friend", width, Height, Kit.Horizontal("Parts", gap,
            Kit.Portrait("Face", face).Into(out row.UserPicture),
            Kit.Title("Name", 27, width: width - face - gap * 3, pivot: Pivot.Left).Into(out row.UserName))).With(row);
        // Names come from outside the game, so brackets in them are shown as typed.
        row.UserName.ReadsMarkup = false;
        return card;
    }

    public override void OnSetItemData(int index, object obj)
    {
        SocialFriend friend = connectedData = (SocialFriend)obj;
        UserName.Text = friend.UserName;
        // Removes the previous friend's face while the new picture loads.
        UserPicture.Texture = null;
        Game.SocialSharing.GetPicture(friend.UserID, picture =>
        {
            // A late answer is dropped if the row is gone or has passed to another friend.
            if (this.Exists() && connectedData == friend) UserPicture.Texture = picture;
        });
    }
}
