namespace Quillmoor;

[Awaits("Guild works")]
public sealed class UiWinGuildReinforce : TabPage
{
    public Label NotYetLabel;

    public static SceneObject Build()
    {
        UiWinGuildReinforce page = new();
        return Kit.Page("Hall", 0, 0, Empty("hammer", out page.NotYetLabel)).With(page);
    }

    public void Initialize(GuildInfo guildInfo) => NotYetLabel.Text = ConstString.UIBottomMenu_NotImplemented;
}
