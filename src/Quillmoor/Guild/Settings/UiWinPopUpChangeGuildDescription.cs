/*
 * Edits the guild's description. Create puts the present text into the input, and the base class
 * sends the new one when OK is pressed.
 */
namespace Quillmoor;

public sealed class UiWinPopUpChangeGuildDescription : GuildSettingPopUp
{
    public Label GuideLabel;
    public InputField GuildDescriptionInput;

    protected override string ChangedMessage => ConstString.UI_GuildDescriptionChangedMsg;

    public static UiWinPopUpChangeGuildDescription Create(GuildInfo info)
    {
        UiWinPopUpChangeGuildDescription window = PushTitled<UiWinPopUpChangeGuildDescription>(ConstString.UI_ChangeGuildDescriptionButton);
        window.Info = info;
        window.GuideLabel.Text = ConstString.UI_GuildDescriptionChangeMsg;
        window.GuildDescriptionInput.Value = info.Description;
        window.Show();
        return window;
    }

    /// <summary>
    /// Line breaks become spaces, so "a", a break and "b" are sent as "a b". The base class
    /// compares after this step, so an old description that holds a break counts as changed even if
    /// nobody touched it.
    /// </summary>
    protected override void PutChoiceInto(CreateGuildRequestInfo request) =>
        request.Description = GuildDescriptionInput.Value.ReplaceLineEndings(" ");

    [Sample]
    private static void Sample() => Create(GuildSamples.Guild);

    [Layout("UI2/Window/Guild/WinPopUpChangeGuildDescription")]
    private static SceneObject Layout()
    {
        UiWinPopUpChangeGuildDescription win = new();
        return win.Form(
            Kit.Message("Guide").Into(out win.GuideLabel),
            Kit.TextArea("Description", Kit.PopUpInside, 100, TextRule.GuildDescription).Into(out win.GuildDescriptionInput));
    }
}
