/*
 * Lets the player choose which heroes work on a guild floor and sends the choice to the server.
 * Init finds the heroes who are already there, clears their working mark and hands them to the
 * picker as the first choice. ShowMastery then turns the current choice into mastery and speed. A
 * confirmed choice replaces the list of working heroes, and OnClosedEvent marks whomever that list
 * holds at the end, so cancelling brings the earlier marks back.
 */
using static Quillmoor.GuildReinforceProcedure;

namespace Quillmoor;

/// <summary>Which of the player's heroes work on a floor. While it is open, those who work there already count as idle.</summary>
public sealed class UiWinPopUpGuildReinforceHeroSelection : TallPopUp
{
    public GuildFloorChange Change;
    public HeroPicker Picker;
    public Label WorkerTitleLabel, MasteryLabel, CancelButtonText, ConfirmButtonText;

    /// <summary>Whom the server has on the floor; they get their marks however the popup is closed.</summary>
    private List<HeroData> working = [];
    private GuildFloorType floor;

    /// <summary>Of all other members.</summary>
    private float workSpeedPerMinute;

    public static UiWinPopUpGuildReinforceHeroSelection Create(GuildReinforceSpec spec, GuildFloorStatusInfo info)
    {
        UiWinPopUpGuildReinforceHeroSelection window = Push<UiWinPopUpGuildReinforceHeroSelection>();
        window.Init(spec, info);
        window.Show();
        return window;
    }

    public void OnClicked_ConfirmButton()
    {
        // A copy, so that the request and the later marking use the same heroes even if the
        // picker's selection changes before the answer arrives.
        List<HeroData> chosen = [.. Picker.Selected];
        Game.Network.Guild.ReinforceGuild(new() { FloorType = floor, Heroes = chosen.ConvertAll(hero => hero.InstanceID) }, () =>
        {
            // Must come before Hide, so that closing marks the heroes just sent. Those taken off
            // the floor are no longer in the list and stay unmarked.
            working = chosen;
            // An empty choice is sent too; if the server accepts it, the popup closes without the
            // sound.
            if (chosen.Count > 0) UiSoundManager.Instance?.PlayJobStart();
            Hide();
        }, OnRefused);
    }

    public void OnClicked_CancelButton() => Hide();

    protected override void OnClosedEvent() => working.ForEach(hero => SetWorking(hero, isWorking: true));

    /// <summary>Others can finish the work or send the player away meanwhile.</summary>
    private FailoverActions OnRefused(ServerFailureType failure)
    {
        // A master who has to send a hero gets only the message. In the two cases below, the floor
        // or the membership is no longer what the window shows, so Reopen is passed along as well.
        if (failure == ServerFailureType.MasterMustVolunteerHero)
            return GuildProcedure.Refuse(ConstString.UI_GuildReinforce_MasterMustVolunteerMoreThanOne);
        return failure is ServerFailureType.GuildFloorIsNotReinforcing or ServerFailureType.GuildNotJoined
            ? GuildProcedure.Refuse(ConstString.UI_FailureText, GuildProcedure.Reopen)
            : FailoverActions.RunDefaultFailover;
    }

    private void Init(GuildReinforceSpec spec, GuildFloorStatusInfo info)
    {
        floor = spec.GuildFloorType;
        // No info of the player's own means an empty list. The heroes are looked up by instance ID
        // because the mark has to be set on the player's own HeroData.
        working = (info.MyReinforceInfo?.Heroes ?? []).ConvertAll(hero => Game.PlayerData.HeroManager.FindById(hero.InstanceID));
        working.ForEach(hero => SetWorking(hero, isWorking: false));
        // The player's share is taken out here so that ShowMastery can add the share of any new
        // choice. If the floor runs at 50 and the player's heroes account for 20, 30 is kept; a
        // difference below zero becomes 0.
        workSpeedPerMinute = Math.Max(0, CommonCalculator.CurrentGuildReinforceSpeed(info) - SpeedOf(MasteryOf(working)));
        TitleLabel.Text = ConstString.UI_GuildReinforce_SelectHero;
        WorkerTitleLabel.Text = ConstString.UI_GuildReinforceVolunteerHero;
        CancelButtonText.Text = ConstString.Cancel;
        ConfirmButtonText.Text = ConstString.UI_GuildReinforceVolunteerButton;
        Change.Show(spec, info);
        Picker.HeroController.ShowSortTargetPoint(ParamType.BuildPoint);
        // Comes after the marks are cleared and the others' speed is stored, because ShowMastery,
        // handed over here, adds to that speed.
        Picker.Init(working, ShowMastery);
    }

    /// <summary>
    /// The mastery is the sum of the chosen heroes' BuildPoint, 0 for an empty choice. The speed
    /// shown is that of the other members plus what this mastery gives.
    /// </summary>
    private void ShowMastery()
    {
        MasteryLabel.Text = $"{MasteryOf(Picker.Selected):n0}";
        Change.ShowSpeed(workSpeedPerMinute + SpeedOf(MasteryOf(Picker.Selected)));
    }

    private static int MasteryOf(List<HeroData> heroes) => heroes.Sum(hero => hero.BuildPoint);

    [Sample]
    private static void Sample() => Create(GuildWorkSamples.Spec, GuildWorkSamples.Running);

    [Layout("UI2/Window/Guild/WinPopUpGuildReinforceHeroSelection")]
    private static SceneObject Layout()
    {
        // The list gets what the floor change, the slots, the heading line and the three gaps
        // between these four leave of Room.
        const int line = 34, slots = StandardIconHandler.Size + 8, listHeight = Room - GuildFloorChange.Height - slots - line - Gap * 3;
        const int masteryWidth = 100, tightGap = 4;
        // The picker has to exist before the slots and the list are built, since both are built
        // into it.
        UiWinPopUpGuildReinforceHeroSelection win = new() { Picker = new() };
        int width = Kit.Share(Inside, 2, Gap);
        return win.Form(
            [
                GuildFloorChange.Build(out win.Change),
                Kit.Horizontal("Workers", tightGap,
                    Kit.Title("Title", 25, width: Inside - line - masteryWidth - tightGap * 2, pivot: Pivot.Left, color: Hue.Heading)
                        .Into(out win.WorkerTitleLabel),
                    Kit.Picture("Mark", "hammer", line),
                    Kit.Text("Mastery", 24, width: masteryWidth, pivot: Pivot.Left).Into(out win.MasteryLabel)),
                Kit.Box("Chosen", Inside, slots, GuildWorkerSlots.Build(scale: 1, out win.Picker.Places)),
                win.Picker.BuildList(Inside, listHeight),
            ],
            Kit.Button("Cancel", width, Tone.Wood, win.OnClicked_CancelButton).Into(out win.CancelButtonText),
            Kit.Button("OK", width, Tone.Leaf, win.OnClicked_ConfirmButton).Into(out win.ConfirmButtonText));
    }
}
