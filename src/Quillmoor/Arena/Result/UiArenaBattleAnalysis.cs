/*
 * Draws one line of a party: icon, name, and a bar with the damage as its text. Build lays out the
 * empty line and attaches the component, and UpdateForm fills it for a hero.
 */
namespace Quillmoor;

/// <summary>A hero and the damage they have dealt, in an arena's result.</summary>
public sealed class UiArenaBattleAnalysis : SceneComponent
{
    private const int Height = 70, Gap = 10, BarHeight = 20, NameFont = 20, LineY = 16;

    public StandardIconDefaultHolder Icon;
    public Label CharacterName, ResultValueLabel;
    public ProgressBar ResultProgress;

    public static SceneObject Build(int width, Color color)
    {
        UiArenaBattleAnalysis row = new() { Icon = new() { IconType = HandlerType.Hero } };
        // Positions count from the centre of the line. With width 300, rest is 210 and the bar,
        // centred at 35, runs from -70 to 140: one gap after the icon and one before the edge.
        int rest = width - Height - Gap * 2;
        float x = Height / 2f;
        return Kit.Box("Hero", width, Height,
            Kit.Group("Icon").At((Height - width) / 2f, 0).Scaled((Height - 4f) / StandardIconHandler.Size).With(row.Icon),
            Kit.Text("Name", NameFont, width: rest, pivot: Pivot.Left).At(x - rest / 2f, LineY).Into(out row.CharacterName),
            Kit.Gauge("Damage", rest, BarHeight, color).At(x, -LineY).Into(out row.ResultProgress).Into(out row.ResultValueLabel)).With(row);
    }

    /// <param name="maxResultValue">Fills the bar.</param>
    public void UpdateForm(ArenaBattleAnalysisInfo info, int maxResultValue)
    {
        Icon.Icon.UpdateFrom(info.Hero, forDisplay: true);
        Icon.Icon.SetClickHandler((_, _) => UIWinPopUpHeroDetail.CreateForArena(info.Hero));
        CharacterName.Text = Game.HeroNameLangSpec.FindByName(info.Hero.HeroSpec.UiNameId);
        ResultValueLabel.Text = $"{info.ResultValue:n0}";
        // The cast avoids integer division, and the lower bound of 1 avoids dividing by zero when
        // nobody dealt damage.
        ResultProgress.Value = (float)info.ResultValue / Math.Max(1, maxResultValue);
    }
}
