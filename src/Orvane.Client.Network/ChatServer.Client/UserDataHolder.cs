/*
 * Keeps one UserData object and merges partial updates into it in place: a null field leaves the
 * held value, and nothing is merged until UserData has been set.
 */
using ChatServer.Definitions;

namespace ChatServer.Client;

/// <summary>What both channels know of the session; nothing before the first reply.</summary>
public sealed class UserDataHolder
{
    public UserData? UserData { get; set; }

    public void PartialUpdateUserData(UserData? data)
    {
        if (data is null || UserData is not { } held) return;
        held.DisplayName = data.DisplayName ?? held.DisplayName;
        held.Token = data.Token ?? held.Token;
        held.UserID = data.UserID ?? held.UserID;
        held.PublicUserCode = data.PublicUserCode ?? held.PublicUserCode;
        held.GameUserID = data.GameUserID ?? held.GameUserID;
        // Guards the channel fields alone: with 5 held, an update carrying 4 stops here, while 5
        // or 6 is taken.
        if (data.ChannelChanges < held.ChannelChanges) return;
        held.ChannelType = data.ChannelType ?? held.ChannelType;
        held.ChannelIndex = data.ChannelIndex;
        held.ChannelChanges = data.ChannelChanges;
    }
}
