namespace Quillmoor;

/// <summary>A player of an arena, with the party that one would meet.</summary>
public sealed class UIWinPopUpArenaUserInfo : UiWindow
{
    private const string Template = UiWindowStack.WinPrefabPath_WinArenaUserInfo;

    public Label TitleLabel, IDLabel, PowerLabel, RankLabel, ScoreLabel, ConfirmLabel;
    public UITexture Mascot;
    public StandardIconDefaultHolders PartyMemberIcons;

    public static UIWinPopUpArenaUserInfo Create(ArenaPlayerInfo userInfo)
    {
        UIWinPopUpArenaUserInfo window = MainUiConnector.Instance.WindowStack.PushWindow<UIWinPopUpArenaUserInfo>(Template);
        window.Init(userInfo);
        window.Show();
        return window;
    }

    private void Init(ArenaPlayerInfo userInfo)
    {
        List<HeroData> heroes = userInfo.GetHeroes();
        TitleLabel.Text = ConstString.UI_Arena_UserInfoTitle;
        ConfirmLabel.Text = ConstString.Confirm;
        IDLabel.Text = userInfo.UserName;
        RankLabel.Text = ArenaTexts.Rank(userInfo.Rank);
        ScoreLabel.Text = $"{userInfo.Score:n0}{ConstString.UI_HonorArena_ScoreSuffix}";
        PowerLabel.Text = ArenaTexts.Power(heroes);
        Mascot.ShowMascot(userInfo.Mascot);
        PartyMemberIcons.Show(heroes, (hero, _) => UIWinPopUpHeroDetail.CreateForArena(hero));
    }

    [Sample]
    private static void Sample() => Create(ArenaSamples.Player(2));

    [Layout(Template)]
    private static SceneObject Layout()
    {
        const int face = 104, gap = 14, textWidth = Kit.PopUpInside - face - gap, mark = 32, figure = (textWidth - mark) / 3, font = 22;
        const float iconScale = .87f;
        UIWinPopUpArenaUserInfo win = new();
        SceneObject made = Kit.PopUp(win, win.OnButtonClicked_Base_Close,
            Kit.Box("Player", Kit.PopUpInside, face, Kit.Horizontal("Parts", gap,
                Kit.Portrait("Face", face).Into(out win.Mascot),
                Kit.Vertical("Lines", gap, Pivot.Left,
                    Kit.Title("Name", 29, "", textWidth, Pivot.Left).Into(out win.IDLabel),
                    Kit.Horizontal("Figures", 0,
                        Kit.Text("Rank", font, "", figure, pivot: Pivot.Left, color: Hue.Heading).Into(out win.RankLabel),
                        Kit.Text("Score", font, "", figure, pivot: Pivot.Left, color: Hue.Plum).Into(out win.ScoreLabel),
                        Kit.Picture("Mark", "swords", mark),
                        Kit.Text("Power", font, "", figure).Into(out win.PowerLabel))))),
            Kit.Box("Heroes", Kit.PopUpInside, face, HeroPicker.BuildPlaces(PartyRules.Size, out win.PartyMemberIcons).Scaled(iconScale)),
            Kit.Answers(Kit.Answer("OK", Tone.Leaf, win.OnButtonClicked_Base_Close).Into(out win.ConfirmLabel)));
        win.IDLabel.ReadsMarkup = false;
        return made.Into(out win.TitleLabel);
    }
}
