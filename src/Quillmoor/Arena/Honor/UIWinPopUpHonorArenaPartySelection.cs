namespace Quillmoor;

/// <summary>The party and the help item for a fight in the honor arena, which admits heroes of the season's grade only. The rivals come next.</summary>
public sealed class UIWinPopUpHonorArenaPartySelection : UIWinPopUpDungeonPartySelection
{
    private const string Template = UiWindowStack.WinPrefabPath_WinHonorArenaPartySelection;

    public UIGradeStarDrawer AdmittedGrade;
    private ArenaStatusInfo info;

    protected override long RecentPartyID =>
        SavedParties.Any(party => party.InstanceID == DataManager.RecentPartyIDOnHonorArena) ? DataManager.RecentPartyIDOnHonorArena : 0;

    public static UIWinPopUpHonorArenaPartySelection Create(ArenaStatusInfo statusInfo)
    {
        UIWinPopUpHonorArenaPartySelection window =
            MainUiConnector.Instance.WindowStack.PushWindow<UIWinPopUpHonorArenaPartySelection>(Template);
        window.info = statusInfo;
        window.honorArenaSeasonGrade = HonorArenaRules.GradeOf(statusInfo.HonorArenaSeasonIndex);
        window.InitWithoutStage(ConstString.UI_HonorArena_Title);
        window.EnterButtonLabel.Text = ConstString.UI_HonorArena_SelectEnemy;
        window.AdmittedGrade.UpdateFrom((int)window.honorArenaSeasonGrade + 1, Game.HeroSpec.FriendList[0]);
        window.Show();
        return window;
    }

    public override void ConditionCheckSuccessHandler() => OnClickedEnterButton();

    public void OnClickedEnterButton()
    {
        if (!ArenaProcedure.CheckSeasonOpen(info) || !HasHeroes()) return;
        if (!ValidatSesonGrade())
        {
            UiWinSimpleNotification.CreateA1(ConstString.UI_HonorArena_GradeLimitedHeroInParty);
            return;
        }

        PartyInfo party = new(form!.SpecID, form.HeroInstanceIDs) { InstanceID = form.InstanceID };
        ArenaPlayerInfo player = ArenaPlayerInfoExtension.OwnSide(enteredPartyList, party, info.Rank, info.Score);
        Game.Network.Party.UpdateRecentFormationOnHonorArena(party.InstanceID, () => DataManager.SetRecentPartyIDOnHonorArena(party.InstanceID));
        Game.Network.HonorArena.GetMatching(candidates => UIWinPopUpHonorArenaMatchingList.Create(info, player, HelpItem, candidates));
    }

    public bool ValidatSesonGrade() => enteredPartyList.TrueForAll(hero => hero.HeroSpec.Grade == honorArenaSeasonGrade);

    [Layout(Template)]
    private static SceneObject Layout()
    {
        UIWinPopUpHonorArenaPartySelection win = new();
        return Form(win, Foot(win, HeroKit.Stars(out win.AdmittedGrade), new CheckBusyHero()));
    }

    [Sample]
    private static void Sample()
    {
        PartySamples.OwnFormations();
        Create(ArenaSamples.Status());
    }
}
