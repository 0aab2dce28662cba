/*
 * Presents the winner of one honor arena season with name, mascot, party power and heroes. Create
 * takes what the caller already has and fetches nothing itself; it fills the window before showing
 * it. Layout puts the face beside the name and power, with the heroes in a box below.
 */
namespace Quillmoor;

/// <summary>Who has won a season of the honor arena, and with whom.</summary>
public sealed class UIWinPopUpHonorArenaWinnerInfo : UiWindow
{
    public Label TitleLabel, IDLabel, PowerLabel, ConfirmLabel;
    public UITexture Mascot;
    public StandardIconDefaultHolders PartyMemberIcons;

    public static UIWinPopUpHonorArenaWinnerInfo Create(string userName, AccountMascotInfo? mascotInfo, HeroInfo[] party)
    {
        UIWinPopUpHonorArenaWinnerInfo window = Push<UIWinPopUpHonorArenaWinnerInfo>();
        window.TitleLabel.Text = ConstString.UI_HonorArena_WinnerInfo;
        window.ConfirmLabel.Text = ConstString.Confirm;
        window.IDLabel.Text = userName;
        window.Mascot.ShowMascot(mascotInfo);
        // One call does two things: it fills the hero icons and returns the text for their power.
        window.PowerLabel.Text = window.PartyMemberIcons.ShowArenaParty(party);
        window.Show();
        return window;
    }

    [Layout("UI2/Window/HonorArena/WinPopUpHonorArenaWinnerInfo")]
    private static SceneObject Layout()
    {
        // The name takes the width beside the face and one gap. The power has 36 + 14 = 50 less,
        // for the mark before it and another gap.
        const int face = 104, gap = 14, mark = 36, nameWidth = Kit.PopUpInside - face - gap;
        UIWinPopUpHonorArenaWinnerInfo win = new();
        SceneObject made = Kit.PopUp(win, win.OnButtonClicked_Base_Close,
            Kit.Box("Player", Kit.PopUpInside, face, Kit.Horizontal("Parts", gap,
                Kit.Portrait("Face", face).Into(out win.Mascot),
                Kit.Vertical("Lines", gap, Pivot.Left,
                    Kit.Title("Name", 29, width: nameWidth, pivot: Pivot.Left).Into(out win.IDLabel),
                    Kit.Horizontal("Strength", gap,
                        Kit.Picture("Mark", "swords", mark),
                        Kit.Title("Power", 24, width: nameWidth - mark - gap, pivot: Pivot.Left).Into(out win.PowerLabel))))),
            Kit.Box("Heroes", Kit.PopUpInside, StandardIconHandler.Size,
                HeroPicker.BuildPlaces(PartyRules.Size, out win.PartyMemberIcons).Scaled(PartyKit.PopUpIconScale)),
            Kit.Answers(Kit.Answer("OK", Tone.Leaf, win.OnButtonClicked_Base_Close).Into(out win.ConfirmLabel)));
        // Names come from players, so any markup in them is shown as plain text.
        win.IDLabel.ReadsMarkup = false;
        return made.Into(out win.TitleLabel);
    }

    [Sample]
    private static void Sample()
    {
        // The sample player brings name, mascot and party together, so the window can be opened
        // without the server.
        ArenaPlayerInfo winner = ArenaSamples.Player(0);
        Create(winner.UserName, winner.Mascot, winner.Party);
    }
}
