namespace Quillmoor;

/// <summary>One side in the arena's HUD: its player, its power and the health of all its heroes together.</summary>
public sealed class ArenaTeamBar : SceneComponent
{
    private const int Width = 216, BarHeight = 20, WordsY = -29, PowerWidth = 66, NameWidth = Width - PowerWidth - 8, NameFont = 23, PowerFont = 19;

    public Label UserName, UserPower;
    public ProgressBar Health;

    public static SceneObject Build(string name, Color color, out ArenaTeamBar bar)
    {
        bar = new();
        SceneObject made = Kit.Group(name,
            Kit.Title("Name", NameFont, width: NameWidth, pivot: Pivot.Left, outline: 3).At(-Width / 2f, WordsY).Into(out bar.UserName),
            Kit.Gauge("Health", Width, BarHeight, color).Into(out bar.Health),
            Kit.Text("Power", PowerFont, width: PowerWidth, pivot: Pivot.Right, color: Hue.Butter, outline: 2.5f).At(Width / 2f, WordsY)
                .Into(out bar.UserPower));
        bar.UserName.ReadsMarkup = false;
        return made.With(bar);
    }

    /// <summary>The power is that of the introduction: what the fight adds to the heroes doesn't count.</summary>
    public void ShowSide(UiArenaMatchedPlayer introduced)
    {
        UserName.Text = introduced.PlayerNameLabel.Text;
        UserPower.Text = introduced.PartyPowerLabel.Text;
    }
}
