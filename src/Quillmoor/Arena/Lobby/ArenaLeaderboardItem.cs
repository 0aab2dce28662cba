namespace Quillmoor;

/// <summary>A player in the ranking of either arena. A tap on their mascot shows their party.</summary>
public sealed class ArenaLeaderboardItem : BaseListItem
{
    public const int Pitch = 88;

    private const int Height = 84, Gap = 10, RankWidth = 84, FaceSize = 72, ScoreWidth = 130, TrophySize = 48, TrophyY = 12, UnderTrophyY = -24;
    private static readonly string[] Trophies = ["ui_icn_achievement_gold", "ui_icn_achievement_silver", "ui_icn_achievement_copper"];

    public UITexture MascotIcon;
    public Sprite TrophySprite;
    public Label RankLabel, NameLabel, ScoreLabel;
    private ArenaRankerShortProfile? connectedData;

    public static SceneObject Build(int width)
    {
        ArenaLeaderboardItem row = new();
        SceneObject made = Kit.Card("Ranker", width, Height, Kit.Horizontal("Parts", Gap,
            Kit.Box("Place", RankWidth, Height,
                Kit.Picture("Trophy", 0, TrophyY, "", TrophySize).Into(out row.TrophySprite),
                Kit.Title("Rank", 22, "", RankWidth, color: Hue.Heading).Into(out row.RankLabel)),
            Kit.Portrait("Mascot", FaceSize).Into(out row.MascotIcon).With(new Button { Clicked = row.OnMascotClicked }),
            Kit.Title("Name", 25, "", width - RankWidth - FaceSize - ScoreWidth - Gap * 6, Pivot.Left).Into(out row.NameLabel),
            Kit.Text("Score", 23, "", ScoreWidth, pivot: Pivot.Right, color: Hue.Plum).Into(out row.ScoreLabel)));
        row.NameLabel.ReadsMarkup = false;
        return made.With(row);
    }

    public override void OnSetItemData(int index, object obj)
    {
        base.OnSetItemData(index, obj);
        connectedData = obj as ArenaRankerShortProfile;
        if (connectedData is not { } profile) return;
        bool hasTrophy = profile.Rank >= 0 && profile.Rank < Trophies.Length;
        MascotIcon.ShowMascot(profile.Mascot);
        TrophySprite.SpriteName = hasTrophy ? Trophies[profile.Rank] : "";
        RankLabel.Text = ArenaTexts.Rank(profile.Rank);
        RankLabel.Owner.At(0, hasTrophy ? UnderTrophyY : 0);
        NameLabel.Text = profile.UserName;
        ScoreLabel.Text = ArenaTexts.Points(profile.Score);
    }

    public void OnMascotClicked()
    {
        if (connectedData is not { } profile) return;
        new ArenaService(IsHonorArena: profile.AchievedSeasonIndex != 0).GetPartyInfo(profile.UserID, user => UIWinPopUpArenaUserInfo.Create(user));
    }
}
