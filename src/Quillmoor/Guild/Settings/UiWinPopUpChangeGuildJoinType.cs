/*
 * Switches the guild between public and private. Create ticks the present type, and the base class
 * asks PutChoiceInto for the ticked one when OK is pressed.
 */
namespace Quillmoor;

public sealed class UiWinPopUpChangeGuildJoinType : GuildSettingPopUp
{
    public Label GuideLabel;
    public GuildJoinTypeChoice JoinType;

    protected override string ChangedMessage => ConstString.UI_GuildJoinTypeChangedMsg;

    public static UiWinPopUpChangeGuildJoinType Create(GuildInfo info)
    {
        UiWinPopUpChangeGuildJoinType window = PushTitled<UiWinPopUpChangeGuildJoinType>(ConstString.UI_ChangeGuildJoinTypeButton);
        window.Info = info;
        window.GuideLabel.Text = ConstString.UI_GuildJoinTypeChangeMsg;
        // Starting from the guild's own type means that OK without a click is recognised as no
        // change. It also sets the captions of the two cards.
        window.JoinType.Show(info.IsPrivateGuild);
        window.Show();
        return window;
    }

    protected override void PutChoiceInto(CreateGuildRequestInfo request) => request.IsPrivateGuild = JoinType.IsPrivate;

    [Sample]
    private static void Sample() => Create(GuildSamples.Guild);

    [Layout("UI2/Window/Guild/WinPopUpChangeGuildJoinType")]
    private static SceneObject Layout()
    {
        UiWinPopUpChangeGuildJoinType win = new();
        return win.Form(Kit.Message("Guide").Into(out win.GuideLabel), GuildJoinTypeChoice.Build(Kit.PopUpInside).Into(out win.JoinType));
    }
}
