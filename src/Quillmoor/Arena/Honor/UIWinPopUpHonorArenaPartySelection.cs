/*
 * Lets the player put together a party for the honor arena and leads on to the choice of a rival.
 * Create takes the admitted grade from the season in the status and shows it as stars. The enter
 * button checks season, heroes and grade in turn, then remembers the party and asks the server for
 * rivals, whose answer opens the matching window with this party and help item.
 */
namespace Quillmoor;

/// <summary>The party for the honor arena, which admits heroes of the season's grade only. The choice of a rival comes next.</summary>
public sealed class UIWinPopUpHonorArenaPartySelection : ArenaPartyWindow
{
    public UIGradeStarDrawer AdmittedGrade;

    protected override long LastPartyID => DataManager.RecentPartyIDOnHonorArena;

    public static UIWinPopUpHonorArenaPartySelection Create(ArenaStatusInfo statusInfo)
    {
        UIWinPopUpHonorArenaPartySelection window = Push<UIWinPopUpHonorArenaPartySelection>();
        window.info = statusInfo;
        window.honorArenaSeasonGrade = HonorArenaRules.GradeOf(statusInfo.HonorArenaSeasonIndex);
        window.InitWithoutStage(ConstString.UI_HonorArena_Title);
        window.EnterButtonLabel.Text = ConstString.UI_HonorArena_SelectEnemy;
        // Grade values start at 0, stars at 1: value 2 shows three stars.
        window.AdmittedGrade.UpdateFrom((int)window.honorArenaSeasonGrade + 1, Game.HeroSpec.FriendList[0]);
        window.Show();
        return window;
    }

    public override void OnClickedEnterButton()
    {
        // The check for heroes must come before the one for the grade, which an empty party would
        // pass.
        if (!ArenaProcedure.CheckSeasonOpen(info) || !HasHeroes()) return;
        if (!ValidatSesonGrade())
        {
            UiWinSimpleNotification.CreateA1(ConstString.UI_HonorArena_GradeLimitedHeroInParty);
            return;
        }

        ArenaPlayerInfo player = OwnSide();
        long partyID = player.PartyInfo.InstanceID;
        // Remembering the party runs in the background, beside the request for rivals. The local
        // copy is set only once the server has confirmed.
        Game.NetworkEnvironment.InBackground(
            () => Game.Network.Party.UpdateRecentFormationOnHonorArena(partyID, () => DataManager.SetRecentPartyIDOnHonorArena(partyID)));
        Game.Network.HonorArena.GetMatching(candidates => UIWinPopUpHonorArenaMatchingList.Create(info, player, HelpItem, candidates));
    }

    /// <summary>
    /// One hero of another grade is enough to refuse the party. For an empty list TrueForAll
    /// returns true.
    /// </summary>
    public bool ValidatSesonGrade() => enteredPartyList.TrueForAll(hero => hero.HeroSpec.Grade == honorArenaSeasonGrade);

    [Layout("UI2/Window/HonorArena/WinPopUpHonorArenaPartySelection")]
    private static SceneObject Layout()
    {
        const int captionFont = 22;
        UIWinPopUpHonorArenaPartySelection win = new();
        SceneObject admitted = Kit.Vertical("Admitted", 0,
            Kit.Text("Caption", captionFont, ConstString.UI_HonorArena_AdmittedGrade, color: Hue.Heading), HeroKit.Stars(out win.AdmittedGrade));
        return Form(win, Foot(win, admitted, new CheckBusyHero()));
    }

    /// <summary>
    /// The formations are set up first, so that the window has parties to show when it opens.
    /// </summary>
    [Sample]
    private static void Sample()
    {
        PartySamples.OwnFormations();
        Create(ArenaSamples.Status());
    }
}
