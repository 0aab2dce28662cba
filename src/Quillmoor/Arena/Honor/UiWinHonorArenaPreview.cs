/*
 * Shows who last won with heroes of each grade and who has won with all of them, and leads on to
 * the honor arena itself. Create nests three requests, for the status, the slammer and the
 * winners, and opens the window from the innermost callback, once all three answers are there.
 * Open then fills the labels, keeps the slammer in a field and hands the winners to the grade
 * groups. The mascot button later reads that field to ask for the slammer's parties.
 */
namespace Quillmoor;

/// <summary>The honor arena's front door: who has won last with heroes of each grade, and who has won with all of them.</summary>
public sealed partial class UiWinHonorArenaPreview : UiWindow
{
    public Label TitleLabel, ArenaOfTheWeekTitleLabel, EnterButtonLabel, SuperGrandSlammerName;
    public UITexture SuperGrandSlammerMascotIcon;
    public SceneObject SuperGrandSlamHelpButton;
    public List<HonorArenaPreviewGradeGroupGenerator> GradeArenaGroups = [];

    /// <summary>
    /// Set by Open before the window is shown, so the mascot handler can rely on it. A UserID of 0
    /// stands for nobody.
    /// </summary>
    private ArenaRankerShortProfile superGrandSlammerInfo = null!;

    private static NetworkAPI Network => Game.Network;

    public static void Create() => ArenaProcedure.SettleStatus(isHonorArena: true, status =>
        Network.HonorArena.GetSuperGrandSlamUserProfile(slammer =>
            Network.HonorArena.GetHonorArenaRankerOfTheLast5Weeks(winners =>
            {
                Open(status, slammer, winners);
                new HonorArenaWinnerInfoSettingControl(status, winners).CheckWinnerSetting();
            })));

    public void OnMoreInfoButtonClicked() => UiWinMoreInfo.Create(TitleLabel.Text, UiWinHonorArena.HelpText);

    public void OnEnterButtonClicked() => UiWinHonorArena.Create();

    public void OnSuperGrandSlammerMascotButtonClicked()
    {
        ArenaRankerShortProfile slammer = superGrandSlammerInfo;
        // With no slammer there are no parties to ask for, so the tap does nothing.
        if (slammer.UserID == 0) return;
        Network.HonorArena.GetSuperGrandSlamPartyInfo(
            parties => UIWinPopUpHonorArenaSuperGrandSlammerInfo.Create(slammer.UserName, slammer.Mascot, parties),
            failure =>
            {
                // Two failures are answered here with a notice and need no failover; others go to
                // the default one.
                if (failure is not (ServerFailureType.CouchbaseReadFailed or ServerFailureType.HonorArenaNoSuperGrandSlammer))
                    return FailoverActions.RunDefaultFailover;
                UiWinSimpleNotification.CreateA1(ConstString.UI_HonorArena_NoSuperGrandSlammer);
                return FailoverActions.NONE;
            });
    }

    public void OnSuperGrandSlamHelpButtonClicked() => UIWinPopUpHonorArenaSuperGrandSlamHelp.Create();

    private static void Open(ArenaStatusInfo status, ArenaRankerShortProfile slammer, ArenaRankerShortProfile[] winners)
    {
        UiWinHonorArenaPreview window = Push<UiWinHonorArenaPreview>();
        window.TitleLabel.Text = ConstString.UI_HonorArena_Title;
        window.ArenaOfTheWeekTitleLabel.Text =
            string.Format(ConstString.UI_HonorArena_ArenaOfTheWeekTitleFormat, HonorArenaRules.CycleOf(status.HonorArenaSeasonIndex));
        window.EnterButtonLabel.Text = ConstString.BattleMenu_DungeonsEnterButtonLabel;
        window.SetSuperGrandSlammerInfo(slammer);
        window.SetWinnerOfEachWeekInfo(winners, status.HonorArenaSeasonIndex);
        window.Show();
    }

    private void SetSuperGrandSlammerInfo(ArenaRankerShortProfile slammer)
    {
        superGrandSlammerInfo = slammer;
        bool hasSlammer = slammer.UserID != 0;
        SuperGrandSlammerName.Text = hasSlammer ? slammer.UserName : ConstString.UI_HonorArena_EmptySuperGrandSlammer;
        SuperGrandSlammerMascotIcon.ShowMascot(hasSlammer ? slammer.Mascot : null);
        SuperGrandSlamHelpButton.Active = !hasSlammer;
    }

    private void SetWinnerOfEachWeekInfo(ArenaRankerShortProfile[] winners, int seasonIndex)
    {
        foreach ((int place, HonorArenaPreviewGradeGroupGenerator group) in GradeArenaGroups.Index())
        {
            // The place in the list is the grade's numeric value: the group at index 2 gets the
            // grade whose value is 2. Reordering GradeArenaGroups would put winners under the
            // wrong grade.
            HeroGrade grade = (HeroGrade)place;
            group.GetGrouop().Init(HonorArenaPrevieWinnerProcedure.GetWinnerInfoOfGrade(grade, winners), grade, seasonIndex);
        }
    }
}
