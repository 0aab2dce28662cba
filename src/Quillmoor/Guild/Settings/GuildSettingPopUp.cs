/*
 * Sends a changed guild setting to the server. A subclass sets Info before the window is used and
 * writes its choice in PutChoiceInto; confirming compares the result with Info and sends it only
 * if it differs.
 */
namespace Quillmoor;

/// <summary>Changes one of the settings that cost nothing. The guild's record changes only when the server has agreed.</summary>
public abstract class GuildSettingPopUp : GuildFormPopUp
{
    protected GuildInfo Info { get; set; } = null!;

    protected abstract string ChangedMessage { get; }

    public override void OnClickConfirmButton()
    {
        CreateGuildRequestInfo request = CommonCalculator.CreateModifyRequestInfoFromGuildInfo(Info);
        PutChoiceInto(request);
        // A subclass that changes another field must add it here, or its change counts as none.
        bool isSame = request.Description == Info.Description && request.IsPrivateGuild == Info.IsPrivateGuild
            && request.LogoID == Info.LogoID && request.CountryCode == Info.CountryCode;
        if (isSame) GuildProcedure.Say(ConstString.UI_GuildStatusNoChangedMsg);
        else Game.Network.Guild.ModifyGuild(request, OnChanged);
    }

    protected abstract void PutChoiceInto(CreateGuildRequestInfo request);

    private void OnChanged(GuildInfo changed)
    {
        GuildProcedure.State.UpdateGuildInfo(changed);
        GuildProcedure.Say(ChangedMessage, Hide);
    }
}
