/*
 * Shows a player's name, rank, party power and heroes on one card. Build makes the card and binds
 * its labels and icons, and UpdateFrom fills them from an ArenaPlayerInfo. ArenaTeamBar later
 * copies name and power from these labels, so UpdateFrom has to run before that.
 */
namespace Quillmoor;

/// <summary>Introduces one side while the camera flies into the arena.</summary>
public sealed class UiArenaMatchedPlayer : SceneComponent
{
    private const int Width = 620, Height = 196, Inside = 560, Gap = 12, NameWidth = 250, RankWidth = 150, MarkSize = 34, Font = 25;

    public StandardIconDefaultHolders HeroIconList;
    public Label PlayerNameLabel, RankLabel, PartyPowerLabel;

    public static SceneObject Build(string name, out UiArenaMatchedPlayer panel)
    {
        panel = new();
        // The power gets what the other parts of the line leave: 560 - 250 - 150 - 34 = 126.
        SceneObject made = Kit.Card(name, Width, Height, Kit.Vertical("Lines", Gap,
            Kit.Horizontal("Player", 0,
                Kit.Title("Name", Font + 4, width: NameWidth, pivot: Pivot.Left).Into(out panel.PlayerNameLabel),
                Kit.Text("Rank", Font, width: RankWidth, color: Hue.Heading).Into(out panel.RankLabel),
                Kit.Picture("Mark", "swords", MarkSize),
                Kit.Text("Power", Font, width: Inside - NameWidth - RankWidth - MarkSize).Into(out panel.PartyPowerLabel)),
            HeroPicker.BuildPlaces(PartyRules.Size, out panel.HeroIconList)));
        panel.PlayerNameLabel.ReadsMarkup = false;
        return made.With(panel);
    }

    public void UpdateFrom(ArenaPlayerInfo playerInfo)
    {
        List<HeroData> heroes = playerInfo.GetHeroes();
        PlayerNameLabel.Text = playerInfo.UserName;
        RankLabel.Text = ArenaTexts.Rank(playerInfo.Rank);
        PartyPowerLabel.Text = ArenaTexts.Power(heroes);
        // The icons are for looking at, so a click does nothing.
        HeroIconList.Show(heroes, (_, _) => { });
    }
}
